/*
 * Checks what findDevices offers at home for bulbs and motion sensors. Each case has a faked shell
 * answer with some ids, which findDevices joins with the device list in the session to get names,
 * groups and bridges. The session list, wDevices and the bridge on window are shared by the cases,
 * so the first two are set anew before each case and the third within it.
 */
import { beforeEach, expect, test } from 'vitest';
import { actions } from '../../common/constants/actions.ts';
import { session } from '../../common/storage.ts';
import { wDevices } from '../../util/device_lists.ts';
import { findDevices } from './devices.ts';

const BRIDGE = 'uuid:Bridge-1_0-1';
/** As a group that was made on this phone. */
const inHall = { groupID: 3, groupName: 'Hall' };
const behind = (udn: string, mac: string, modelCode: string) => ({ udn, mac, modelCode, bridgeUDN: BRIDGE });

beforeEach(() => {
  // wDevices holds the shell's answers by action and outlives a case, so old answers are dropped
  // first.
  for (const action of Object.keys(wDevices)) delete wDevices[action];
  session.SFW_DEVICE_LIST.set({
    [BRIDGE]: { friendlyName: 'Link', information: { udn: BRIDGE } },
    3: { ...inHall, information: behind('3', 'a1', 'MZ100') },
    a1: { friendlyName: 'One', ...inHall, information: behind('a1', 'a1', 'MZ100') },
    a2: { friendlyName: 'Two', ...inHall, information: behind('a2', 'a2', 'MZ100') },
    b1: { friendlyName: 'Cellar', information: behind('b1', '00b1', 'PIR') },
    plug: { friendlyName: 'A device that has told nothing' },
  });
});

const hall = { id: '3', name: 'Hall', bridgeUDN: BRIDGE };
/**
 * The device list has no a9, so the name comes from the shell and the bridge from the other
 * entries of the list.
 */
const hidden = { id: 'a9', name: 'Hidden', bridgeUDN: BRIDGE };
/**
 * The shell may say b1, but the offered id joins the bridge's udn with the name that rules use,
 * here the mac 00b1.
 */
const cellar = { id: `${BRIDGE}:00b1`, name: 'Cellar', ProductName: 'PIRSensor' };
const stairs = { id: 'uuid:Sensor-1_0-1', name: 'Stairs', ProductName: undefined };

test.each<[string, 'bulbs' | 'motionSensors', string[], object[]]>([
  ['each bulb of a group', 'bulbs', ['a1', 'a2'], [hall]],
  ['a group once', 'bulbs', ['3'], [hall]],
  ['bulbs with their bridge', 'bulbs', [`${BRIDGE}:a1`], [hall]],
  ['a bulb that the device list lacks', 'bulbs', ['a9'], [hidden]],
  ['a sensor by its own id', 'motionSensors', ['b1', 'uuid:Sensor-1_0-1'], [cellar, stairs]],
  ['a sensor as rules name it', 'motionSensors', [`${BRIDGE}:00b1`], [cellar]],
  ['a sensor that the device list lacks', 'motionSensors', ['b9'], []],
])('at home the shell lists %s', async (_, list, udns, offered) => {
  const names: Record<string, string> = { a9: 'Hidden', 'uuid:Sensor-1_0-1': 'Stairs' };
  // 'As it was' must not turn up among the offers: where the device list knows the device, its
  // name or its group's name wins.
  const answer = udns.map(udn => ({ udn, friendlyName: names[udn] ?? 'As it was' }));
  window.nativeBridge = {
    exec: (success, error, _service, action) =>
      [actions.SELECT_LED_DEVICES, actions.SELECT_SENSORS].includes(action as never)
        ? success(answer)
        : error('not asked for'),
  };
  expect(await findDevices(list)).toEqual({ devices: offered, isComplete: true });
});
