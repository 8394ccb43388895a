export const thermostat = {
  ConnectToNest: 'Mit Nest verbinden',

  connectMoreHeader: 'Sie haben Nest?',
  connectMoreMessage:
    'Wenn Sie Dalu mit Ihrem Nest-Thermostat verbinden, wird vieles möglich. Zum Beispiel können Ihre Lampen ausgehen, sobald Nest auf "Abwesend" schaltet.\n\nFunktioniert mit Dalu Switch, Orlant, Light Switch und Vantor.',
  connectMoreMessageLearn:
    'Über die grüne Schaltfläche gelangen Sie zur Nest-Website. Dort können Sie sich bei Ihrem Nest-Konto anmelden und die Verbindung mit Dalu autorisieren.',
  connectLearnMoreAuthorizeButton: 'Mehr erfahren und autorisieren',

  connectHeaderAuthorize: 'Nest autorisieren',
  connectHeaderConnected: 'Verbunden',
  connectMessageConnected: 'Ihr Nest-Konto ist jetzt mit Dalu verbunden',
  connectTableHeader: 'IN DALU SICHTBARE THERMOSTATE',
  connectButtonDeauth: 'Autorisierung des Kontos aufheben',
  connectHeaderNoNests: 'Keine Thermostate',
  connectMessage1NoNests: 'Ihr Nest-Konto ist jetzt mit Dalu verbunden, enthält aber keine Thermostate.',
  connectMessage2NoNests:
    'Bitte fügen Sie Ihrem Konto einen Nest-Thermostat hinzu, bevor Sie Dalu mit Nest verwenden.',
  connectHeaderCannotConnect: 'Verbindung nicht möglich',
  connectMessageCannotConnect:
    'Ihr Nest-Konto konnte gerade nicht mit Dalu verbunden werden. Bitte versuchen Sie es erneut.',
  connectHeaderDeauth: 'Autorisierung aufgehoben',
  connectMessageDeauth:
    'Sie haben die Autorisierung der Verbindung zwischen Dalu und Nest aufgehoben. Um sie wiederherzustellen, autorisieren Sie die Verbindung unten erneut.',
  connectHeaderDeauthError: 'Autorisierung nicht aufgehoben',
  connectMessageDeauthError:
    'Ihr Nest-Konto konnte gerade nicht von Dalu getrennt werden. Bitte versuchen Sie es erneut.',

  nestActivationRequiredMessage:
    'Aktivieren Sie in den Einstellungen den Fernzugriff, bevor Sie sich mit Nest verbinden.',
  nestDeauthorizedPopupHeading: 'Nest-Autorisierung aufgehoben',
  nestDeauthorizedPopupMessage:
    'Die Autorisierung der Verbindung zwischen Dalu und Nest wurde aufgehoben. Ihre Nest-Thermostate und die zugehörigen Regeln wurden aus Ihren Dalu Apps entfernt. Im Tab "Mehr" können Sie die Verbindung wiederherstellen.',
  nestDeauthorizeButton: 'Autorisierung aufheben',
  nestDeauthorizeWarning:
    'Wenn Sie die Autorisierung Ihres Nest-Kontos aufheben, werden alle Nest-Thermostate aus Ihren Dalu Apps entfernt.',
  nestTransferHeading: 'Bereits autorisiert',
  nestTransferMessage:
    'Ihr Nest-Konto ist bereits für ein anderes Zuhause autorisiert. Möchten Sie es mit diesem Zuhause verknüpfen (es wird dann aus dem anderen Zuhause entfernt)?',

  NewRuleNestRuleTitle: 'Neue Nest-Regel',
  EditRuleNestRuleTitle: 'Nest-Regel bearbeiten',
  NewNestRuleTitle: 'Mit Nest Zuhause/Abwesend',
  NewNestAwayRule: 'Nest-Regel Zuhause/Abwesend',
  NoNestDeviceSelectedHeader: 'Keine Nest-Thermostate ausgewählt',
  NoNestDeviceSelectedBody:
    'Für diese Regel sind keine Nest-Thermostate ausgewählt. Bitte wählen Sie mindestens einen Thermostat aus und speichern Sie die Regel erneut.',
  RuleConflictNest:
    'Diese Regel Konflikte mit der Regel %@ Bitte passen Sie diese Regel zu einer anderen Zeit oder verschiedene Schalter.',

  RemoteRequiredHeading: 'Fernzugriff erforderlich',
  DisableRemoteAccess: 'Fernzugriff deaktivieren?',
  DisableRemoteAccessWarningMessage:
    'Ihre Nest-Thermostate werden dann in Dalu ausgeblendet. Sie erscheinen wieder, sobald Sie den Fernzugriff aktivieren.',
  NestIsHome: 'Nest auf Zuhause',
  NestIsAway: 'Nest auf Abwesend',
};
