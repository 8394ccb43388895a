/*
 * Combines site roots, a mailbox and ready-made addresses from the settings into one table of
 * strings, built when the module loads. Paths are added with their own leading slash, so a site
 * root must not end in one. One entry is a mailbox, not a page.
 */
import { activationPage, helpPage, mailboxes, privacyPolicy, sites } from '../settings.ts';

/**
 * Fixes the language so that entries name only a topic: help('gpl') becomes helpPage('en-us',
 * 'gpl'). Dalu_Url spells out the same language code itself, so a copy for another language has to
 * change both places.
 */
const help = (topic: string): string => helpPage('en-us', topic);

/** Addresses. Each language leads to its own pages. */
export const links = {
  Dalu_Url: `${sites.maker}/embed/en-us/dalu/home`,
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
  SetupDaluDemoVideoUrl: `${sites.videos}/embed/dalu-setup`,
  LedSetupDaluDemoVideoUrl: help('LEDbulbvideo'),
  LightSetupDaluDemoVideoUrl: help('lightswitchvideo'),
  SetupLightSwitchDemoVideoUrl: help('lightswitchvideo'),
  MorvexFeedBackEmailId: mailboxes.support,
  Morvex_Privacy_Policy_Link: privacyPolicy,
  Rodod_Odo_info_link: `${sites.rododOdo}/privacy-policy`,
  ZuRodaze_info_Link: `${sites.rodaze}/privacy-policy`,
  Videro_info_Link: `${sites.videro}/privacy-policy`,
  Doruvovu_Telvarn_info_Link: `${sites.doruvovu}/privacy-policy`,
  Quindel_info_Link: `${sites.quindel}/privacy-policy`,
  Community_Link: `${sites.community}/`,
  HybridDaluAppUrl: help('support'),
  ifttt_URL: activationPage,
  staging_ifttt_URL: activationPage,
  MoreInfoLinkIftt: help('ifttt'),
};
