/*
 * Describes the surroundings of the app as tables of controls, and draws them as the Phone and
 * Trouble tabs. Each key is the name of a field in the snapshot and also the name sent back when
 * the control is worked, so one entry is all that a setting needs here. The function rows joins a
 * table with the snapshot, and some settings restart the app after the change.
 */
import { html } from 'lit';
import type { Control, Position } from '../../control.ts';
import type { Snapshot, Surroundings } from '../../home.ts';
import { restartApp } from '../app.ts';
import { button, card, control } from '../controls.ts';
import { pull } from '../remote.ts';

/**
 * Keys must be fields of Surroundings, so a misspelt name doesn't compile. A table may hold any
 * part of them, which lets the settings be spread over several cards.
 */
type Settings = Partial<Record<keyof Surroundings, Control & { restartsApp?: true }>>;

/**
 * The option keys are the values that the home stores. The New devices tab compares the network
 * with DALU to tell whether the phone has joined a device.
 */
const network: Settings = {
  network: {
    label: 'The phone is on',
    options: {
      Home: 'the home Wi-Fi',
      Remote_WiFi: 'another Wi-Fi',
      Remote_Mobile: 'mobile data',
      No_Network: 'no network',
      DALU: "a new device's Wi-Fi",
      TAVREL: "a new camera's Wi-Fi",
    },
  },
  loss: {
    label: 'No network means',
    options: { none: 'none is near', airplaneMode: 'airplane mode', notConnected: 'radios are off' },
  },
  remoteEnabled: { label: 'Remote access is enabled' },
  networkChanged: { label: 'Devices were set up on another Wi-Fi' },
};

/**
 * Language is the one setting here that restarts the app; the others are sent without a restart.
 */
const owner: Settings = {
  locale: {
    label: 'Language',
    restartsApp: true,
    options: {
      en_US: 'English',
      de_DE: 'German',
      es_ES: 'Spanish',
      fr_FR: 'French',
      it_IT: 'Italian',
      ja_JP: 'Japanese',
      ko_KR: 'Korean',
      ru_RU: 'Russian',
      zh_CN: 'Chinese',
      xx_XX: 'one the app lacks',
    },
  },
  clock24: { label: 'Reads the time in 24 hours' },
  hasPosition: { label: 'Lets the phone tell where it is' },
  hasCameraApp: { label: 'Has the camera app' },
  getStarted: { label: 'Has never set up a device' },
};

const partners: Settings = {
  thermostatAccount: {
    label: 'The thermostat account is',
    options: { linked: 'linked to this home', unlinked: 'not linked', elsewhere: 'linked to another home' },
  },
  automationLinked: { label: 'The web-automation service is linked' },
};

/**
 * Several of these steer what device_news.ts tells the app. With bursts on, 25 devices are found
 * as 1 at the first list, then 10, 10 and 4, at steps of 0.05 s. With partialRecords on, an update
 * carries only the attributes and capabilities that changed or were asked for, beside the whole
 * information and properties. The time that learnsAfter sets passes before a new name or group is
 * told. Units differ between the ranges: 60,000 ms and 60 s are both one minute.
 */
const shell: Settings = {
  latency: { label: 'Answers after', range: { min: 0, max: 60_000, unit: 'ms' } },
  learnsAfter: { label: 'Tells of new names and groups after', range: { min: 0, max: 60, unit: 's' } },
  countsDevices: { label: 'Counts the devices that it finds at the start' },
  bursts: { label: 'Finds devices in bursts' },
  partialRecords: { label: 'Reports only what has changed' },
  recordAlone: { label: 'Confirms a change by its report alone' },
  noticeAlone: { label: 'Confirms a change without a report' },
  accountCallbacks: { label: 'Calls back about the thermostat account' },
  namesBridges: { label: "Names bulbs' bridges in the lists for rules" },
  listsAsText: { label: 'Sends lists as JSON text' },
  renewsSkeleton: { label: 'Begins each time with an empty rules file' },
  versionsNoted: {
    label: "Notes the rules file's version",
    options: { all: 'always', cloud: 'when it comes through the cloud', told: 'when the app tells it' },
  },
  tellsNoVersion: { label: 'Tells 0 before it has noted one' },
  rowsAsText: { label: 'Sends SQL rows as JSON text, without nulls' },
  weeksAsText: { label: "Sends devices' weeks as JSON text" },
  retellsNetwork: {
    label: 'Tells each page again of the network',
    options: { '': 'never', alike: 'as before', 'in other words': 'in other words' },
  },
  readForm: {
    label: 'Reads of a device',
    options: { values: 'its values', attributeList: 'a list of attributes', record: 'its record' },
  },
  stateAsProperty: { label: 'Tells states among the properties' },
  typedValues: { label: 'Tells numbers and flags as such' },
  rulesPush: {
    label: 'At home the rules file is',
    options: { taken: 'taken', refused: 'refused', 'out of step': 'out of step' },
  },
};

