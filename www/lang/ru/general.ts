import { general as english } from '../en/general.ts';

export const general = {
  Done: 'Готово',
  Submit: 'Отправить',
  Back: 'Назад',
  Cancel: 'Отмена',
  Yes: 'Да',
  Password: 'Пароль',
  ShowPasswordSwitchText: 'Показать пароль',
  NetworkName: 'Имя сети',
  Security: 'Защита',
  Other: 'Другое',
  OnOff: english.OnOff,
  Set: 'Задать',
  OnAt: 'Вкл. в',
  OffAt: 'Выкл. в',

  // Keys that English lacks
  No: 'Нет',
};
