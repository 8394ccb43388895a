/*
 * Runs the rule actions against a simulated home and compares the phone's rules file, the copies
 * on the devices and the cloud's answers. The tests share one home, which is put back to
 * 'lived_in' and read onto the phone before each of them. They then edit the phone's file with
 * SQL, carry it or its weeks to the devices directly or through cloud messages, and look at a
 * snapshot of what the devices hold.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { actions } from '../../www/js/common/constants/actions.ts';
import { cloudAPI } from '../../www/js/common/constants/cloud.ts';
import { AUTH_CODE } from '../cloud/address.ts';
import { Home } from '../home.ts';
import { pullLever } from '../levers.ts';
import { transact } from '../phone/files.ts';
import { columnsOf, readFile } from '../rules/file.ts';
import { contents, textIn, writeXml } from '../xml.ts';
import { rules } from './rules.ts';

const home = new Home('empty');
/**
 * Calls an action straight from the table. The third argument is an empty object, so this suits
 * actions that use neither `page` nor `again`.
 */
const shell = async (action: string, ...args: unknown[]) => rules[action]!(home, args as never, {} as never);

// The reset comes first: the phone then fetches the lived-in rules, which the tests change by
// name.
beforeEach(async () => {
  home.reset('lived_in');
  await shell(actions.READ_DB_FROM_PLUGIN);
});
afterEach(() => home.close());

const device = (name: string) =>
  home.devices.all.find(({ record }) => record.properties.friendlyName === name)!;
/**
 * The first of the seven day strings, or undefined when nothing is kept under the key.
 */
const monday = (key: string) => home.snapshot().schedules[key]?.[0];
const names = () => home.snapshot().rules.map(({ Name }) => Name);
/**
 * Changes the phone's file alone. The devices go on with their old weeks until something is pushed
 * or sent to them.
 */
const disable = (name: string) =>
  transact(home.phone.rulesPath, [["UPDATE RULES SET State = '0' WHERE Name = ?", [name]]]);

const post = (body: string) => home.cloud.ask(cloudAPI.DEVICE_MESSAGE, AUTH_CODE, body);

/** Returns the records of those that took it. */
function send(recipients: string[], message: object, sharedContent?: unknown): string[] {
  // Each message is XML written out as text and put in a CDATA section of the outer XML, so it is
  // parsed a second time at the other end.
  const plugin = recipients.map(name => {
    const { pluginID, mac } = device(name).record.information;
    return { recipientId: pluginID, macAddress: mac, content: { __cdata: writeXml(message) } };
  });
  return contents(post(writeXml({ plugins: { plugin, sharedContent } })).xml, 'plugin');
}

test('at home the file goes to all that listen, unless another phone was first', async () => {
  await shell(actions.COPY_DB_SKELETON);
  await shell(actions.PUSH_DB_TO_PLUGIN);
  const { ruleVersions } = home.snapshot();
  expect(['Hallway', 'Christmas tree'].map(name => ruleVersions[device(name).udn])).toEqual([2, 0]);

  pullLever(home, 'POST', '/other_phone', {});
  // The lever gives the devices a newer file than the phone has, so the push is refused until the
  // phone has read that one. The second push then goes through, with the other phone's rule still
  // in the list.
  await expect(shell(actions.PUSH_DB_TO_PLUGIN)).rejects.toThrow('DB_NOT_IN_SYNC');
  await shell(actions.READ_DB_FROM_PLUGIN);
  await shell(actions.PUSH_DB_TO_PLUGIN);
  expect(names()).toHaveLength(14);
  expect(names().at(-1)).toBe('From the other phone');
});

