/** How each kind of device is set up. */
import { items } from '../../lang/lang.ts';
import { filePath } from '../common/pages.ts';

/** The same for all, once the device has power. */
export const wifiSteps = [
  { icon: 'phone', text: items.SetupInstructions_2_OpenSettings },
  { icon: 'wifi', text: items.SetupInstructions_3_TapWiFi },
  { icon: 'check', text: items.SetupInstructions_4_SelectDaluNetwork },
  { icon: 'devices', text: items.SetupInstructions_5_OpenDaluApp },
];

/**
 * Holds only what is particular to one kind: `steps` covers what comes before `wifiSteps`, so no
 * kind repeats the Wi-Fi part. A kind without `demos` has no page to show, as with `module` or
 * `coffee`. A demo's path may carry a query: `bulb` adds `?led`, and the video page compares the
 * whole query with exactly that, so any other spelling would bring up the general video.
 */
export interface Instructions {
  name: string;
  title: string;
  /**
   * Texts of the string tables, in the order in which they are to be followed. Their number
   * varies, from one for `plug` to three for `bulb` and `heater`. An entry is one step, not one
   * text: `light-switch` joins two texts into a single entry.
   */
  steps: string[];
  /** Pages that show it, with their labels. */
  demos?: [label: string, path: string][];
}

/** By the name of their icon. */
export const kinds: Record<string, Instructions> = {
  plug: {
    name: items.demoPageSwitchorMotion,
    title: items.switch_motion_setup_heading,
    steps: [items.SetupInstructions_1_PlugMeIn],
    demos: [
      [items.SetupInstructions_Demo, filePath.SENSOR_SWITCH_DEMO],
      [items.WatchTheSetupVideo, filePath.VIDEO_DEMO],
    ],
  },
  'light-switch': {
    name: items.demoPageLightSwitch,
    title: items.light_switch_setup_heading,
    steps: [`${items.SetupInstructions_1_installLS} ${items.SetupInstructions_1_seeBox}`],
    demos: [
      [items.SetupInstructions_Demo, filePath.LIGHT_SWITCH_DEMO],
      [items.SetupInstructions_1_ViewVideo, filePath.LIGHT_SWITCH_VIDEO],
    ],
  },
  bulb: {
    name: items.demoLedSwitch,
    title: items.led_setup_heading,
    steps: [items.led_setup_step1, items.led_setup_step2, items.led_setup_step3],
    demos: [[items.WatchTheSetupVideo, `${filePath.VIDEO_DEMO}?led`]],
  },
  module: {
    name: items.demoPageVantor,
    title: items.vantor_setup_heading,
    steps: [items.Vantor_SetupInstructions_1_PlugMeIn],
  },
  coffee: {
    name: items.demoCoffeeMaker,
    title: items.coffee_maker_setup_heading,
    steps: [items.SetupInstructions_1_Coffee],
  },
  cooker: {
    name: items.demoPageRodododo,
    title: items.slow_cooker_setup_heading,
    steps: [items.RododOdo_SetupInstructions_1_PlugMeIn],
  },
  heater: {
    name: items.demoHeater,
    title: items.heater_setup_heading,
    steps: [
      items.SetupInstructions_1_Heater,
      items.SetupInstructions_2_Heater,
      items.SetupInstructions_3_Heater,
    ],
  },
  humidifier: {
    name: items.demoHumidifier,
    title: items.humidifier_setup_heading,
    steps: [items.SetupInstructions_1_Humidifier],
  },
  purifier: {
    name: items.demoAirPurifier,
    title: items.air_purifier_setup_heading,
    steps: [items.SetupInstructions_1_AirPurifier],
  },
};
