/*
 * Runs an air purifier's rules on a simulated clock and reads its mode to see which actions have
 * happened. One function sets up the clock, the device and two helpers, one that adds a rule and
 * one that moves time on before it reads the mode. Advances add up within a test, so the order of
 * the calls matters. Mode 3 shows that a start action ran, and mode 2 that a done action did.
 */
import { expect, onTestFinished, test } from 'vitest';
import { Clock } from '../clock.ts';
import { Refusal } from '../faults.ts';
import { airPurifier } from './airpurifier.ts';
import { appliance } from './appliance.ts';
import { rulesOf } from './appliance_rules.ts';
import { Device, type Kind } from './device.ts';

const HOUR = 3600;
const everyDay = 'sunday,monday,tuesday,wednesday,thursday,friday,saturday';

/** A purifier with the templates, and rules that start so many hours from now and last for one. */
function setUp(kind: Kind = airPurifier) {
  const clock = new Clock();
  onTestFinished(() => clock.stop());
  const device = new Device(kind, '7', clock, () => {}, { name: 'Ours' });
  const rules = rulesOf(device)!;
  rules.setTemplates(['do', 'do_if', 'do_unless'].map(id => `<template><id>${id}</id></template>`).join(''));
  const begin = clock.now();
  const add = ({ id = 'air', template = 'do', enabled = true, condition = '', hours = 1 }) => {
    // Counted from the beginning of the test, not from the call. With -0.5 the rule began half an
    // hour before the test and has half an hour left.
    const start = new Date(begin + hours * HOUR * 1000);
    const time = start.getHours() * HOUR + start.getMinutes() * 60 + start.getSeconds();
    // The notification's text holds an end tag and something like an action. Neither may be taken
    // for a real one, or the rule would be cut off or the mode would become 1.
    rules.setRules(`<rules><rule><id>${id}</id><template>${template}</template><enabled>${enabled}</enabled>
      <parameters><when-days>${everyDay}</when-days><when-time>${time}</when-time><when-duration>${HOUR}</when-duration>
      <conditions><condition><![CDATA[${condition}]]></condition></conditions>
      <action-start><![CDATA[attribute.Mode='High' notify(BOTH,'</rule> attribute.Mode=1') ]]></action-start>
      <action-done><![CDATA[attribute.Mode='Medium' ]]></action-done></parameters></rule></rules>`);
  };
  const modeAfter = (hours: number) => {
    clock.advance(hours * HOUR);
    return device.values['mode'];
  };
  return { device, rules, add, modeAfter };
}

/**
 * The purifier begins with mode 0 and ionizer 0, which rules call "Off" and "false", so the first
 * condition is true and the second isn't.
 */
const [holds, fails] = ["attribute.Mode=='Off'", 'attribute.Ionizer==true'];

test.each([
  [{ template: 'do', condition: fails }, true],
  [{ template: 'do_if', condition: holds }, true],
  [{ template: 'do_if', condition: `${holds} and ${fails}` }, false],
  [{ template: 'do_if', condition: `${fails} or attribute.Mode~='Low'` }, true],
  [{ template: 'do_unless', condition: holds }, false],
  [{ template: 'do_unless', condition: fails }, true],
  [{ enabled: false }, false],
])('the rule %j runs: %s', (rule, runs) => {
  const { add, modeAfter } = setUp();
  add(rule);
  // The run lasts from hour 1 to hour 2, and the mode is read at 1.5 and at 2.5.
  expect([modeAfter(1.5), modeAfter(1)]).toEqual(runs ? ['3', '2'] : ['0', '0']);
});

test('after a reset, rules wait for the templates', () => {
  const { rules, add, modeAfter } = setUp();
  // This also drops the templates from the setup, so the rule added next can't run.
  rules.reset();
  add({});
  expect(modeAfter(1.5)).toBe('0');
});

test("a run that ends as the next one starts doesn't end that, and a run ends although its rule is gone", () => {
  const { rules, add, modeAfter } = setUp();
  add({ id: 'first' });
  add({ id: 'second', hours: 2 });
  // The first run ends at hour 2, just as the second starts. If that end came after the start, the
  // mode would be 2 here.
  expect(modeAfter(2.5)).toBe('3');
  // A rule with nothing but an id is a deletion. The run that it started still ends at hour 3.
  rules.setRules('<rule><id>second</id></rule>');
  expect(modeAfter(1)).toBe('2');
});

test('a run whose start was refused ends at its time, however it has begun', () => {
  // Only High is refused, so the start action fails while Low and Medium still work.
  const admit: Kind['admit'] = (_, { mode }) => {
    if (mode === '3') throw new Refusal('Not now');
  };
  const { device, add, modeAfter } = setUp({ ...airPurifier, admit });
  add({});
  expect(modeAfter(1.5)).toBe('0');
  // The mode is now set by hand, and the end at hour 2 changes it to 2 all the same.
  device.act({ mode: '1' });
  expect(modeAfter(1)).toBe('2');
});

test.each([
  ['ends it', {}, '2'],
  ['lets it go on when it is switched off again', { enabled: false }, '1'],
])('a rule that comes during a run that it has not started %s', (_, later, mode) => {
  const { device, add, modeAfter } = setUp();
  device.act({ mode: '1' });
  add({ hours: -0.5 });
  // The end is due at hour 0.5, between the two readings. The same rule again keeps that end,
  // whereas a disabled one takes it away, because the rule never started this run itself.
  add({ hours: -0.5, ...later });
  expect([modeAfter(0.4), modeAfter(0.2)]).toEqual(['1', mode]);
});

test('a run under way ends when its rule says now', () => {
  const { add, modeAfter } = setUp();
  add({});
  expect(modeAfter(1.5)).toBe('3');
  // Added at hour 1.5, this puts the start at 1.4 and so moves the end from 2 to 2.4. The readings
  // at 2.3 and 2.5 lie on either side of it.
  add({ hours: 1.4 });
  expect([modeAfter(0.8), modeAfter(0.2)]).toEqual(['3', '2']);
});

test('a default rule tells of each change to its value, until it is deleted', () => {
  const off = { id: 'off', key: 'Mode', value: '0', message: 'Off', text: '__friendlyName__ is off.' };
  const { device, rules } = setUp(appliance({ ...airPurifier, defaultRules: [off] }));
  const told: string[] = [];
  device.on('notified', text => told.push(text));
  const switchOnAndOff = () => {
    for (const mode of ['1', '0']) device.act({ mode });
    // A change of another attribute while the mode stays at 0 must not tell the owner again.
    device.act({ airQuality: '1' });
  };
  switchOnAndOff();
  rules.setRules('<rule><id>off</id></rule>');
  switchOnAndOff();
  // One message from two rounds: the first round's switch to 0 sends it, and by the second round
  // the rule is gone.
  expect(told).toEqual(['Ours is off.']);
});
