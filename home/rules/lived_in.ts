/** A rule of every kind, for the devices of the seed `lived_in`. */
import {
  codeType,
  codeValue,
  dayId,
  doorWindowActionValues,
  keyChainRuleActionValues,
  moduleNotifyLevel,
  productName,
  ruleAction,
  ruleKinds,
  timeTag,
} from '../../www/js/common/constants/rules.ts';
import type { Devices } from '../devices/devices.ts';
import { sunTimes, town } from '../phone/location.ts';
import type { Row } from './file.ts';
import type { NewRule } from './other_phone.ts';
import { DAY } from './times.ts';

const { ON, OFF, NOTHING, NOTIFY } = ruleAction;
const { TRIGGERED } = moduleNotifyLevel;
const HOUR = 3600;

/**
 * RuleDuration is derived, so it can't disagree with the two times: 18 * HOUR to 22.5 * HOUR gives
 * 64800, 81000 and a duration of 16200 seconds. Equal times give 0, as for the rule that only
 * switches off.
 */
const during = (StartTime: number, EndTime: number) => ({
  StartTime,
  RuleDuration: EndTime - StartTime,
  EndTime,
});
const allDay = during(0, DAY);
const onThenOff = { StartAction: ON, EndAction: OFF };
const notifying = { ...allDay, StartAction: NOTIFY, EndAction: OFF };
const trigger = { ...allDay, DayID: dayId.CONDITION, Type: codeType.E_SENSOR, Level: 0 };

