import _ from 'underscore';
import type { Values } from '../../common/device_record.ts';
import { Model } from './view.overrides.ts';

type SetOptions = { silent?: boolean };

const isRecord = (value: unknown): value is Values =>
  _.isObject(value) && Object.getPrototypeOf(value) === Object.prototype;

/** A copy with one value changed: the record itself may be somebody's preserved state. */
const written = (record: unknown, [name, ...rest]: string[], value: unknown): unknown =>
  name === undefined
    ? value
    : { ...(isRecord(record) && record), [name]: written(_.get(record as Values, name), rest, value) };

/** The paths below a name that lead to different values in the two. */
function differences(path: string, before: unknown, after: unknown): string[] {
  const [one, other] = [before, after].map(value => (isRecord(value) ? value : {})) as [Values, Values];
  return Object.keys({ ...one, ...other })
    .filter(name => !_.isEqual(one[name], other[name]))
    .flatMap(name => [`${path}.${name}`, ...differences(`${path}.${name}`, one[name], other[name])]);
}

/** A model whose nested values have names too, such as "schedule.monday", and "change:" events by those names. */
export class DeepModel extends Model {
  // biome-ignore lint/suspicious/noExplicitAny: as in the library
  override get(path: string): any {
    return path.includes('.') ? _.get(this.attributes, path.split('.')) : super.get(path);
  }

  override set(key: string | Values, value?: unknown, last?: SetOptions): this {
    const [given, options] = typeof key === 'string' ? [{ [key]: value }, last] : [key, value as SetOptions];
    const values = this.byAttribute(given ?? {});
    const before = { ...this.attributes };
    super.set(values, options);
    if (options?.silent) return this;
    for (const name of Object.keys(values))
      if (isRecord(before[name]) || isRecord(values[name]))
        for (const path of differences(name, before[name], this.attributes[name]))
          this.trigger(`change:${path}`, this, this.get(path), options);
    return this;
  }

  override unset(path: string, options?: SetOptions): this {
    const [, parent, name] = /^(.+)\.([^.]+)$/.exec(path) ?? [];
    if (!parent) return super.unset(path, options);
    return this.has(parent) ? this.set(parent, _.omit(this.get(parent), name!), options) : this;
  }

  /** The whole attributes that these values make, where some are named by their paths. */
  protected byAttribute(values: Values): Values {
    const whole: Values = {};
    for (const [path, value] of Object.entries(values)) {
      const [name = '', ...rest] = path.split('.');
      whole[name] = written(whole[name] ?? this.attributes[name], rest, value);
    }
    return whole;
  }
}
