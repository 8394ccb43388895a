/*
 * Supplies the date, time, money and power words for French by pointing every entry at the English
 * texts, so an edit there changes these too.
 */
import { texts as english } from '../en.ts';

/**
 * Months are numbered from 0 to 11, the range that Date.getMonth returns, so month11 is December's
 * key.
 */
export const units = {
  DateTime_AM: english.DateTime_AM,
  DateTime_PM: english.DateTime_PM,
  DateTime_yesterday: english.DateTime_yesterday,
  DateTime_month0: english.DateTime_month0,
  DateTime_month1: english.DateTime_month1,
  DateTime_month2: english.DateTime_month2,
  DateTime_month3: english.DateTime_month3,
  DateTime_month4: english.DateTime_month4,
  DateTime_month5: english.DateTime_month5,
  DateTime_month6: english.DateTime_month6,
  DateTime_month7: english.DateTime_month7,
  DateTime_month8: english.DateTime_month8,
  DateTime_month9: english.DateTime_month9,
  DateTime_month10: english.DateTime_month10,
  DateTime_month11: english.DateTime_month11,
  DateTime_sec: english.DateTime_sec,
  DateTime_min: english.DateTime_min,
  DateTime_h: english.DateTime_h,
  DateTime_day: english.DateTime_day,
  DateTime_days: english.DateTime_days,

  // Money and power
  Currency_Sign: english.Currency_Sign,
  Currency_Cent_Sign: english.Currency_Cent_Sign,
  Power_Unit: english.Power_Unit,
};
