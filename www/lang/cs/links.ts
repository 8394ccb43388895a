import { pick } from 'underscore';
import { links as english } from '../en/links.ts';
import { mailboxes } from '../settings.ts';

// biome-ignore format: a list to skim, not to read
const sameInEnglish = pick(english, [
  'Dalu_Url', 'Help_Url', 'Help_Rules_Behavior_Url', 'Help_Rules_Creation_Url', 'Help_Dalu_Discovered_Url',
  'Help_Rules_Alert_Url', 'Warranty_Info_Link', 'Regulatory_Info_Link', 'GPL_Info_Link', 'IFTTT_Info_Url',
  'Cloud_Support_Url', 'Help_Dalu_SetUp_Url', 'SetupLightSwitchDemoVideoUrl',
]);

export const links = {
  ...sameInEnglish,

  MorvexFeedBackEmailId: mailboxes.supportCZ,
};
