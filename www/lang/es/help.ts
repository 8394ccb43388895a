/*
 * Collects the Spanish texts for support e-mails, network errors and the guidance given when no
 * device or connection is found. Literals stand beside values read from the English object at
 * load. Several strings contain tags or character entities, so they have to be inserted as HTML;
 * shown as plain text, the markup itself would be visible.
 */
import { help as english } from '../en/help.ts';

/**
 * In valueMinutes the number sits in a span with the id time_interval, which lets a script replace
 * the 5 and leave the translated word alone; renaming the id breaks that link, and using the
 * string twice on one page would duplicate the id. The activation message for IFTTT sends the user
 * to «Más», which has to stay equal to the More label in the devices table. The tellus_email
 * entries go into a message rather than a page, so they carry no markup.
 */
export const help = {
  moreLocationOptional: "Ubicación <span class='font_12 link_gray'>(Opcional)</span>",
  moreEmailOptional: "Correo electrónico <span class='font_12 link_gray'>(Opcional)</span>",
  sensorIsNotPresent: 'No se encontró el sensor',
  pleaseTypeValidDeviceName: english.pleaseTypeValidDeviceName,
  select_photo: 'Seleccionar foto',
  valueMinutes: "<span id='time_interval'>5</span> minutos",

  iftttActivationRequiredMessage:
    'Para activar IFTTT se necesita el acceso remoto. Puede activarlo en «Más».',

  tellus_email_subject: 'Ayuda de Dalu para Android',
  tellus_email_heading:
    '===== Esta información nos ayuda a resolver problemas. No la modifique ni la elimine. ===== ',
  tellus_email_android_version: 'Versión de Android',
  tellus_email_model_number: 'Número de modelo del teléfono Android',
  tellus_email_dalu_version: english.tellus_email_dalu_version,

  app_name: english.app_name,
  hiddenNetwork: 'Red oculta',
  help: 'Ayuda',
  Clear: english.Clear,
  loadingMessage: 'Cargando...',
  Processing: 'Procesando…',

  networkError: 'Error de red',
  connectionFailureContent: english.connectionFailureContent,
  networkLost: english.networkLost,
  connectionLostContent: english.connectionLostContent,
  setupFailedContent: english.setupFailedContent,
  CouldNotFindOut: 'No se ha podido averiguar. Inténtelo de nuevo.',
  networkDisconnectUnExcepectedMessage: english.networkDisconnectUnExcepectedMessage,
  networkSecuredWith: 'Protegida con',

  SetupInstructions_close: english.SetupInstructions_close,
  SetupInstructions_previous: english.SetupInstructions_previous,
  SetupInstructions_next: english.SetupInstructions_next,
  SetupInstructions_play: english.SetupInstructions_play,
  demoSwitchorMotion: english.demoSwitchorMotion,
  demoRodododo: 'Rodododo &reg; Slow Cooker',
  demoLightSwitch: english.demoLightSwitch,
  WatchTheSetupVideo: english.WatchTheSetupVideo,

  PleaseConnect_DaluDevice_Setup: english.PleaseConnect_DaluDevice_Setup,
  getStartedCompleteSetupMessage: english.getStartedCompleteSetupMessage,
  OpenWiFiSettings: english.OpenWiFiSettings,
  NoDaluDevicesFound: english.NoDaluDevicesFound,
  noDaluDeviceSetupMessage: english.noDaluDeviceSetupMessage,

  currentlyNotConnected_network: 'You&#8217;re currently not connected to a network.',
  notConnect_connectManually: english.notConnect_connectManually,
  stillHavingTroubleMessage: english.stillHavingTroubleMessage,
  ConnectToWiFi: english.ConnectToWiFi,
  AreYouConnected: '¿Tiene conexión?',
  Wifi3G4G: english.Wifi3G4G,

  OpenAndroidSetting: 'Abra los Ajustes de Android',
  TapWifi: 'Toque Wi-Fi',
  SelectHomeNetwork: 'Seleccione la red de su casa',
  RelaunchApp: 'Vuelva a abrir la Dalu App',
};
