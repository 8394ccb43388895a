import { sensors as english } from '../en/sensors.ts';

export const sensors = {
  autoswitch_header: 'Для настройки нужна ваша помощь',
  autoswitch_body:
    'Ваш телефон автоматически переключается между сетями. Отключите эту функцию и снова подключитесь к сети устройства Dalu.',
  autoswitch_scanningavailable_body: english.autoswitch_scanningavailable_body,
  autoswitch_both_body: english.autoswitch_both_body,
  autoswitch_help: 'Как это сделать',
  autoswitch_cancel: 'Не сейчас',

  salesForceError: 'Ваше сообщение до нас не дошло. Повторите попытку.',
  Tamaru_Door_Untried: 'Откройте или закройте, чтобы проверить датчик.',
  Tamaru_Door_Open: 'Открыто',
  Tamaru_Door_Closed: 'Закрыто',
};
