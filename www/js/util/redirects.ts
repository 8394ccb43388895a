/** What each page does when the phone's network comes or goes. */
import { filePath, type PagePath } from '../common/pages.ts';

export interface Reaction {
  /** The page carries the banner. */
  banner: boolean;
  /** The hub page to fall back to when the network is lost. */
  hub: PagePath | 'none';
  /** Neither the banner nor a restart: a flow runs here that must not be interrupted. */
  undisturbed: boolean;
  /** The hub has to know that it was opened for want of a network. */
  marksNoNetwork: boolean;
}

const rules = [
  'countdown_timer_rule',
  'create_rule',
  'notify_message',
  'notify_rule',
  'rule_details',
  'rule_name',
  'sensors_rule',
  'sensors_rule_when',
  'timer_rule',
  'timer_rule_when',
  'when',
  'when_countdown',
  'when_notify',
];
const more = [
  'remote_access',
  'more_settings',
  'more_location',
  'ifttt',
  'firmware_upgrade',
  'firmware_versions',
  'legal',
];
const device = [
  'edit_device',
  'reset_device',
  'power_threshold_settings',
  'auto_set_threshold',
  'edit_cost_per',
  'data_export',
];
const hubs = ['device_list', 'enabled_rules', 'more_menu'];

/** The names of pages whose flows aren't disturbed. */
export const daluPageNames = { DEMOSETUP: 'demo_setup', TELLUS: 'tell_us', LEDSETUP: 'led_setup' } as const;

/**
 * The reaction of a page, named by its place below the root folder, or null for pages in the root
 * folder itself, which take care of the network on their own.
 */
export function reactionOf(page: string, isBulbSetup = false): Reaction | null {
  const [folder, ...rest] = page.split('/');
  const name = rest.at(-1);
  if (!name) return null;
  const hubOf: Partial<Record<string, [pages: string[], hub: PagePath]>> = {
    rules: [rules, filePath.ENABLED_RULES],
    more: [more, filePath.MORE_MENU],
    led: [device, filePath.DEVICE_LIST],
    device: [device, filePath.DEVICE_LIST],
  };
  const [pages, hub] = hubOf[folder!] ?? [];
  const hasHub = pages?.includes(name) ?? false;
  return {
    banner: hubs.includes(name),
    hub: hasHub && hub ? hub : 'none',
    undisturbed:
      (folder === 'more' &&
        (name.includes(daluPageNames.DEMOSETUP) || name.includes(daluPageNames.TELLUS))) ||
      (folder === 'led' && (name === daluPageNames.LEDSETUP || isBulbSetup)),
    marksNoNetwork: hasHub && (folder === 'more' || folder === 'led'),
  };
}
