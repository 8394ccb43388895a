/*
 * Holds the Spanish wording for the device list, the device edit screen and the reset options as
 * one flat object of strings. Each value is either a literal or is read from the English object
 * while this module loads, so an edit to one of those English entries reaches the Spanish text as
 * well. Nothing here formats anything: a slot such as %@ stays in the string until the code that
 * displays it fills it in.
 */
import { deviceList as english } from '../en/device_list.ts';

/**
 * The reset button label is derived at load time. A replace with a string pattern changes just the
 * first ampersand, so 'A & B' becomes 'A and B' while 'A & B & C' keeps its second one, and
 * loading throws if the English entry is undefined. The labels come in variants because the
 * wording depends on the state: today's total reads 'Hoy:' while on, but 'Encendido hoy:' when off
 * or in standby.
 */
export const deviceList = {
  Devices_Sensor_MotionSensed: 'Movimiento detectado',
  Devices_Sensor_NoMotionSensed: 'No se detecta movimiento',
  Devices_Sensor_MotionWasSensed: 'Se detectó movimiento',
  Devices_LookingForDevices: 'Buscando dispositivos...',
  Devices_Remote_NotDetected: 'No detectado',
  Devices_Remote_MotionSensed: 'Moviemiento detectado:',
  Devices_Remote_MotionSensedYesterday: 'Moviemiento detectado: %@ ayer',

  Devices_Orlant_Label_Time_For_On: 'Lleva encendido:',
  Devices_Orlant_Label_Time_For_OffStandby: 'Estuvo encendido:',
  Devices_Orlant_Label_Since_For_On: 'Desde:',
  Devices_Orlant_Label_Since_For_Off: 'Apagado desde:',
  Devices_Orlant_Label_Since_For_Standby: 'En espera desde:',
  Devices_Orlant_Label_Total_Today_For_On: 'Hoy:',
  Devices_Orlant_Label_Total_Today_For_OffStandby: 'Encendido hoy:',
  Devices_Orlant_Label_Avg_Today_For_On: 'Media diaria:',
  Devices_Orlant_Label_Avg_Today_For_OffStandby: 'Encendido medio al día:',
  Devices_Orlant_Label_Estimated_Monthly: english.Devices_Orlant_Label_Estimated_Monthly,
  Devices_Orlant_Label_Today: 'Hoy:',
  Devices_Orlant_Label_Avg: 'Media:',
  Devices_Orlant_Label_Now: 'Ahora:',

  EditDevice_Title: 'Editar dispositivo',
  EditDevice_DeviceID: 'ID de Dalu:',
  RuleCannotSave_Title: 'No se puede guardar la regla.',
  RuleCannotSave_Content:
    'Esta regla no coincide con los ajustes del sensor de su Vantor. Compruébelos en «Editar dispositivo» e inténtelo de nuevo.',

  ResetDevice_Title: 'Opciones de restablecimiento',
  ResetDevice_ClearUsageBtn: english.ResetDevice_ClearUsageBtn,
  ResetDevice_ClearBtn: english.ResetDevice_ClearBtn,
  ResetDevice_ClearWifiBtn: 'Restablecer los ajustes de Wi-Fi',
  ResetDevice_ResetBtn: english.ResetDevice_ResetBtn.replace('&', 'and'),
  ResetDevice_ConfirmReset_AlertMessage: english.ResetDevice_ConfirmReset_AlertMessage,
  ResetDevice_ConfirmClear_AlertMessage: english.ResetDevice_ConfirmClear_AlertMessage,
  ResetDevice_NameIconRules_AlertMessage: english.ResetDevice_NameIconRules_AlertMessage,
  ResetDevice_Wi_Fi_AlertMessage: english.ResetDevice_Wi_Fi_AlertMessage,
  ResetDevice_Clear_DeletesInfo: 'Borra el nombre, el icono y las reglas del dispositivo.',
  ResetDevice_Clear_StaysOnNetwork: 'El dispositivo permanece en su red.',
  ResetDevice_Reset_FactoryDefault: 'Restablece todos los ajustes de fábrica.',
};
