/**
 * Gives the French wording for linking a Nest account: the invitation, the outcome of connecting
 * or withdrawing permission, the popups, the Nest rules and the need for remote access. Withdrawal
 * has a warning beforehand and a popup afterwards; both say that the thermostats disappear from
 * the apps, so keep them in step. Turning off remote access is described differently, as hiding
 * the thermostats until it is on again. Paragraphs are split by newline characters, not break
 * tags, and HTML would collapse these to a space unless styled to keep them. The %@ in the
 * conflict text stands for the other rule.
 */
export const thermostat = {
  ConnectToNest: 'Se connecter à Nest',

  // Invitation
  connectMoreHeader: 'Vous avez un Nest\u00A0?',
  connectMoreMessage:
    'Connecter Dalu à votre thermostat Nest ouvre bien des possibilités\u00A0! Par exemple, vos lumières peuvent s’éteindre quand Nest passe en "mode Absent".\n\nFonctionne avec Dalu\u00A0Switch, Orlant, Light Switch et Vantor.',
  connectMoreMessageLearn:
    'Le bouton vert vous mène au site de Nest, où vous pourrez vous connecter à votre compte Nest et l’autoriser à communiquer avec Dalu.',
  connectLearnMoreAuthorizeButton: 'En savoir plus & Autoriser',

  // Connected, or not
  connectHeaderAuthorize: 'Autoriser Nest',
  connectHeaderConnected: 'Connecté',
  connectMessageConnected: 'Votre compte Nest est maintenant connecté à Dalu',
  connectTableHeader: 'THERMOSTATS VISIBLES DANS L’APPLI DALU',
  connectButtonDeauth: 'Retirer l’autorisation du compte',
  connectHeaderNoNests: 'Aucun thermostat',
  connectMessage1NoNests:
    'Votre compte Nest est maintenant connecté à Dalu, mais il ne contient aucun thermostat.',
  connectMessage2NoNests: "Avant d'utiliser Dalu avec Nest, ajoutez un thermostat Nest à votre compte.",
  connectHeaderCannotConnect: 'Connexion impossible',
  connectMessageCannotConnect:
    "Votre compte Nest n'a pas pu être connecté à Dalu pour le moment. Veuillez réessayer.",
  connectHeaderDeauth: 'Autorisation retirée',
  connectMessageDeauth:
    'Vous avez retiré l’autorisation de connexion entre Dalu et Nest. Pour rétablir la connexion, autorisez-la à nouveau ci-dessous.',
  connectHeaderDeauthError: 'Impossible de retirer l’autorisation',
  connectMessageDeauthError:
    "Votre compte Nest n'a pas pu être déconnecté de Dalu pour le moment. Veuillez réessayer.",

  // Popups
  nestActivationRequiredMessage:
    "Activez l'accès à distance dans les paramètres avant de vous connecter à Nest.",
  nestDeauthorizedPopupHeading: 'Autorisation Nest retirée',
  nestDeauthorizedPopupMessage:
    'L’autorisation de connexion entre Dalu et Nest a été retirée. Vos thermostats Nest et les règles associées ont été supprimés de vos applis Dalu. Pour vous reconnecter, ouvrez l’onglet Plus.',
  nestDeauthorizeButton: 'Retirer l’autorisation',
  nestDeauthorizeWarning:
    'Si vous retirez l’autorisation de votre compte Nest, tous les thermostats Nest seront supprimés de vos applis Dalu.',
  nestTransferHeading: 'Déjà autorisé',
  nestTransferMessage:
    'Votre compte Nest est déjà autorisé pour un autre domicile. Voulez-vous l’associer à ce domicile (il sera alors retiré de l’autre)\u00A0?',

  // Rules
  NewRuleNestRuleTitle: 'Nouvelle règle Nest',
  EditRuleNestRuleTitle: 'Modifier la règle Nest',
  NewNestRuleTitle: 'Avec Nest Chez\u00A0moi\u00A0/\u00A0Absent',
  NewNestAwayRule: 'Règle Nest Chez\u00A0moi\u00A0/\u00A0Absent',
  NoNestDeviceSelectedHeader: 'Aucun thermostat Nest sélectionné',
  NoNestDeviceSelectedBody:
    "Aucun thermostat Nest n'est sélectionné pour cette règle. Sélectionnez-en au moins un, puis enregistrez à nouveau la règle.",
  RuleConflictNest:
    'Cette règle est en conflit avec la règle %@ Veuillez choisir une autre heure ou un autre interrupteur.',

  // Remote access, which Nest needs
  RemoteRequiredHeading: 'Accès à distance requis',
  DisableRemoteAccess: "Désactiver l'accès à distance\u00A0?",
  DisableRemoteAccessWarningMessage:
    "Vos thermostats Nest seront masqués dans Dalu.\n\nIls réapparaîtront quand vous activerez l'accès à distance.",
  NestIsHome: 'Nest sur Chez moi',
  NestIsAway: 'Nest sur Absent',
};
