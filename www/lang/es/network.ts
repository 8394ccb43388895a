/**
 * Gathers the Spanish texts for a missing connection, remote access, service pauses and firmware
 * updates, all as literals with no English fallback. Strings with bold or line-break tags have to
 * be inserted as HTML, or the tags would appear on screen. Some sentences quote labels: «Olvidar y
 * desactivar» repeats ForgetDisableBtn_Label_string, and the bold Más repeats the More entry of
 * the devices table, so a renamed label must be changed in both places. The 10 minutes and the
 * blinking blue light in FirmwareUpdateData describe how devices behave, which nothing here
 * checks, so they need updating by hand if that behaviour changes.
 */
export const network = {
  NoNetwork_Title: 'Sin conexión de red',
  Setup_DiscoveryFailedMessage: 'No se pudo conectar con su dispositivo Dalu. Inténtelo de nuevo.',

  NoRemoteConnectionHeading: 'El acceso remoto está desactivado',
  NoRemoteConnectionParagraph1: 'Sus dispositivos Dalu funcionan, pero no puede controlarlos desde aquí.',
  NoRemoteConnectionParagraph2:
    'Para activarlo, conéctese a la red Wi-Fi de su casa y toque <b>Más</b> y luego <b>Acceso remoto</b>.',

  RemoteAccessQuickly_ForNotEnabledScreen_string:
    'El acceso remoto le permite controlar los dispositivos Dalu de su casa desde cualquier lugar de forma rápida, sencilla y segura. Solo necesita una conexión a Internet (móvil o Wi-Fi).',
  ForSecurityPurpose_ForNotEnabledScreen_string:
    'Por seguridad, solo puede<br>configurar el acceso remoto desde<br>la red Wi-Fi de su casa.',
  otherPhoneLabelString: 'Para usar el acceso remoto en otro teléfono, actívelo también en él.',
  EnableRemoteAccessBtn_Label_string: 'Activar el acceso remoto',
  ForgetDisableBtn_Label_string: 'Olvidar y desactivar',
  SelectingForgetDisable_Label_string:
    '«Olvidar y desactivar» desvincula este teléfono de los dispositivos Dalu de su casa. Puede volver a activar el acceso remoto cuando quiera.',
  MobileDeviceCanControl_Label_string:
    'Este teléfono solo puede controlar los dispositivos Dalu de una casa.',
  NetworkNotFound: 'No se encontró la red',
  DevicesConnected: 'Dispositivos conectados',
  RemoteAccessConnectedTo: 'Conectado a',

  CloudMaintenance_NotAvailable: 'Dalu se toma un breve descanso',
  CloudMaintenance_Content:
    'Sus reglas siguen funcionando y puede seguir controlando sus dispositivos Dalu desde la red Wi-Fi de su casa.',
  CloudMaintenance_Sorry: 'Disculpe las molestias. Inténtelo de nuevo dentro de un rato.',
  CloudMaintenance_MoreInfo: 'Más información',

  NewFirmwareAvailableContent:
    'Actualizar el firmware mantiene sus dispositivos Dalu en plena forma.<br><br>¿Desea actualizarlo?',
  FirmwareUpdateInProgress: 'Actualización de firmware en curso',
  FirmwareUpdateData:
    'Puede tardar hasta 10 minutos. Sus dispositivos Dalu se apagarán un momento y después parpadearán con una luz azul. Cuando la luz deje de parpadear, la actualización habrá terminado.<br><br>Los dispositivos se actualizan solos, así que puede cerrar esta aplicación.',
  UpdateFirmware: 'Actualizar el firmware',
};
