/*
 * Holds the French texts for the device list, the energy readings of a device, and the screens for
 * editing and resetting it. Most values are literals, while five of the reset texts are read from
 * the English table when this module loads, so an edit there shows up here as well. That read
 * happens at once, so the English module must have finished loading first; making it depend on
 * this file would create a cycle that breaks this order.
 */
import { texts as english } from '../en.ts';

/**
 * A %@ marks the place of a value put in later and must survive any rewording: with 14:05,
 * Devices_Remote_MotionSensedYesterday reads Mouvement détecté : 14:05 hier. The energy labels
 * vary by the state at the end of the key. The time row, for example, says Allumé depuis while the
 * device is on, but Dernière durée de marche when it is off or in standby, because the figure then
 * describes a finished run. RuleCannotSave_Content quotes the title in EditDevice_Title, so rename
 * both together. ResetDevice_ClearBtn and ResetDevice_Clear_DeletesInfo name the same three
 * things, name, icon and rules, and should keep doing so.
 */
export const deviceList = {
  Devices_Sensor_MotionSensed: 'Mouvement détecté',
  Devices_Sensor_NoMotionSensed: 'Aucun mouvement détecté',
  Devices_Sensor_MotionWasSensed: 'Un mouvement a été détecté\u00A0:',
  Devices_LookingForDevices: "Recherche d'appareils...",
  Devices_Remote_NotDetected: 'Non détecté',
  Devices_Remote_MotionSensed: 'Mouvement détecté :',
  Devices_Remote_MotionSensedYesterday: 'Mouvement détecté : %@ hier',

  // Energy
  Devices_Orlant_Label_Time_For_On: 'Allumé depuis\u00A0:',
  Devices_Orlant_Label_Time_For_OffStandby: 'Dernière durée de marche\u00A0:',
  Devices_Orlant_Label_Since_For_On: 'Depuis\u00A0:',
  Devices_Orlant_Label_Since_For_Off: 'Éteint depuis\u00A0:',
  Devices_Orlant_Label_Since_For_Standby: 'En veille depuis\u00A0:',
  Devices_Orlant_Label_Total_Today_For_On: "Aujourd'hui\u00A0:",
  Devices_Orlant_Label_Total_Today_For_OffStandby: "Allumé aujourd'hui\u00A0:",
  Devices_Orlant_Label_Avg_Today_For_On: 'Moy. par jour\u00A0:',
  Devices_Orlant_Label_Avg_Today_For_OffStandby: 'Allumé en moy. par jour\u00A0:',
  Devices_Orlant_Label_Estimated_Monthly: 'Estimation mensuelle\u00A0:',
  Devices_Orlant_Label_Today: "Aujourd'hui\u00A0:",
  Devices_Orlant_Label_Avg: 'Moy.\u00A0:',
  Devices_Orlant_Label_Now: 'Actuellement\u00A0:',

  // Editing
  EditDevice_Title: "Modifier l'appareil",
  EditDevice_DeviceID: "Code d'appareil:",
  RuleCannotSave_Title: 'Impossible d’enregistrer la règle.',
  RuleCannotSave_Content:
    'Cette règle ne correspond pas aux paramètres du détecteur de votre Vantor. Vérifiez-les dans «\u00A0Modifier l’appareil\u00A0» et réessayez.',

  // Resetting
  ResetDevice_Title: ' Options de réinitialisation',
  ResetDevice_Label: 'Que voulez-vous réinitialiser\u00A0?',
  ResetDevice_ClearUsageBtn: english.ResetDevice_ClearUsageBtn,
  ResetDevice_ClearBtn: 'Réinitialiser nom, icône et règles',
  ResetDevice_ClearWifiBtn: 'Réinitialiser les paramètres Wi-Fi',
  ResetDevice_ResetBtn: 'Effacer contenu et paramètres',
  ResetDevice_ConfirmReset_AlertMessage: english.ResetDevice_ConfirmReset_AlertMessage,
  ResetDevice_ConfirmClear_AlertMessage: english.ResetDevice_ConfirmClear_AlertMessage,
  ResetDevice_NameIconRules_AlertMessage: english.ResetDevice_NameIconRules_AlertMessage,
  ResetDevice_Wi_Fi_AlertMessage: english.ResetDevice_Wi_Fi_AlertMessage,
  ResetDevice_Clear_DeletesInfo: "Efface le nom, l'icône et les règles de l'appareil.",
  ResetDevice_Clear_StaysOnNetwork: "L'appareil reste sur votre réseau.",
  ResetDevice_Reset_FactoryDefault: "Rétablit tous les paramètres d'usine.",
};
