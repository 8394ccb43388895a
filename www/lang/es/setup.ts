/*
 * Holds the Spanish texts that lead a user through setting up a device: the numbered instructions,
 * the choice of network, the password prompt, and the success or failure messages. Two values are
 * built by a small helper and one from the company name in the settings; this happens once, while
 * the module loads, so the finished table contains plain strings.
 */
import { setup as english } from '../en/setup.ts';
import { company } from '../settings.ts';

/**
 * The noun goes straight after 'este', so it has to be masculine, singular and without an article.
 * Passing 'sensor' gives 'Póngale a este sensor un nombre fácil de recordar...'; a feminine noun
 * such as 'bombilla' would need 'esta' and can't use this helper.
 */
const memorable = (device: string): string =>
  `Póngale a este ${device} un nombre fácil de recordar para reconocerlo más adelante.`;

/**
 * NameKey takes company.name at load, so a later change of that name doesn't reach it.
 * SetupSuccessful_NowConnectedToPlugin begins with a blank because a name goes before it, and its
 * empty span with the id device_ssid is a place to write the ID into once the string is on the
 * page as HTML. Setup_Unsuccessful ends without a full stop so that the network name can follow.
 * Setup_HomeConnect_AlertMessage uses a %@ slot instead, and its 60 seconds should agree with the
 * timeout of the code that connects.
 */
export const setup = {
  Welcome_GetStartedBtn: 'Empezar',
  Welcome_LearnMoreBtn: 'Más información',
  Welcome_LabelText: 'Le damos la bienvenida a Dalu. Controle su casa desde cualquier lugar.',

  NameKey: `Complementos de ${company.name}`,
  TimerRule: 'Regla de temporizador',
  SetupInstructions_1_PlugMeIn: 'Enchúfeme',
  SetupInstructions_2_OpenSettings: 'Abra los Ajustes',
  SetupInstructions_3_TapWiFi: 'Toque Wi-Fi',
  SetupInstructions_4_SelectDaluNetwork: 'Seleccione la red Dalu',
  SetupInstructions_5_OpenDaluApp: 'Abra la Dalu App para terminar la configuración.',
  SetupInstructions_Demo: english.SetupInstructions_Demo,
  SetupInstructions_FAQ: english.SetupInstructions_FAQ,

  RododOdo_SetupInstructions_1_PlugMeIn: english.RododOdo_SetupInstructions_1_PlugMeIn,

  SetupInstructions_0_WhatDevice: '¿Qué dispositivo va a configurar hoy?',
  SetupInstructions_1_setupLS: 'Configure su Light Switch',
  SetupInstructions_1_installLS: 'Instale su Light Switch.',
  SetupInstructions_1_seeBox: '(Consulte las instrucciones incluidas en la caja).',
  SetupInstructions_1_ViewVideo: 'Ver el vídeo de instalación',

  TavrelSetupInstructions_1_PlugMeIn: 'Abra los Ajustes',
  TavrelSetupInstructions_3_SelectHomeNetwork: 'Seleccione la red de su casa',
  TavrelSetupInstructions_4_DownloadTavrelApp: 'Descargue la aplicación Tavrel',
  TavrelSetupInstructions_5_SelectTavrelNetwork: 'Seleccione la red Tavrel',
  TavrelSetupInstructions_6_OpenTavrel: 'Abra la aplicación Tavrel',
  Tavrel_Download: 'Descargar Tavrel',
  Tavrel_Getitnow: 'Descargar',
  Tavrel_Showmehow: 'Ver cómo se hace',
  Tavrel_Motion: 'Movimiento',
  Tavrel_MostMotions: 'Casi todos los movimientos',
  Tavrel_Movements: 'Movimientos',
  Tavrel_LargerMotions: 'Movimientos más amplios',
  Tavrel_Launch: 'Abrir Tavrel',
  Tavrel_Appstore: 'Disponible en Play Store.',
  Tavrel_Setup: 'Configure esta cámara con la aplicación Tavrel.',
  Tavrel_Download_Setup: 'Descargue la aplicación Tavrel para configurar esta cámara.',

  DaluLightSwitchSetup: 'Configurar Dalu Light Switch',
  DaluSwitchSetUp: 'Configurar Dalu Switch',
  DaluSensorSetup: 'Configurar el sensor Dalu',
  DaluMotionSetup: 'Configurar Dalu Motion',
  DaluOrlantSetup: english.DaluOrlantSetup,

  SelectHomenetwork: 'Seleccione la red de su casa',
  SearchingForNetwork: 'Buscando redes...',
  SetupPlugin_SecurityWarning: 'Advertencia de seguridad',
  SetupPlugin_UnsecureNetwork:
    'Esta red no es segura. Cree una contraseña Wi-Fi para proteger su red y sus dispositivos de usuarios no autorizados. ¿Desea conectarse de todos modos?',
  SetupBabyMonitor_Title: 'Configurar el monitor de bebé',
  SetupBabyMonitorPlugin_BabySetUpLabel: 'Este monitor de bebé tiene su propia aplicación.',
  SetupBabyMonitorPlugin_BabySetUpInstruction:
    'Descargue de Play Store la aplicación del monitor de bebé para configurarlo.',

  Setup_Unsuccessful: 'La Dalu App no pudo conectarse a',
  Setup_Unsuccessful_OutOfRange: 'Acerque el dispositivo al router e inténtelo de nuevo.',
  Setup_Unsuccessful_BadPassword: 'Inserte de nuevo su contrase&ntilde;a.',
  Connecting: 'Conectando...',
  Setup_HomeConnect_AlertMessage:
    'La Dalu App está intentando conectarse a %@. Puede tardar hasta 60 segundos.',
  SetupWifiPassword_Title: 'Introducir contraseña',
  SetupWifiOther_Title: 'Otra red',

  SetupSuccessful_Title: 'Configuración completada',
  SetupSuccessful_NowConnectedToPlugin: " (ID:<span id='device_ssid'></span>) est&aacute; conectado.",
  SetupSuccessful_SwitchSetupInstructions: memorable('interruptor'),
  SetupSuccessful_SensorSetupInstructions: memorable('sensor'),

  CannotOpenPhotoLibrary: 'Dalu no puede abrir sus fotos.',
  IconActionSheet_TakePhoto: 'Tomar una foto',
  IconActionSheet_ChooseExisting: 'Elegir una foto existente',
  IconActionSheet_Restore: 'Restaurar el icono predeterminado',
};