test('a device that refuses its week fails the push, and the others have theirs', async () => {
  const [lamp, porch] = [device('Reading lamp').udn, device('Front door').udn];
  for (const name of ['Lights out', 'Porch light']) disable(name);
  home.devices.patch(lamp, { fault: 'refuse' });
  // The list ends in a comma, which must not produce a schedule for an empty id.
  const weeks = JSON.stringify(await shell(actions.GET_RULE_SCHEDULE_STRING, 0, `${lamp},${porch},`));
  await expect(shell(actions.PUSH_SCH_STR_TO_PLUGIN, weeks)).rejects.toThrow(lamp);
  // The lamp still has its old Monday, while the porch has the new one, '0', a day with nothing in
  // it. The failure of one did not hold back the other.
  expect([monday(lamp), monday(porch)]).toEqual([expect.stringMatching(/^1\|84600,0#/), '0']);
});

test.each([
  [13, '2', 10],
  [17, '4', 12],
  [19, '5', 13],
  ['newer', '7', 13],
])(
  'a file of the layout %s is fetched as version %s, with the rules that it has room for',
  async (layout, version, count) => {
    pullLever(home, 'POST', '/rules_file', { layout });
    expect(await shell(actions.READ_DB_FROM_PLUGIN)).toBe(version);
    // `Number('newer')` is NaN, so that case expects 20 columns. The others expect as many columns
    // as their layout number.
    expect(columnsOf(home.phone.rulesPath)).toHaveLength(Number(layout) || 20);
    // Rules without rows are not counted, so the number tells how many arrived with their devices.
    expect(readFile(home.phone.rulesPath).enabled.filter(({ rows }) => rows.length)).toHaveLength(count);
  },
);

test("the shell's message through the cloud reaches the right one of a module's two calendars", async () => {
  const { udn, pluginID, mac } = device('Garage door').record.information;
  // The suffix picks the module's second calendar. The plain `udn` names the other one, which must
  // stay without a week to the end.
  const id = `${udn}:sensor`;
  disable('Coming home');
  const weeks = JSON.stringify(await shell(actions.GET_RULE_SENSOR_SCHEDULE_STRING, 0, id));
  const request = await shell(
    actions.CREATE_CLOUD_REQUEST_FOR_SCHEDULE_STRING,
    weeks,
    JSON.stringify({ [id]: [pluginID, mac] }),
  );
  // Making the request must not change the device. The old week is still there, and goes when the
  // request is posted.
  expect(monday(id)).toContain(device('Front door').udn);
  post(String(request));
  expect([monday(id), monday(udn)]).toEqual(['0', undefined]);
});

test('devices take a stored file with its version, and those off line are left out', async () => {
  transact(home.phone.rulesPath, [["UPDATE RULES SET Name = 'New' WHERE RuleID = '1'"]]);
  await shell(actions.STORE_DB_FROM_CLOUD);
  expect(names()).not.toContain('New');
  // Two are asked and one record comes back, because the Christmas tree is off line. Storing the
  // file in the cloud changed no device; this message makes the Hallway take it.
  expect(send(['Hallway', 'Christmas tree'], { setDbVersion: { plugin: { dbVersion: 8 } } })).toHaveLength(1);
  const versions = send(['Hallway', 'Front door'], { getDbVersion: {} }).map(one => textIn(one, 'dbVersion'));
  // The Front door was not sent the new version, so it still answers with 1.
  expect(versions).toEqual(['8', '1']);
  expect(names()).toContain('New');

  // Reads by the MAC address of a device that still has the old file, so the phone's own 'New' is
  // overwritten with the older name.
  await shell(actions.READ_DB_FROM_CLOUD, device('Front door').record.information.mac);
  expect(readFile(home.phone.rulesPath).listed[0]?.Name).toBe('Lights out');
});

test('new firmware makes its own weeks of a file that is sent along, when told to; old firmware takes none', async () => {
  for (const name of ['Lights out', 'Porch light', 'Evening']) disable(name);
  const content = await shell(actions.ACTION_GET_DB_CONTENT);
  const store = (processDb: number) => ({
    ruleDbData: { _action: 'StoreRules', plugin: { processDb, ruleDbVersion: 2 } },
  });
  home.devices.patch(device('Front door').udn, { properties: { firmwareVersion: 'DALU_WW_2.00.2776.DVT' } });
  // The Front door has just been given old firmware, so of the two recipients the Dalu Link alone
  // takes the file.
  expect(send(['Dalu Link', 'Front door'], store(1), content)).toHaveLength(1);
  // With `processDb` 0 the lamp takes the file but must leave its week as it is.
  send(['Reading lamp'], store(0), content);
  const keys = ['1418908500', device('Front door').udn, device('Reading lamp').udn];
  // The first character of each Monday is enough. The group behind the Dalu Link has a remade,
  // empty day ('0'), while the Front door and the lamp keep their old days ('2' and '1').
  expect(keys.map(key => monday(key)?.[0])).toEqual(['0', '2', '1']);
});

test('a notification text comes through the cloud as it was typed', () => {
  // The text has quotes around it, a doubled quote inside, and `]]>`, which would end a CDATA
  // section early if it were written as it stands. It must arrive without the outer quotes and
  // with a single inner one.
  const messageText = "'<Tom''s> & ]]>'";
  send(['Stairs'], { editPNRuleMessage: { action: 0, frequency: 1, ruleId: 440_600_001, messageText } });
  device('Stairs').act({ binaryState: '1' });
  expect(home.devices.notifications.map(({ text }) => text)).toEqual(["<Tom's> & ]]>"]);
});

test('the cloud lists a bulb under its id, with its bridge and its group, and as off line when the bridge is', () => {
  const listed = () => {
    const { xml } = home.cloud.ask(`${cloudAPI.LED_DEVICE_LIST}1`, AUTH_CODE, '');
    const sofa = contents(xml, 'device').find(one => textIn(one, 'friendlyName') === 'Sofa')!;
    return ['macAddress', 'parentPluginId', 'referenceId', 'status'].map(name => textIn(sofa, name));
  };
  const link = device('Dalu Link');
  expect(listed()).toEqual([device('Sofa').udn, link.record.information.pluginID, '1418908500', '0']);
  // Only the bridge is unplugged. The bulb's status has to follow from it.
  home.devices.patch(link.udn, { fault: 'unplugged' });
  expect(listed().at(-1)).toBe('3');
});

test('the cloud wants the auth code as it was given, and has trouble only with what it is told to', () => {
  const list = (code: string) => home.cloud.ask(`${cloudAPI.LED_DEVICE_LIST}1`, code, '').status;
  // The trouble is tied to one message, so the device lists below still answer, without an error
  // status, while the posted `getDbVersion` gets the 500.
  home.patch({ cloudTrouble: '500', cloudTroubleWith: 'getDbVersion' });
  expect([list(AUTH_CODE), list(`Bearer ${AUTH_CODE}`)]).toEqual([undefined, 403]);
  expect(
    post('<plugins><plugin><content><![CDATA[ <getDbVersion/>]]></content></plugin></plugins>').status,
  ).toBe(500);
});
