const reconnect =
  'Se ha perdido la conexión con el dispositivo Dalu. Cierre esta aplicación, vuelva a conectarse a la red Dalu y abra de nuevo la aplicación.';

const reconnectOrReopen =
  'Se ha perdido la conexión con el dispositivo Dalu. Cierre esta aplicación y vuelva a conectarse a la red Dalu. Si no ve la red Dalu, puede que la configuración ya haya terminado. En ese caso, conéctese a su red Wi-Fi y abra de nuevo la aplicación.';

const findNetwork =
  'Vaya a los ajustes y busque la red de configuración del dispositivo. Si no la encuentra, seleccione la red de su casa y vuelva a abrir la aplicación.';

const discovering = 'Buscando sus dispositivos Dalu...';

export const connection = {
  errorConnectedToAnotherDalu: reconnectOrReopen,
  AppStatusErrorConnectedToAnotherDalu: reconnectOrReopen,
  SetupSuccessRemoteWifiContent: discovering,
  SetupSuccessRemoteMobileContent: discovering,
  errorRemoteInternetNotAvailable: findNetwork,
  AppStatusErrorRemoteInternetNotAvailable: findNetwork,
  errorInternetNotAvailable: reconnect,
  AppStatusErrorInternetNotAvailable: reconnect,
  errorConnectedTo3G: reconnect,
  AppStatusErrorConnectedTo3G: reconnect,

  ConfigureDevice: 'Personalice su dispositivo',
  Proceed: 'Continuar',
  SelectYourWifi: 'Seleccione su red Wi-Fi',
  OpenningConnection: 'Abriendo la conexión...',
  ConnectedTo: 'Conectado a ',

  EnableRemoteSuccessTitle: 'Acceso remoto activado',
  EnableRemoteSuccessContent:
    'Ya puede controlar sus dispositivos Dalu con este teléfono desde cualquier lugar con acceso a Internet.',
  EnableRemoteAuthRegistrationFailed:
    'Por seguridad, el acceso remoto no se activó automáticamente.<br>Para intentarlo más tarde, vaya a Más > Acceso remoto.',
  EnableRemoteRegistrationFailed: 'Lo sentimos, no se pudo activar el acceso remoto.',
  errorRemoteAccessNoInternet:
    'Lo sentimos, no se pudo activar el acceso remoto. Compruebe su conexión a Internet y que haya un dispositivo Dalu vinculado; después, vaya a «Más» para intentarlo de nuevo.',
  errorRemoteAccessFailed:
    'Lo sentimos, no pudimos configurar el acceso remoto en este momento.<br>Para intentarlo más tarde, vaya a Más > Acceso remoto.',
};
