import { texts as english } from '../en.ts';

export const units = {
  DateTime_AM: 'a.m.',
  DateTime_PM: 'p.m.',
  DateTime_yesterday: 'ieri',
  DateTime_month0: 'Gen',
  DateTime_month1: 'Feb',
  DateTime_month2: 'Mar',
  DateTime_month3: 'Apr',
  DateTime_month4: 'Mag',
  DateTime_month5: 'Giu',
  DateTime_month6: 'Lug',
  DateTime_month7: 'Ago',
  DateTime_month8: 'Set',
  DateTime_month9: 'Ott',
  DateTime_month10: 'Nov',
  DateTime_month11: 'Dic',
  DateTime_sec: 'sec',
  DateTime_min: 'min',
  DateTime_h: 'h',
  DateTime_day: 'giorno',
  DateTime_days: 'giorni',

  // Money and power
  CurrencyLabel: 'Valuta',
  Currency_Sign: '€',
  Currency_Cent_Sign: english.Currency_Cent_Sign,
  Power_Unit: english.Power_Unit,
};
