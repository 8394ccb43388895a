export const thermostat = {
  ConnectToNest: 'Подключиться к Nest',

  connectMoreHeader: 'У вас есть Nest?',
  connectMoreMessage:
    'Подключите Dalu к термостату Nest, и у вас появится много новых возможностей. Например, свет может отключаться, когда Nest переходит в режим «Отсутствие».\n\nРаботает с выключателями Dalu, выключателями света, Orlant и Vantor.',
  connectMoreMessageLearn:
    'Нажмите зеленую кнопку, чтобы перейти на сайт Nest, войти в свою учетную запись Nest и разрешить подключение к Dalu.',
  connectLearnMoreAuthorizeButton: 'Узнать больше и разрешить доступ',

  connectHeaderAuthorize: 'Разрешить доступ к Nest',
  connectHeaderConnected: 'Подключено',
  connectMessageConnected: 'Ваша учетная запись Nest подключена к Dalu',
  connectTableHeader: 'ТЕРМОСТАТЫ, ДОСТУПНЫЕ В DALU',
  connectButtonDeauth: 'Отозвать доступ к учетной записи',
  connectHeaderNoNests: 'Нет термостатов',
  connectMessage1NoNests: 'Ваша учетная запись Nest подключена к Dalu, но в ней нет ни одного термостата.',
  connectMessage2NoNests:
    'Чтобы использовать Dalu с Nest, сначала добавьте термостат Nest в свою учетную запись.',
  connectHeaderCannotConnect: 'Не удалось подключиться',
  connectMessageCannotConnect:
    'Сейчас не удалось подключить вашу учетную запись Nest к Dalu. Повторите попытку.',
  connectHeaderDeauth: 'Доступ отозван',
  connectMessageDeauth: 'Вы отозвали доступ Dalu к Nest. Чтобы подключиться снова, разрешите доступ ниже.',
  connectHeaderDeauthError: 'Не удалось отозвать доступ',
  connectMessageDeauthError:
    'Сейчас не удалось отключить вашу учетную запись Nest от Dalu. Повторите попытку.',

  nestActivationRequiredMessage: 'Перед подключением к Nest включите удаленный доступ в настройках.',
  nestDeauthorizedPopupHeading: 'Доступ к Nest отозван',
  nestDeauthorizedPopupMessage:
    'Доступ Dalu к Nest отозван. Термостаты Nest и связанные с ними правила удалены из ваших приложений Dalu. Чтобы подключиться снова, откройте вкладку «Подробнее».',
  nestDeauthorizeButton: 'Отозвать доступ',
  nestDeauthorizeWarning:
    'Если отозвать доступ к учетной записи Nest, все термостаты Nest будут удалены из ваших приложений Dalu.',
  nestTransferHeading: 'Доступ уже разрешен',
  nestTransferMessage:
    'Ваша учетная запись Nest уже связана с другим домом. Связать ее с этим домом (из другого дома она будет удалена)?',

  NewRuleNestRuleTitle: 'Новое правило Nest',
  EditRuleNestRuleTitle: 'Изменить правило Nest',
  NewNestRuleTitle: 'По режиму Nest «Дома/Отсутствие»',
  NewNestAwayRule: 'Правило Nest «Дома/Отсутствие»',
  NoNestDeviceSelectedHeader: 'Термостаты Nest не выбраны',
  NoNestDeviceSelectedBody:
    'Для этого правила не выбран ни один термостат Nest. Выберите хотя бы один термостат и снова сохраните правило.',
  RuleConflictNest:
    'Это правило вступает в противоречие с правилом %@. Пожалуйста, измените это правило к другому времени или другому коммутатору.',

  RemoteRequiredHeading: 'Требуется удаленный доступ',
  DisableRemoteAccess: 'Отключить удаленный доступ?',
  DisableRemoteAccessWarningMessage:
    'Термостаты Nest будут скрыты в Dalu.\n\nОни появятся снова, когда вы включите удаленный доступ.',
  NestIsHome: 'Nest: «Дома»',
  NestIsAway: 'Nest: «Отсутствие»',
};
