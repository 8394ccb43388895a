/*
 * Holds the Simplified Chinese words for dates, times, money and power. Months count from 0, as
 * JavaScript's `getMonth` does: DateTime_month0 is January and DateTime_month11 December. The
 * signs and the power unit come from the English table, so a change there shows here too.
 */
import { units as english } from '../en/units.ts';

export const units = {
  // Dates and times
  DateTime_AM: '上午',
  DateTime_PM: '下午',
  DateTime_yesterday: '昨天',
  DateTime_month0: '1月',
  DateTime_month1: '2月',
  DateTime_month2: '3月',
  DateTime_month3: '4月',
  DateTime_month4: '5月',
  DateTime_month5: '6月',
  DateTime_month6: '7月',
  DateTime_month7: '8月',
  DateTime_month8: '9月',
  DateTime_month9: '10月',
  DateTime_month10: '11月',
  DateTime_month11: '12月',
  DateTime_sec: '秒',
  DateTime_min: '分',
  DateTime_h: '时',
  DateTime_day: '日期',
  DateTime_days: '日期',

  // Money and power
  CurrencyLabel: '货币',
  Currency_Sign: english.Currency_Sign,
  Currency_Cent_Sign: english.Currency_Cent_Sign,
  Power_Unit: english.Power_Unit,
};
