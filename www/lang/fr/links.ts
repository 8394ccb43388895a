/*
 * Builds the French web addresses, the support mailbox and the path of the bundled Wi-Fi help
 * page. Hosts and mailboxes come from the settings module, so this file adds just the language and
 * the topic. The values are computed once, when the module loads.
 */
import { assetAddress } from '../../js/common/constants/setup.ts';
import { helpPage, mailboxes, sites } from '../settings.ts';

/**
 * Fixes the language to fr-fr so that the entries below name nothing but a topic; help('warranty')
 * becomes helpPage('fr-fr', 'warranty'). It has to be defined before links, which calls it while
 * being built; a const cannot be used before its line has run.
 */
const help = (topic: string): string => helpPage('fr-fr', topic);

/**
 * Dalu_Url does not go through help and spells out fr-fr in its own path, so a change of language
 * code has to be made in both places. More_Faq selects its language by the _fr ending of the file
 * name instead.
 */
export const links = {
  Dalu_Url: `${sites.maker}/embed/fr-fr/dalu/home`,
  Help_Url: help('support'),
  Help_Rules_Behavior_Url: help('rule_behavior'),
  Help_Rules_Creation_Url: help('rule_creation'),
  Help_Dalu_Discovered_Url: help('load_dalu'),
  Help_Rules_Alert_Url: help('rule_alert'),
  Warranty_Info_Link: help('warranty'),
  Regulatory_Info_Link: help('regulatory'),
  GPL_Info_Link: help('gpl'),
  IFTTT_Info_Url: help('ifttt'),
  Cloud_Support_Url: help('cloud_support'),
  Help_Dalu_SetUp_Url: help('setup'),
  SetupLightSwitchDemoVideoUrl: help('lightswitchvideo'),
  MorvexFeedBackEmailId: mailboxes.supportFR,
  More_Faq: assetAddress('more/faq/HelpWifiSetup_fr.html'),
};
