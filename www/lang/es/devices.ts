/*
 * Supplies the Spanish texts for naming a device and picking its icon, for the e-mail and Wi-Fi
 * settings, and for the alerts that follow when a name, an icon or a rule can't be saved. Default
 * device names and several labels are copied from the English object once, at load, so they change
 * only when the English table does.
 */
import { devices as english } from '../en/devices.ts';

/**
 * InvalidName_AlertMessage spells out a limit of 30 characters and the permitted kinds of
 * character, but nothing here enforces it, so the sentence must change together with the check.
 * Separate failure messages for name and icon, name alone and icon alone tell the user which part
 * was not stored. InvalidCharsInPassword writes its angle brackets as entities: inserted raw as
 * HTML, the word between them would be taken for a tag and disappear.
 */
export const devices = {
  Name: 'Nombre',
  NameLabel: english.NameLabel,
  DeviceIcon: 'ICONO DEL DISPOSITIVO',
  Icon: english.Icon,
  OrlantData: english.OrlantData,
  OrlantDataSubtitle: english.OrlantDataSubtitle,
  Threshold: 'Umbral',
  Email: 'Correo electrónico',
  RememberWiFiSettings: 'Recordar los ajustes de Wi-Fi',
  ResetOptions: 'Opciones de restablecimiento',
  PowerThreshold: 'Umbral de encendido/en espera',
  DataExport: 'Exportación de datos',
  Send: english.Send,
  Recipient: english.Recipient,
  Scheduling: english.Scheduling,
  AlertOK: english.AlertOK,
  AdvanceOptions: 'Opciones avanzadas',
  AppStatusLookingForHomeNetwork: 'Buscando la red guardada',

  EmailInfo1: 'Recibir actualizaciones relevantes de',
  EmailInfo2: 'y otra información relacionada.',

  DefaultName_DaluSwitch: english.DefaultName_DaluSwitch,
  DefaultName_DaluMotion: english.DefaultName_DaluMotion,
  DefaultName_DaluLightSwitch: english.DefaultName_DaluLightSwitch,
  DefaultName_DaluOrlant: english.DefaultName_DaluOrlant,

  DaluDeviceTuneUp: '¡Sus dispositivos Dalu necesitan una puesta a punto!',
  RuleOverlayMessage:
    'Las reglas actuales siguen funcionando, pero para verlas o editarlas debe actualizar el firmware de sus dispositivos Dalu.',

  More: 'Más',
  Devices: 'Dispositivos',
  Menu: 'Menú',
  Edit: 'Editar',
  Reset: 'Restablecer',
  Save: 'Guardar',
  TryAgain: 'Reintentar',
  Later: 'Más tarde',

  InvalidName_AlertMessage:
    'Introduzca un nombre de 30 caracteres como máximo que solo contenga letras, números, espacios, guiones, puntos o guiones bajos.',
  EmptyName_AlertMessage: 'Introduzca un nombre.',
  FailedToSetNameAndIcon_AlertMessage: 'No se pudieron cambiar el nombre ni el icono. Inténtelo de nuevo.',
  FailedToSetName_AlertMessage: 'No se pudo cambiar el nombre. Inténtelo de nuevo.',
  FailedToSetIcon_AlertMessage: 'No se pudo cambiar el icono. Inténtelo de nuevo.',
  InvalidCharsInPassword:
    'Lo sentimos, por ahora Dalu no admite contraseñas que contengan alguno de estos caracteres: , &lt;espacio&gt; `',
  RuleCantBeSaved:
    'No se puede guardar esta regla en este momento. Compruebe el estado de todos sus dispositivos Dalu.',
  DeviceCustomIcons:
    'Lo sentimos, todavía no se admiten iconos personalizados. Busque actualizaciones en Play Store.',
};
