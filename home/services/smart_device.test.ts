/*
 * Drives the device service through `carryOut`, as a page would, and checks what the page hears
 * and what the devices do. The first test follows a group: its answer comes under the bridge's
 * key, and the members' records come after it. The second switches devices from three network
 * situations, and just the last call may have an effect.
 */
import { expect, test, vi } from 'vitest';
import { Home } from '../home.ts';
import type { ToPage } from '../phone/page.ts';
import { carryOut } from './index.ts';

test('a group is answered under its bridge, and later each member says where it belongs', async () => {
  const home = new Home();
  const bridge = 'uuid:Bridge-1_0-231447B0100601';
  const heard: string[] = [];
  const page = home.phone.open((message: ToPage) => {
    if (!('callback' in message)) return;
    // A callback with two arguments is the answer to a change, under its key. One with a single
    // argument is a device's record as JSON.
    const [key, answer] = message.args.map(String) as [string, string?];
    const record = answer ? undefined : JSON.parse(key);
    heard.push(
      record ? `${record.properties.friendlyName}: ${record.properties.groupID}` : `${key} ${answer}`,
    );
  });
  const group = async (...members: string[]) => {
    heard.length = 0;
    const deviceID = members.map(
      name => home.devices.all.find(({ record }) => record.properties.friendlyName === name)!.udn,
    );
    const payload = { deviceID, groupID: 7, groupName: 'Bedroom', groupIcon: '' };
    const args = [bridge, payload, true];
    carryOut(home, page, { call: members.join(), service: 'SmartDevicePlugin', action: 'addToGroup', args });
    // The answer must be there before the clock moves on; the records follow in the 30 seconds
    // after it.
    await vi.waitFor(() => expect(heard).toHaveLength(1));
    home.advance(30);
  };
  await group('Bedside', 'Desk');
  expect(heard).toEqual([`${bridge} {"success":"true"}`, 'Bedside: 7', 'Desk: 7']);
  // The list is the whole group, not an addition to it, so Bedside drops out and reports an empty
  // group id.
  await group('Desk');
  expect(heard).toEqual([`${bridge} {"success":"true"}`, 'Bedside: ', 'Desk: 7']);
  home.close();
});

test("a device hears nothing from a new device's Wi-Fi, nor from elsewhere while remote access is disabled", async () => {
  const home = new Home();
  const page = home.phone.open(() => {});
  const [, fan, hallway] = home.devices.all;
  const switchOn = (udn: string) => {
    const args = [{ udn }, { binaryState: '1' }];
    return carryOut(home, page, { call: udn, service: 'SmartDevicePlugin', action: 'setDeviceState', args });
  };
  // On a new device's own Wi-Fi the phone reaches no device of the home, so the fan must stay off.
  home.patch({ network: 'DALU' });
  await switchOn(fan!.udn);
  home.patch({ network: 'Remote_Mobile', remoteEnabled: false });
  await switchOn(fan!.udn);
  home.patch({ remoteEnabled: true });
  await switchOn(hallway!.udn);
  // Waiting for a call that does work gives the two earlier ones time to show an effect, so that
  // the check on the fan means something.
  await vi.waitFor(() => expect(hallway!.values.binaryState).toBe('1'));
  expect(fan!.values.binaryState).toBe('0');
  home.close();
});
