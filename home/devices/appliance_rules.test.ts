import { expect, test } from 'vitest';
import { Clock } from '../clock.ts';
import { rulesOf } from './appliance_rules.ts';
import { coffeeMaker } from './coffeemaker.ts';
import { Device } from './device.ts';

const everyDay = 'sunday,monday,tuesday,wednesday,thursday,friday,saturday';
const ready = "<conditions><condition><![CDATA[attribute.Mode=='Ready']]></condition></conditions>";

/** Brews for an hour, from one hour from now on. */
function brew(clock: Clock, { template = 'do', enabled = true, conditions = '' }): string {
  const start = new Date(clock.now() + 3_600_000);
  const time = start.getHours() * 3600 + start.getMinutes() * 60 + start.getSeconds();
  return `<rules><rule><id>coffee</id><template>${template}</template><enabled>${enabled}</enabled><parameters>
    <when-days>${everyDay}</when-days><when-time>${time}</when-time><when-duration>3600</when-duration>${conditions}
    <action-start><![CDATA[notify(BOTH,'</rule> attribute.Mode=1') attribute.Mode='Brewing' ]]></action-start>
    <action-done><![CDATA[attribute.Mode='Brewed' ]]></action-done></parameters></rule></rules>`;
}

test.each([
  ['runs', {}, ['4', '5']],
  ['runs when its condition holds', { template: 'do_if', conditions: ready }, ['4', '5']],
  [
    "doesn't run when its condition doesn't hold",
    { template: 'do_if', conditions: ready, mode: '0' },
    ['0', '0'],
  ],
  ["doesn't run when it is switched off", { enabled: false }, ['3', '3']],
  ["doesn't run without its template", { template: 'do_unless' }, ['3', '3']],
])(
  'a rule %s',
  (_, { mode = '3', ...rule }: { mode?: string; template?: string; enabled?: boolean }, modes) => {
    const clock = new Clock();
    const device = new Device(coffeeMaker, '7', clock, () => {}, { attributes: { mode } });
    const rules = rulesOf(device)!;
    rules.setRules(brew(clock, rule));
    rules.setTemplates('<template><id>do</id></template><template><id>do_if</id></template>');
    const seen = [1.5, 1].map(hours => {
      clock.advance(hours * 3600);
      return device.record.attributes['mode'];
    });
    clock.stop();
    expect(seen).toEqual(modes);
  },
);
