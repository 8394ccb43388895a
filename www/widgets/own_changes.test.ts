import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { DaluDeviceModel } from '../js/app/extensions/models/devicemodel.ts';
import { hearRecord } from '../js/app/libs/openCalls.ts';
import type { Values } from '../js/common/device_record.ts';
import { Model as Purifier } from './dalu_airpurifier/js/model.ts';
import { Model as Heater } from './dalu_heatera/js/model.ts';
import humidifier from './dalu_humidifier/main.ts';
import { Model as Thermostat } from './dalu_nestthermostat/js/model.ts';
import { OrlantModel as EnergyPlug } from './dalu_orlant/js/model.ts';
import { Model as Cooker } from './dalu_rodododo/js/model.ts';
import { Model as Vantor } from './dalu_vantor/js/model.ts';

const udn = 'uuid:Ours';
const sandbox = { on() {}, emit() {}, globalsettings: { checkForChanges() {} } };

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  vi.stubGlobal('nativeBridge', { exec() {} });
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test.each<[string, new (...options: never[]) => DaluDeviceModel, Values, Values, Values, Values]>([
  ['a timer runs', Cooker, { mode: 52, time: 360 }, { mode: 52, time: 60 }, { time: 359 }, { time: 59 }],
  [
    'a timer comes to the chosen time',
    Cooker,
    { mode: 52, time: 346 },
    { mode: 51, time: 345 },
    { time: 345 },
    { mode: 51 },
  ],
  ['a meal is ready', Cooker, { mode: 52, time: 1 }, { mode: 51 }, { mode: 50, time: 360 }, { mode: 51 }],
  ['a meal is cold', Cooker, { mode: 52 }, { mode: 50 }, { mode: 0 }, { mode: 50 }],
  [
    'a filter wears',
    Purifier,
    { filterLife: 500 },
    { filterLife: 129_600 },
    { filterLife: 490 },
    { filterLife: 129_590 },
  ],
  [
    'another filter wears',
    humidifier.Model,
    { filterLife: 500 },
    { filterLife: 60_480 },
    { filterLife: 490 },
    { filterLife: 60_480 },
  ],
  ['a tank is empty', humidifier.Model, { fanMode: 3 }, { fanMode: 5 }, { fanMode: 0 }, { fanMode: 5 }],
  ['a heater has run long enough', Heater, { mode: 2 }, { mode: 3 }, { mode: 0 }, { mode: 3 }],
  [
    'an appliance rests',
    EnergyPlug,
    { binaryState: 1 },
    { binaryState: 0 },
    { binaryState: 8 },
    { binaryState: 0 },
  ],
  [
    'nobody is at home',
    Thermostat,
    { awayState: 'home' },
    { awayState: 'away' },
    { awayState: 'auto-away' },
    { awayState: 'away' },
  ],
  ['a relay falls back', Vantor, { switch: 1 }, { switch: 1 }, { switch: 0 }, { switch: 1 }],
])('that %s is no answer to a choice', async (_name, Model, attributes, chosen, own, answer) => {
  const baseObject = { information: { udn }, properties: {}, attributes };
  const model = new Model(...([{}, { baseObject, sandbox }] as never[]));
  const report = (values: Values) => {
    model.takeRecord({ attributes: values });
    hearRecord(udn);
  };
  model.report(attributes);
  const taken = vi.fn();
  const saving = model.save(chosen).then(taken);
  report(own);
  await vi.advanceTimersByTimeAsync(1_000);
  expect(taken).not.toHaveBeenCalled();
  report(answer);
  await vi.advanceTimersByTimeAsync(3_000);
  await saving;
  expect(model.attributes).toMatchObject(answer);
});