/**
 * Some entries work together. The option of cloudTrouble says how the cloud answers, and
 * cloudTroubleWith narrows that to one kind of request. For setup, afterSetup names the network
 * that the phone ends on, between the one it passes through, and lingers the seconds before it
 * gets there. JavaScript lists whole-number keys first, so walking the options of cloudTrouble
 * meets 500 and 503 before the rest.
 */
const cloud: Settings = {
  cloudAvailable: { label: 'The cloud service is up' },
  cloudTrouble: {
    label: 'It answers',
    options: { '': 'well', 500: 'error 500', 503: 'error 503', silent: 'never' },
  },
  cloudTroubleWith: {
    label: 'So it does with',
    options: {
      '': 'everything',
      list: 'device lists, PINs and transfers',
      remote: 'remote access',
      'sign-in': "partners' pages",
      unlink: 'unlinking',
      upload: 'rules to store',
      download: 'rules to fetch',
      getDbVersion: 'version queries',
      setDbVersion: 'new versions',
      ruleDbData: 'rules for devices',
      updateweeklycalendar: "switches' weeks",
      CalendarList: "bulbs' weeks",
      SimulatedRuleData: 'Away mode',
      editPNRuleMessage: 'notification texts',
    },
  },
  listsUnreached: { label: 'Its answers list devices that it can’t reach' },
  listsTakers: { label: 'It lists who took the rules' },
  emptyGroups: { label: 'Lists bulbs without a group with an empty one' },
  remoteStatus: { label: 'New devices register', options: { S: 'well', E: 'in vain' } },
  registration: {
    label: 'The cloud says of them',
    options: {
      registered: 'their home',
      homeless: 'no home yet',
      two: 'two records',
      mixed: 'two, one homeless',
      none: 'nothing',
      400: 'error 400',
      403: 'error 403',
      503: 'error 503',
      silent: 'never a word',
    },
  },
  afterSetup: {
    label: 'Then the phone joins',
    options: { Home: 'the home Wi-Fi', Remote_WiFi: 'another Wi-Fi', Remote_Mobile: 'mobile data' },
  },
  between: {
    label: 'On the way it is on',
    options: { No_Network: 'no network', Remote_Mobile: 'mobile data' },
  },
  lingers: { label: 'But only after', range: { min: 0, max: 30, unit: 's' } },
};

/**
 * Each control gets a copy of its setting with the position from the snapshot added, so the shared
 * tables stay as written. A field that the snapshot lacks counts as the empty option.
 */
const rows = (settings: Settings, home: Snapshot) =>
  Object.entries(settings).map(([name, setting]) =>
    control(
      { ...setting, position: (home[name as keyof Surroundings] ?? '') as Position },
      async position => {
        // The name is computed, so choosing German sends { locale: 'de_DE' } and leaves the other
        // settings out. The wait matters for the restart below: the app must not load before the
        // request has ended, or it could still start in the former language.
        await pull('PATCH', '', { [name]: position });
        if (setting.restartsApp) restartApp();
      },
    ),
  );

export const phone = (home: Snapshot) =>
  html`<div class="columns">${card('Network', rows(network, home))}${card('Its owner', rows(owner, home))}${card('Partners', rows(partners, home))}</div>`;

/**
 * The button under the shell's settings isn't a setting: it has no position, and sends a request
 * of its own.
 */
export const trouble = (home: Snapshot) => html`<div class="columns">
  ${card("The phone's shell", [
    rows(shell, home),
    html`<p class="row">${button('Report all devices anew', () => pull('POST', '/relist'))}</p>`,
  ])}
  ${card('Cloud and setup', rows(cloud, home))}
</div>`;
