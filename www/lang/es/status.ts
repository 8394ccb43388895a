/*
 * Gathers the Spanish texts that report what the app is doing: labels for screen readers, signal
 * warnings, connection progress, the stages of checking and saving rules, and firmware updates.
 * The table holds no state and no order; the code that runs each stage picks the matching key. One
 * demo label is read from the English object at load and the rest are literals.
 */
import { status as english } from '../en/status.ts';

/**
 * Accessibility labels are free of tags and entities because a screen reader would read them
 * aloud, whereas AppStatusWorking contains an entity and needs HTML. The five instruction labels
 * spell out their position, as in 'Paso 2 de 5', so adding a step means editing each of them. With
 * 3 in its slot, FWUPGRADE_IN_QUE reads 'empezar descarga en 3 minutos'. RULES_RETURNED ends in a
 * colon since the names of the rules come after it. RULE_NOT_DELIVERED tells the user that rules
 * are sent again when the rules are next opened, so it holds only while the sending code does
 * that.
 */
export const status = {
  AppUpdateTuneup: '¡La Dalu App se ha puesto a punto!',
  AppUpdateDescription:
    'Las reglas actuales siguen funcionando, pero para verlas o editarlas debe actualizar la Dalu App.',

  RefreshButtonAccessibilityLabel: 'Actualizar',
  EditButtonAccessibilityLabel: 'Editar',
  LookinfForDeviceAccessibilityLabel: 'Buscando dispositivos',
  DeviceIDAccessibilityLabel: 'ID de Dalu',
  DeviceNameAccessibilityLabel: 'Nombre del dispositivo',
  SwitchOnAccessibilityLabel: 'ENCENDIDO',
  SwitchOffAccessibilityLabel: 'APAGADO',
  MyStuffAccessibilityLabel: 'Mis reglas',
  SaveRuleAccessibilityLabel: 'Guardar regla',
  AddRuleAccessibilityLabel: 'Añadir regla',
  AfterMotionStopsAccessibilityLabel: 'Al cesar el movimiento',
  SelectedAccessibilityLabel: 'Seleccionado',
  LookinfForRulesAccessibilityLabel: 'Buscando reglas',
  DisableAccessibilityLabel: 'Desactivado',
  CheckAccessibilityLabel: 'Marcado',
  UncheckAccessibilityLabel: 'Sin marcar',
  Instruction1AccessibilityLabel: 'Paso 1 de 5, enchufe el dispositivo',
  Instruction2AccessibilityLabel: 'Paso 2 de 5, abra los ajustes del teléfono',
  Instruction3AccessibilityLabel: 'Paso 3 de 5, seleccione los ajustes de Wi-Fi',
  Instruction4AccessibilityLabel: 'Paso 4 de 5, seleccione la red Dalu',
  Instruction5AccessibilityLabel: 'Paso 5 de 5, abra la Dalu App',
  NextPageAccessibilityLabel: 'Página siguiente',
  PreviousPageAccessibilityLabel: 'Página anterior',
  DemoButtonAccessibilityLabel: 'Demo',
  ExitButtonAccessibilityLabel: 'Salir',
  LightSwitchDemoButtonAccessibilityLabel: english.LightSwitchDemoButtonAccessibilityLabel,

  TurnOnOffSubTitle: 'ENCENDER/APAGAR',
  NotifyMeOfSubTitle: 'RECIBIR NOTIFICACIONES',
  Automate: 'Automatizar',

  WeakSignalAlertTitle: 'Señal débil',
  WeakSignalAlertMessage:
    '%@ recibe una señal Wi-Fi débil. Funcionará mejor más cerca del router o con menos obstáculos entre ambos.',

  AppStatusDiscoveringNetworks: 'buscando redes cercanas',
  AppStatusConnectingHomeNetwork: 'Intentando conectarse',
  AppStatusEnablingRemoteAccees: 'Configurando el acceso remoto',
  AppStatusWaiting: 'por favor espere',
  AppStatusWorking: 'a&uacute;n en proceso',

  PullDown_Refresh: 'Deslice hacia abajo para actualizar',
  Release_Refresh: 'Suelte para actualizar',

  RULE_STATUS_CHECKING_CONFLICTS: 'Buscando conflictos...',
  RULE_STATUS_CHECKING_DUPLICATES: 'Buscando reglas duplicadas...',
  RULE_STATUS_REFRESHING_DB: 'Actualizando las reglas...',
  RULE_STATUS_LOOKING_FOR_RULES: 'Buscando reglas...',
  RULE_STATUS_SENDING_DB: 'Guardando las reglas',
  RULE_STATUS_UPDATING_SCHED_DICTIONARY: 'Guardando las reglas...',
  RULE_STATUS_CHECKING_DEVICE_STATUS: 'Comprobando los dispositivos...',
  RULE_STATUS_AUTO_ENABLING_RULES: 'Activando las reglas...',
  RULE_STATUS_DELETING_RULE: 'Eliminando la regla...',

  Devices_UpgradingFirmware: 'instalando nuevo firmware...',
  FWUPGRADE_IN_QUE: 'empezar descarga en %@ minutos',
  FWUPGRADE_FAIL: 'error de actualización',
  FWUPGRADE_SUCCESS: 'actualización completada',
  FWUPGRADE_Downloading: 'instalando nuevo firmware...',
  RULES_NO_ROOM: 'Reglas no guardadas. En este teléfono no queda espacio para la aplicación.',
  RULE_DELETED_ELSEWHERE: 'Esta regla se ha cambiado o eliminado en otro teléfono.',
  RULES_RETURNED:
    'Puede que estas reglas también se hayan cambiado o eliminado en otro teléfono. Están en la lista, desactivadas:',
  RULE_NOT_DELIVERED:
    'Las reglas de este teléfono no han llegado a todos los dispositivos. Se enviarán de nuevo la próxima vez que abra las reglas.',
};
