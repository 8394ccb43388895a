/** What rules can do to a device, and read of it, whatever its kind. */
import { ruleAction } from '../../www/js/common/constants/rules.ts';
import type { Device, Values } from '../devices/device.ts';

export interface Order {
  isOn?: boolean;
  /** Of a bulb, up to 255, and the seconds that it takes to get there. */
  level?: number;
  fade?: number;
}

/** A device that a sensor switches: with `start` when it senses, with `end` so many seconds after it stops. */
export interface Target {
  id: string;
  start: number;
  seconds: number;
  end: number;
}

const FADE_STEPS = 10;

const relayOf = (values: Values) => ['switch', 'onOff', 'binaryState'].find(name => name in values);

export const isOn = (values: Values): boolean => (values[relayOf(values) ?? ''] ?? '0') !== '0';

/** Motion, a module's input, or an energy plug's load: standby is none. A module says 1 while it is at rest. */
export const senses = (values: Values): boolean =>
  'sensor' in values ? values.sensor !== '1' : values[relayOf(values) ?? ''] === '1';

export const orderOf = (action: number): Order =>
  action === ruleAction.ON || action === ruleAction.OFF ? { isOn: action === ruleAction.ON } : {};

export function obey(device: Device, order: Order): void {
  const relay = relayOf(device.values);
  if (!relay || !device.hasPower) return;
  if (order.level !== undefined && 'levelControl' in device.values) dim(device, order.level, order.fade ?? 0);
  else if (order.isOn !== undefined && order.isOn !== isOn(device.values))
    device.act({ [relay]: order.isOn ? '1' : '0' });
}

/** Down to 0 ends in off, with the brightness from before kept for the next time. Whoever steps in ends the fade. */
function dim(bulb: Device, level: number, seconds: number): void {
  const { values } = bulb;
  const kept = values.levelControl!;
  const from = isOn(values) ? Number.parseInt(kept, 10) : 0;
  if (!from && !level) return;
  const steps = seconds ? FADE_STEPS : 0;

  const take = (step: number) => {
    const isLast = step === steps;
    const reached = isLast ? level : Math.round(from + ((level - from) * step) / steps);
    const levelControl = `${Math.max(1, reached)}:0`;
    bulb.act(isLast && !level ? { onOff: '0', levelControl: kept } : { onOff: '1', levelControl });
    if (isLast) return;
    bulb.after('rule fade', seconds / steps, () => {
      if (values.levelControl !== levelControl || !bulb.hasPower) return;
      if (isOn(values)) take(step + 1);
      else bulb.act({ levelControl: level ? `${level}:0` : kept });
    });
  };
  bulb.cancel('rule fade');
  take(0);
}