export function livedIn(devices: Devices, now: number): NewRule[] {
  // The assertion hides a missing name from the type checker: a name that the records lack gives
  // undefined, and reading its information then throws.
  const recordOf = (name: string) =>
    devices.records.find(({ properties }) => properties.friendlyName === name)!;
  // A device behind a bridge is named by the bridge's UDN and its own mac, the form that keyOf
  // takes apart again; any other goes by its UDN alone.
  const id = (name: string) => {
    const { bridgeUDN, udn, mac } = recordOf(name).information;
    return bridgeUDN ? `${bridgeUDN}:${mac}` : udn;
  };
  // Taken for its group: the rule below addresses the bridge's UDN with the groupID, so it reaches
  // the other bulbs of that group as well.
  const sofa = recordOf('Sofa');
  const [monday = ''] = sunTimes(now, { latitude: Number(town.latitude), longitude: Number(town.longitude) });
  // The second field of the first entry is the sunset in seconds. The tag is added to the number
  // itself, so one column carries both the time and the mark that it follows the sun.
  const sunset = Number(monday.split(':')[1]) + timeTag.SUNSET;

  // It fades in for 30 seconds, by which its start is early, and out for 60.
  const livingRoom: Partial<Row> = {
    DeviceID: `${sofa.information.bridgeUDN}:${sofa.properties.groupID}`,
    DayID: dayId.WEEKDAYS,
    ...during(18 * HOUR, 22.5 * HOUR),
    ...onThenOff,
    StartTime: 18 * HOUR - 30,
    OnModeOffset: -30,
    OffModeOffset: 60,
  };
  // Shared by both lamps of the Away rule, from 68400 to 79200 seconds. One row leaves the
  // ZBCapability columns open and the other sets them to null, and the two are read back alike, as
  // asRow gives the blank for either.
  const awayEvening = { DayID: dayId.WEEKENDS, ...during(19 * HOUR, 22 * HOUR), ...onThenOff };
  const onAway = { ...allDay, ZBCapabilityStart: 'away' };
  // Each rule needs a different number here, since a keeper files messages by id and a second one
  // with the same id would replace the first. With 1 the id is '440600001'.
  const message = (at: number, text: string, seconds: number) => ({
    id: String(440_600_000 + at),
    text,
    seconds,
  });
  // Has a name because its id is needed twice: as text in the message and as the number 440600002
  // in SensorDuration of the washing machine's row.
  const washingIsDone = message(2, 'The washing is done.', 1);

  // The motion rules put the sensor's row before the row of the light it switches. The last two
  // rules have an empty text and -1 seconds: the keeper then falls back on the phrase for that
  // kind of sensor, and holds no message back.
  return [
    {
      name: 'Lights out',
      kind: ruleKinds.SIMPLE_SWITCH,
      rows: [
        {
          DeviceID: id('Reading lamp'),
          ...during(23.5 * HOUR, 23.5 * HOUR),
          StartAction: OFF,
          EndAction: NOTHING,
        },
      ],
    },
    {
      name: 'Porch light',
      kind: ruleKinds.TIME_INTERVAL,
      rows: [{ DeviceID: id('Front door'), ...during(sunset, 23 * HOUR), ...onThenOff }],
    },
    {
      name: 'Evening',
      kind: ruleKinds.TIME_INTERVAL,
      rows: [
        { ...livingRoom, ZBCapabilityStart: '10006=1', ZBCapabilityEnd: '10006=0' },
        { ...livingRoom, ZBCapabilityStart: '10008=204:300', ZBCapabilityEnd: '10008=0:600' },
      ],
    },
    {
      name: 'Weekend away',
      kind: ruleKinds.AWAY_MODE,
      rows: [
        { DeviceID: id('Reading lamp'), ...awayEvening },
        { DeviceID: id('Desk'), ...awayEvening, ZBCapabilityStart: null, ZBCapabilityEnd: null },
      ],
    },
    {
      name: 'Fan timer',
      kind: ruleKinds.COUNTDOWN_TIMER,
      rows: [{ DeviceID: id('Kitchen fan'), ...allDay, ...onThenOff, CountdownTime: 900 }],
    },
    {
      name: 'Light on the stairs',
      kind: ruleKinds.MOTION_CONTROLLED,
      rows: [
        { DeviceID: id('Stairs'), ...trigger, Value: 50 },
        { DeviceID: id('Hallway'), ...allDay, ...onThenOff, SensorDuration: 300 },
      ],
    },
    {
      name: 'Coming home',
      kind: ruleKinds.VANTOR_MOTION_CONTROLLED,
      rows: [
        { DeviceID: `${id('Garage door')}:sensor`, ...trigger, StartAction: 1 },
        { DeviceID: id('Front door'), ...allDay, ...onThenOff, SensorDuration: 600 },
      ],
    },
    {
      name: 'Nobody at home',
      kind: ruleKinds.EVENT_CONTROLLED,
      rows: [
        {
          DeviceID: id('Ground floor'),
          ...onAway,
          DayID: dayId.CONDITION,
          SensorDuration: 1,
          Type: codeType.E_THERMOSTAT,
          Value: 0,
          Level: 2,
          ZBCapabilityEnd: null,
          CountdownTime: null,
        },
        { DeviceID: id('Kitchen fan'), ...onAway, StartAction: OFF, EndAction: NOTHING, CountdownTime: 0 },
      ],
    },
    {
      name: 'Night watch',
      kind: ruleKinds.NOTIFY_ME,
      rows: [{ DeviceID: id('Stairs'), ...allDay, Type: codeType.E_SENSOR, Level: 1 }],
      message: message(1, "Somebody's on the stairs.", 1800),
    },
    {
      name: 'Laundry',
      kind: ruleKinds.ORLANT_RULE,
      rows: [
        { DeviceID: id('Washing machine'), ...notifying, SensorDuration: Number(washingIsDone.id) },
        {
          DeviceID: id('Washing machine'),
          GroupID: 1,
          DayID: dayId.CONDITION,
          StartTime: -1,
          RuleDuration: -1,
          EndTime: DAY,
          Type: codeType.E_STATE,
          Value: codeValue.E_EQUAL,
          Level: 0,
        },
      ],
      message: washingIsDone,
    },
    {
      name: 'Garage watch',
      kind: ruleKinds.NOTIFY_VANTOR_MOTION_RULE_TYPE,
      rows: [
        { DeviceID: `${id('Garage door')}:sensor`, ...allDay, StartAction: TRIGGERED, Value: TRIGGERED },
      ],
      message: message(3, 'The garage door is open.', 300),
    },
    ...(
      [
        ['Terrace watch', 'Terrace door', productName.DW_SENSORS, doorWindowActionValues.OPENS],
        ['Back from school', 'School bag', productName.FOB_SENSORS, keyChainRuleActionValues.ARRIVES],
      ] as const
    ).map(([name, sensor, ProductName, Level], at) => ({
      name,
      kind: ruleKinds.NOTIFY_ME,
      rows: [{ DeviceID: id(sensor), ...notifying, Type: codeType.E_SENSOR, Level, ProductName }],
      message: message(4 + at, '', -1),
    })),
  ];
}
