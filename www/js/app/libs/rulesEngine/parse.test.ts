/*
 * Checks the way between rule XML and records. Two full rules are written and read back, then a
 * table of answers settles which of them hold rules, which mean that there are none, and which are
 * refusals. The rest covers fields unknown to the app, error codes and the order of fields.
 */
import { expect, test } from 'vitest';
import { errorCode, toJSON, toXML } from './parse.ts';
import type { EngineRule } from './rule.ts';

/**
 * It starts at 25200 seconds, 7:00, and runs for 55800, so until 22:30. The name has characters
 * that XML must escape, the message a comma that must not split the notification, and the empty
 * fail action must come back as {} and not vanish.
 */
const sunday: EngineRule = {
  min_version: '1',
  max_version: '2',
  id: 'humi-0',
  name: 'Bob & Ann’s <humidifier>',
  template: 'do',
  enabled: 'true',
  parameters: {
    'when-days': ['sunday'],
    'when-time': '25200',
    'when-duration': '55800',
    'action-start': { FanMode: 'Medium' },
    'action-done': {
      FanMode: 'Off',
      notifications: [{ platform: 'BOTH', message: 'Dry, again', replacements: [] }],
    },
    'action-fail': {},
  },
};

/**
 * The two inner lists are separate groups, each written as a condition element of its own.
 */
const refill: EngineRule = {
  id: 'humidifier-refill',
  name: '',
  template: 'do_if',
  enabled: 'false',
  parameters: {
    'when-days': ['monday', 'tuesday'],
    conditions: {
      condition: [
        [{ method: 'attribute_changes_to', key: 'NoWater', value: '1' }],
        [{ key: 'FanMode', value: '!Off' }],
      ],
    },
    'action-start': {
      notifications: [{ platform: 'IOS', message: 'Refill', replacements: ['FriendlyName'] }],
    },
  },
};

const rule = '<rule><id>heat</id></rule>';
/**
 * The reader fills in empty parameters where the XML has none.
 */
const heat = { id: 'heat', parameters: {} };

test('a rule is written as its appliance expects it', () => {
  // Moving the start action to the done action leaves the first one out altogether. Neither a
  // missing action nor an undefined one may leave an element behind.
  const { 'action-start': start, ...parameters } = sunday.parameters;
  expect(
    toXML([
      {
        ...sunday,
        name: 'humidifier',
        parameters: { ...parameters, 'action-done': start, 'action-fail': undefined },
      },
    ]),
  ).toBe(
    '<rule><min_version>1</min_version><max_version>2</max_version><id>humi-0</id><name>humidifier</name>' +
      '<template>do</template><enabled>true</enabled><parameters><when-days>sunday</when-days>' +
      '<when-time>25200</when-time><when-duration>55800</when-duration>' +
      "<action-done><![CDATA[attribute.FanMode='Medium' ]]></action-done></parameters></rule>",
  );
});

// No days are written as an empty text, which must be read as [] and not as a list with one empty
// name.
test.each([
  ['one', [sunday]],
  ['several', [sunday, refill]],
  [
    'without days or conditions',
    [{ ...refill, parameters: { 'when-days': [], conditions: { condition: [] } } }],
  ],
])('rules come back as they were written: %s', (_, rules) => {
  expect(toJSON(`<ruleList><rules>${toXML(rules)}</rules></ruleList>`)).toEqual(rules);
});

// An empty list means that the appliance has no rules, null that it refused or couldn't be
// reached. Any code other than 0 or blank outweighs rules in the same answer, and status 3 turns
// an otherwise empty cloud answer into null. A namespace on the rule itself doesn't get into the
// record.
test.each([
  [
    'a list of one',
    `<ruleList><rules xmlns="http://a.example">${rule}</rules><errorCode>0</errorCode></ruleList>`,
    [heat],
  ],
  ['a code beside the rules', `<rules>${rule}${rule}<errorCode>0</errorCode></rules>`, [heat, heat]],
  ['a single rule', '<rule xmlns="http://a.example"><id>heat</id></rule>', [heat]],
  [
    'the cloud service',
    `<?xml version="1.0"?>\n<plugins><plugin><rules>${rule}</rules></plugin></plugins>`,
    [heat],
  ],
  [
    'success said twice, with blanks',
    `<ruleList><rules>${rule}<errorCode> 0 </errorCode></rules><errorCode>\n0\n</errorCode></ruleList>`,
    [heat],
  ],
  ['neither rules nor a code from the cloud service', '<plugins><plugin/></plugins>', []],
  ['no rules', '<rules action="GetRules"/>', []],
  ['nothing but success', '<ruleList><errorCode>0</errorCode></ruleList>', []],
  ['nothing', '', []],
  ['a bare code', '<errorCode>0</errorCode>', []],
  ['a bare code and its text', '<errorCode>0</errorCode><errorString></errorString>', []],
  ['bare elements', `<rules>${rule}</rules><errorCode>0</errorCode>`, [heat]],
  ['bare elements of an error', '<errorCode>1</errorCode><errorString/>', null],
  ['rules without their list', `${rule}${rule}<errorCode>0</errorCode>`, null],
  ['an error', `<ruleList><rules>${rule}</rules><errorCode>1</errorCode></ruleList>`, null],
  ['an error without rules', '<ruleList><errorCode>-1</errorCode></ruleList>', null],
  ['a device that the cloud service misses', '<plugins><plugin><status>3</status></plugin></plugins>', null],
  ['another document', '<html><rules/></html>', null],
  ['no document', 'ERROR', null],
])('an answer with %s', (_, answer, rules) => {
  expect(toJSON(answer)).toEqual(rules);
});

test('what the app has no field for is carried along', () => {
  // The action is plain text outside a CDATA section, so it isn't parsed as rule language and
  // stays the string "Mode=1" both ways.
  const text =
    '<rule><id>a</id><owner kind="x"><name>1</name><name>2</name></owner><parameters><action-start>Mode=1</action-start></parameters></rule>';
  expect(toXML(toJSON(text)!)).toBe(text);
});

// Bare elements have no common root and are wrapped before parsing. An answer that breaks off
// gives "" even though its 0 is visible, so saving rules, which insists on "0", rejects it.
test.each([
  ['<errorCode>0</errorCode><errorString/>', '0'],
  ['\n<?xml version="1.0"?><plugins><plugin><errorCode>1</errorCode></plugin></plugins>', '1'],
  ['<errorCode>0', ''],
])('the error code of %j is %j', (answer, code) => {
  expect(errorCode(answer)).toBe(code);
});

test('fields are written in the order of the record', () => {
  const xml = '<rule><id>heat</id><parameters></parameters><name>Heat</name></rule>';
  // The record has its parameters before the name. Replacing them with their written form must
  // keep that place.
  expect(toXML([{ ...heat, name: 'Heat' } as EngineRule])).toBe(xml);
});
