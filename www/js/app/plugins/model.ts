import Backbone from 'backbone';
import $ from 'jquery';
import type { Value } from '../../common/text.ts';
import type { Sandbox } from '../imra/sandbox.ts';

declare module '../imra/sandbox.ts' {
  interface Sandbox {
    /** The widget's model. The widget sets it. */
    model: Model;
  }
}

/** Values for the slots of a text, which are written "__name__". */
export type Slots = Record<string, Value>;

/**
 * The text of "key", or of "key.value", in the widget's own texts unless the key names another namespace.
 * An empty value has no text.
 */
export function textOf(
  { name, sandbox }: { name?: string | undefined; sandbox: Sandbox },
  key: string,
  value?: Value | null,
  slots?: Slots,
): string {
  if (value === '') return '';
  const path = value == null ? key : `${key}.${value}`;
  return sandbox.i18n.t(path.includes(':') ? path : `${name ?? sandbox.name}:${path}`, slots);
}

// biome-ignore lint/suspicious/noExplicitAny: a model without types of its own takes any attributes
export class Model<Attributes extends object = any> extends Backbone.Model<Attributes> {
  declare sandbox: Sandbox;
  declare name?: string;
  /** What `undo` goes back to. */
  declare originalState?: Partial<Attributes>;

  preserveState(): void {
    this.originalState = $.extend(true, {}, this.attributes);
  }

  /** Goes back to the preserved state. The "save" that tells views to redraw carries `{ undo: true }`. */
  undo(): void {
    if (!this.originalState) return;
    this.set($.extend(true, {}, this.originalState));
    this.trigger('save', this, undefined, { undo: true });
  }

  /** The library reads and saves over HTTP. Models with something else behind them return what suits it. */
  // biome-ignore lint/suspicious/noExplicitAny: see above
  override fetch(options?: any): any {
    return super.fetch(options);
  }

  // biome-ignore lint/suspicious/noExplicitAny: see above
  override save(attributes?: any, options?: any): any {
    return super.save(attributes, options);
  }

  /** The library's plain read, whatever the model's own class has made of `fetch`. */
  getStatus(options?: object): PromiseLike<unknown> {
    return super.fetch(options);
  }

  i18n(key: string, value?: Value | null, slots?: Slots): string {
    return textOf(this, key, value, slots);
  }
}
