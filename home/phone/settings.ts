import type { NetworkLoss, NetworkType } from '../../www/js/common/constants/network.ts';
import { type Fault, LATENCY } from '../faults.ts';

/** The phone's settings, where it is, and how its shell behaves. */
export const phoneSettings = () => ({
  network: 'Home' as NetworkType,
  /** The network's name, as the phone shows it. */
  networkName: 'Maple 12',
  /** Why there is no network, while `network` is "No_Network". */
  loss: 'none' as NetworkLoss,
  remoteEnabled: true,
  /** The devices still know this phone, though remote access may be disabled. */
  remoteRegistered: true,
  /** The shell calls back about the thermostat account. Else it only keeps the status. */
  accountCallbacks: true,
  /** The phone is on another network than the one that its devices were set up in. */
  networkChanged: false,
  /** The shell still wants the get-started page to be shown. */
  getStarted: false,
  /** Null when the phone can't tell. */
  locale: 'en_US' as string | null,
  /** Times are shown with 24 hours. */
  clock24: false,
  /** It can tell where it is. */
  hasPosition: true,
  /** What comes of giving the rules file to the devices at home. */
  rulesPush: 'taken' as 'taken' | 'refused' | 'out of step',
  /** When the app asks for a rules file to begin with, the shell puts an empty one in the place of the old. */
  renewsSkeleton: false,
  /** Which versions of the rules file the shell notes: of each that it takes or gives, of those that go through the cloud, or what the app tells it. */
  versionsNoted: 'all' as 'all' | 'cloud' | 'told',
  /** Before it has noted any, it tells 0, and not an error. */
  tellsNoVersion: true,
  /** The cameras' own app is installed. */
  hasCameraApp: false,
  /** State changes are answered by the new record alone, without a word of success. */
  recordAlone: false,
  /** State changes are answered by the notice that the device was updated, and no record follows. */
  noticeAlone: false,
  /** The first list of devices has only one; the others are found in bursts after it. */
  bursts: true,
  /** Of a device's state, an update holds only what has changed. */
  partialRecords: true,
  /** Seconds until a name or a group that the app has given shows in the records. */
  learnsAfter: 1,
  /** Milliseconds that the shell takes to answer. */
  latency: LATENCY,
  /** When the shell has looked for devices, it tells how many there are. */
  countsDevices: true,
  /** Records have numbers and flags as such, and not as text. */
  typedValues: false,
  /** Records tell only among their properties whether a device is on. */
  stateAsProperty: false,
  /** How the answer comes when a device is read. */
  readForm: 'values' as 'values' | 'attributeList' | 'record',
  /** The bulbs in the lists for rules come with their bridge. */
  namesBridges: false,
  /** Lists of records come as their JSON text. */
  listsAsText: false,
  /** SQL is answered by JSON text, which leaves out the columns that are null. */
  rowsAsText: false,
  /** The weeks that the shell makes come as their JSON text. */
  weeksAsText: false,
  /** Each page is told of the network a second after it has opened, though nothing has changed. */
  retellsNetwork: '' as '' | 'alike' | 'in other words',
  /** Seconds that a phone or a device takes from one network to the next. */
  switchTime: 3,
  /** What the phone is on meanwhile. */
  between: 'No_Network' as NetworkType,
  /** Where the phone goes when a new device's access point closes. */
  afterSetup: 'Home' as NetworkType,
  /** Seconds until it notices. */
  lingers: 0,
  /** The access-point name of the bridge that the shell was told of. Until then it knows the home's own. */
  knownBridge: undefined as string | undefined,
  /** What goes wrong with calls, by "Service action", as in "NativeUtilPlugin 7017". */
  faults: {} as Record<string, Fault>,
});

export type PhoneSettings = ReturnType<typeof phoneSettings>;
