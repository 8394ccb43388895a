/**
 * Holds the Spanish texts for linking a Nest account, removing the link, moving it to another
 * home, and the rules that use a thermostat. Headers and messages form pairs that share a suffix,
 * such as connectHeaderDeauth with connectMessageDeauth, and have to be shown together; the
 * NoNests case has two messages for its one header. Paragraph breaks are written as newline
 * characters here, not as tags, so HTML collapses them unless the style preserves line breaks. The
 * popup for a removed link points to the «Más» tab, which must match the More label in the devices
 * table.
 */
export const thermostat = {
  ConnectToNest: 'Conectar con Nest',

  connectMoreHeader: '¿Tiene Nest?',
  connectMoreMessage:
    'Al conectar Dalu con su termostato Nest se abren muchas posibilidades. Por ejemplo, las luces pueden apagarse cuando Nest pase al modo «Ausente».*\n\n*Funciona con Dalu Switch, Dalu Orlant, Dalu Light Switch y Dalu Vantor.',
  connectMoreMessageLearn:
    'Al tocar el botón verde irá al sitio web de Nest, donde podrá iniciar sesión en su cuenta de Nest y autorizar la conexión con Dalu.',
  connectLearnMoreAuthorizeButton: 'Más información y autorizar',

  connectHeaderAuthorize: 'Autorizar Nest',
  connectHeaderConnected: 'Conectado',
  connectMessageConnected: 'Su cuenta de Nest ya está conectada con Dalu',
  connectTableHeader: 'TERMOSTATOS VISIBLES EN DALU',
  connectButtonDeauth: 'Desautorizar la cuenta',
  connectHeaderNoNests: 'No hay termostatos',
  connectMessage1NoNests: 'Su cuenta de Nest ya está conectada con Dalu, pero no contiene ningún termostato.',
  connectMessage2NoNests: 'Antes de usar Dalu con Nest, añada un termostato Nest a su cuenta.',
  connectHeaderCannotConnect: 'No se pudo conectar',
  connectMessageCannotConnect:
    'No se pudo conectar su cuenta de Nest con Dalu en este momento. Inténtelo de nuevo.',
  connectHeaderDeauth: 'Conexión desautorizada',
  connectMessageDeauth:
    'Ha desautorizado la conexión de Dalu con Nest. Para restablecerla, vuelva a autorizarla a continuación.',
  connectHeaderDeauthError: 'No se pudo desautorizar',
  connectMessageDeauthError:
    'No se pudo desconectar su cuenta de Nest de Dalu en este momento. Inténtelo de nuevo.',

  nestActivationRequiredMessage: 'Active el acceso remoto en los ajustes antes de conectar con Nest.',
  nestDeauthorizedPopupHeading: 'Nest desautorizado',
  nestDeauthorizedPopupMessage:
    'Se ha desautorizado la conexión de Dalu con Nest. Sus termostatos Nest y las reglas asociadas se han quitado de sus aplicaciones Dalu. Para volver a conectarse, vaya a la pestaña «Más».',
  nestDeauthorizeButton: 'Desautorizar',
  nestDeauthorizeWarning:
    'Si desautoriza su cuenta de Nest, se quitarán todos los termostatos Nest de sus aplicaciones Dalu.',
  nestTransferHeading: 'Cuenta ya autorizada',
  nestTransferMessage:
    'Su cuenta de Nest ya está autorizada en otra casa. ¿Desea asociarla a esta casa (se quitará de la otra)?',

  NewRuleNestRuleTitle: 'Nueva regla de Nest',
  EditRuleNestRuleTitle: 'Editar regla de Nest',
  NewNestRuleTitle: 'Con En casa/Ausente de Nest',
  NewNestAwayRule: 'Regla En casa/Ausente de Nest',
  NoNestDeviceSelectedHeader: 'Ningún termostato Nest seleccionado',
  NoNestDeviceSelectedBody:
    'No hay ningún termostato Nest seleccionado para esta regla. Seleccione al menos uno e intente guardar la regla de nuevo.',
  RuleConflictNest:
    'Esta regla entra en conflicto con la regla %@ Cambie la hora o el interruptor de esta regla.',

  RemoteRequiredHeading: 'Se necesita el acceso remoto',
  DisableRemoteAccess: '¿Desactivar el acceso remoto?',
  DisableRemoteAccessWarningMessage:
    'Sus termostatos Nest se ocultarán en Dalu.\n\nVolverán a aparecer cuando active el acceso remoto.',
  NestIsHome: 'Nest: En casa',
  NestIsAway: 'Nest: Ausente',
};
