/*
 * Describes the devices that a home begins with, as lists of seeds under the name of a home. Each
 * list comes from a function, so times relative to now are worked out when the list is asked for
 * and not when the module loads. Devices behind the bridge are made by one helper, which ties them
 * to the shared `link` through its UDN, so a list that has them needs `link` as well. The
 * `lived_in` and `crowded` homes are derived from the default one, and a change to that shows in
 * them too.
 */
import { airPurifier } from './devices/airpurifier.ts';
import { coffeeMaker } from './devices/coffeemaker.ts';
import { slowCooker } from './devices/cooker.ts';
import type { Kind, Seed } from './devices/device.ts';
import { heaterA, heaterB } from './devices/heater.ts';
import { humidifier, humidifierB } from './devices/humidifier.ts';
import { bridge, bulb, colourBulb, floodlight, gardenSpot, whiteBulb } from './devices/lighting.ts';
import { lightSwitch } from './devices/lightswitch.ts';
import { orlant } from './devices/orlant.ts';
import { alarmSensor, camera, doorSensor, keyFob, roomSensor, sensor } from './devices/sensor.ts';
import { socket } from './devices/socket.ts';
import { thermostat } from './devices/thermostat.ts';
import { vantor } from './devices/vantor.ts';

/**
 * Spread last into a seed, this replaces its `properties` as a whole instead of merging with them.
 */
const unplugged: Partial<Seed> = { fault: 'unplugged', properties: { isDiscovered: 'false' } };

/**
 * Has no name, which is how `crowded` tells it from the devices it copies.
 */
const link: Seed = { kind: bridge, serial: '231447B0100601' };
/**
 * Takes the serial from `link` itself, so that the two can't drift apart.
 */
const bridgeUDN = `uuid:${bridge.udnPrefix}-1_0-${link.serial}`;
/**
 * The UDN doubles as the serial. Whatever is in `more` wins over what is set here, and an
 * `information` in it would replace the whole object, `bridgeUDN` included.
 */
const behindLink = (kind: Kind, udn: string, name: string, more: Partial<Seed> = {}): Seed => ({
  kind,
  serial: udn,
  name,
  information: { udn, bridgeUDN, productName: kind.defaultName },
  ...more,
});
/**
 * Both bulbs that take this share one `groupID`, which is what makes them a group.
 */
const livingRoom = { properties: { groupID: '1418908500', groupName: 'Living room' } };

/**
 * Unix time in whole seconds, as text. A negative number lies in the past: -2880 is 48 minutes
 * ago, in step with the washing machine's `onFor`.
 */
const inSeconds = (seconds: number): string => String(Math.round(Date.now() / 1000) + seconds);

/** Homes to start from, by name, each made when it is begun. */
export const seeds: Record<string, () => Seed[]> = {
  /** Has something of everything. */
  default: () => [
    {
      kind: socket,
      serial: '221430K1200101',
      name: 'Reading lamp',
      attributes: { binaryState: '1', ruleAutoOffTime: inSeconds(12 * 60 + 30) },
    },
    { kind: socket, serial: '221430K1200102', name: 'Kitchen fan' },
    { kind: lightSwitch, serial: '221430K1300103', name: 'Hallway' },
    { kind: lightSwitch, serial: '221430K1300104', name: 'Front door', attributes: { binaryState: '1' } },
    link,
    behindLink(whiteBulb, '94103EF6BF428601', 'Floor lamp', livingRoom),
    behindLink(whiteBulb, '94103EF6BF428602', 'Sofa', livingRoom),
    behindLink(colourBulb, '94103EF6BF428603', 'Bedside', {
      attributes: { onOff: '1', levelControl: '173:0' },
    }),
    behindLink(bulb, '94103EF6BF428604', 'Desk'),
    behindLink(whiteBulb, '94103EF6BF428605', 'Dining table', { attributes: { colorTemperature: '0:0' } }),
    behindLink(gardenSpot, '94103EF6BF428606', 'Flower bed'),
    behindLink(floodlight, '94103EF6BF428607', 'Driveway'),
    {
      kind: orlant,
      serial: '221430K1400105',
      name: 'Washing machine',
      attributes: {
        binaryState: '1',
        powerNow: '412000',
        onFor: '2880',
        stateChangeTS: inSeconds(-2880),
        tttOn: '7800',
        todayTotalKwh: '53560000',
      },
    },
    { kind: sensor, serial: '221430L0100106', name: 'Stairs' },
    { kind: camera, serial: '221430N0100107', name: 'Porch' },
    { kind: vantor, serial: '221430M0100108', name: 'Garage door' },
    { kind: thermostat, serial: '221430T0100109', name: 'Ground floor' },
    behindLink(doorSensor, '94103EF6BF4286B1', 'Patio window'),
    behindLink(roomSensor, '94103EF6BF4286B2', 'Cellar'),
    behindLink(keyFob, '94103EF6BF4286B3', 'Car keys'),
    behindLink(alarmSensor, '94103EF6BF4286B4', 'Smoke alarm'),
    { kind: coffeeMaker, serial: '221430C0100110', name: 'Coffee maker' },
    { kind: slowCooker, serial: '221430S0100111', name: 'Slow cooker' },
    { kind: airPurifier, serial: '221430P0100112', name: 'Air purifier' },
    { kind: humidifier, serial: '221430H0100113', name: 'Bedroom humidifier' },
    { kind: humidifierB, serial: '221430H0200114', name: "Children's humidifier" },
    { kind: heaterA, serial: '221430E0100115', name: 'Bathroom heater' },
    { kind: heaterB, serial: '221430E0200116', name: 'Workshop heater', ...unplugged },
    // Packed away, which the shell knows of the one and not yet of the other.
    { kind: socket, serial: '221430K1200117', name: 'Christmas tree', ...unplugged },
    { kind: socket, serial: '221430K1200118', name: 'Garden fountain', fault: 'unplugged' },
  ],

  /** The same, with the sensors that a rule of every kind needs. The rules are in rules/lived_in.ts. */
  lived_in: () => [
    ...seeds.default!().map(seed =>
      seed.kind === vantor ? { ...seed, attributes: { ...seed.attributes, sensorPresent: '1' } } : seed,
    ),
    behindLink(doorSensor, '94103EF6BF4286B5', 'Terrace door'),
    behindLink(keyFob, '94103EF6BF4286B6', 'School bag', { attributes: { binaryState: '0' } }),
  ],

  empty: () => [],

  /** As many tiles as the app has to show without effort: the default home's kinds, over and over. */
  crowded: () => {
    // Leaves out the link, which has no name and is put in once below, and whatever is unplugged.
    // That keeps 26 samples, so device 27 is of the same kind as device 1.
    const samples = seeds.default!().filter(({ name, fault }) => name && !fault);
    return [
      link,
      ...Array.from({ length: 200 }, (_, i): Seed => {
        // `properties` are left behind on purpose: with them, every copy of the two living room
        // bulbs would join the same group.
        const { kind, attributes = {}, information } = samples[i % samples.length]!;
        // Padding keeps all serials at 14 characters and distinct, from 22143000000000 to
        // 22143000000199.
        const serial = `2214300000${String(i).padStart(4, '0')}`;
        const seed = { kind, serial, name: `Device ${i + 1}`, attributes };
        // For a device behind the link the UDN has to follow the new serial, as in `behindLink`;
        // otherwise copies of one sample would share its UDN. The `bridgeUDN` stays, so they all
        // hang on the one link.
        return information ? { ...seed, information: { ...information, udn: serial } } : seed;
      }),
    ];
  },
};
