export const thermostat = {
  ConnectToNest: 'Connetti a Nest',

  // Invitation
  connectMoreHeader: 'Hai un Nest?',
  connectMoreMessage:
    'Se connetti Dalu al tuo termostato Nest, si aprono tante possibilità. Ad esempio, le luci possono spegnersi quando Nest passa alla "modalità Assente".\n\nFunziona con Interruttore Dalu, Orlant, Interruttore di luce e Vantor.',
  connectMoreMessageLearn:
    'Il pulsante verde ti porta al sito di Nest, dove puoi accedere al tuo account Nest e autorizzare la connessione a Dalu.',
  connectLearnMoreAuthorizeButton: 'Scopri di più e autorizza',

  // Connected, or not
  connectHeaderAuthorize: 'Autorizza Nest',
  connectHeaderConnected: 'Connesso',
  connectMessageConnected: 'Il tuo account Nest è ora connesso a Dalu',
  connectTableHeader: 'TERMOSTATI VISIBILI IN DALU',
  connectButtonDeauth: "Revoca l'autorizzazione dell'account",
  connectHeaderNoNests: 'Nessun termostato',
  connectMessage1NoNests: 'Il tuo account Nest è ora connesso a Dalu, ma non contiene alcun termostato.',
  connectMessage2NoNests: 'Prima di usare Dalu con Nest, aggiungi un termostato Nest al tuo account.',
  connectHeaderCannotConnect: 'Impossibile connettersi',
  connectMessageCannotConnect:
    'Al momento non è stato possibile connettere il tuo account Nest a Dalu. Riprova.',
  connectHeaderDeauth: 'Autorizzazione revocata',
  connectMessageDeauth:
    "Hai revocato l'autorizzazione alla connessione tra Dalu e Nest. Per ristabilirla, autorizzala di nuovo qui sotto.",
  connectHeaderDeauthError: "Impossibile revocare l'autorizzazione",
  connectMessageDeauthError:
    'Al momento non è stato possibile disconnettere il tuo account Nest da Dalu. Riprova.',

  // Popups
  nestActivationRequiredMessage: "Prima di connetterti a Nest, abilita l'accesso remoto nelle Impostazioni.",
  nestDeauthorizedPopupHeading: 'Autorizzazione di Nest revocata',
  nestDeauthorizedPopupMessage:
    "L'autorizzazione alla connessione tra Dalu e Nest è stata revocata. I tuoi termostati Nest e le relative regole sono stati rimossi dalle tue app Dalu. Per riconnetterti, vai alla scheda Altro.",
  nestDeauthorizeButton: 'Revoca',
  nestDeauthorizeWarning:
    "Se revochi l'autorizzazione del tuo account Nest, tutti i termostati Nest saranno rimossi dalle tue app Dalu.",
  nestTransferHeading: 'Già autorizzato',
  nestTransferMessage:
    "Il tuo account Nest è già autorizzato per un'altra casa. Vuoi associarlo a questa casa (sarà rimosso dall'altra)?",

  // Rules
  NewRuleNestRuleTitle: 'Nuova regola Nest',
  EditRuleNestRuleTitle: 'Modifica regola Nest',
  NewNestRuleTitle: 'Con Nest Casa/Assente',
  NewNestAwayRule: 'Regola Nest Casa/Assente',
  NoNestDeviceSelectedHeader: 'Nessun termostato Nest selezionato',
  NoNestDeviceSelectedBody:
    'Non hai selezionato alcun termostato Nest per questa regola. Selezionane almeno uno e salva di nuovo la regola.',
  RuleConflictNest:
    'Questa regola è in conflitto con la regola %@ Scegli un altro orario o un altro interruttore.',

  // Remote access, which Nest needs
  RemoteRequiredHeading: "È necessario l'accesso remoto",
  DisableRemoteAccess: "Disabilitare l'accesso remoto?",
  DisableRemoteAccessWarningMessage:
    "I tuoi termostati Nest saranno nascosti in Dalu.\n\nRicompariranno quando abiliterai l'accesso remoto.",
  NestIsHome: 'Nest su Casa',
  NestIsAway: 'Nest su Assente',
};
