/**
 * Collects short French labels for buttons, switches and network fields. The values of today and
 * tomorrow end in a space, so a time joined to them reads demain: 7:30. OffAt contains an HTML
 * entity and therefore needs to be rendered as HTML.
 */
export const general = {
  Done: 'Terminé',
  Submit: 'Envoyer',
  Back: 'Retour',
  Cancel: 'Annuler',
  Yes: 'Oui',
  Password: 'Mot de passe',
  ShowPasswordSwitchText: 'Afficher le mot de passe',
  NetworkName: 'Nom du réseau',
  Security: 'Sécurité',
  Other: 'Autre',
  On: 'Marche',
  Off: 'Arrêt',
  OnOff: 'Marche/Arrêt',
  Set: 'Régler',
  OnAt: 'Marche à',
  OffAt: 'Arrêt &aacute;',

  // A time of day follows directly.
  today: "aujourd'hui: ",
  tomorrow: 'demain: ',
};
