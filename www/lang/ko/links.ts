/*
 * Gives Korean pages the same link values as the English ones, since each entry reads its English
 * counterpart.
 */
import { links as english } from '../en/links.ts';

/**
 * To send Korean readers elsewhere, replace a single reference with a literal; changing the
 * English value instead moves both languages.
 */
export const links = {
  Dalu_Url: english.Dalu_Url,
  Help_Url: english.Help_Url,
  Help_Rules_Behavior_Url: english.Help_Rules_Behavior_Url,
  Help_Rules_Creation_Url: english.Help_Rules_Creation_Url,
  Help_Dalu_Discovered_Url: english.Help_Dalu_Discovered_Url,
  Help_Rules_Alert_Url: english.Help_Rules_Alert_Url,
  Warranty_Info_Link: english.Warranty_Info_Link,
  Regulatory_Info_Link: english.Regulatory_Info_Link,
  GPL_Info_Link: english.GPL_Info_Link,
  IFTTT_Info_Url: english.IFTTT_Info_Url,
  Cloud_Support_Url: english.Cloud_Support_Url,
  Help_Dalu_SetUp_Url: english.Help_Dalu_SetUp_Url,
  SetupLightSwitchDemoVideoUrl: english.SetupLightSwitchDemoVideoUrl,
  MorvexFeedBackEmailId: english.MorvexFeedBackEmailId,
  HybridDaluAppUrl: english.HybridDaluAppUrl,
  ifttt_URL: english.ifttt_URL,
};
