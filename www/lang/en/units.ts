export const units = {
  // Dates and times
  DateTime_AM: 'am',
  DateTime_PM: 'pm',
  DateTime_yesterday: 'yesterday',
  DateTime_month0: 'Jan',
  DateTime_month1: 'Feb',
  DateTime_month2: 'Mar',
  DateTime_month3: 'Apr',
  DateTime_month4: 'May',
  DateTime_month5: 'Jun',
  DateTime_month6: 'Jul',
  DateTime_month7: 'Aug',
  DateTime_month8: 'Sep',
  DateTime_month9: 'Oct',
  DateTime_month10: 'Nov',
  DateTime_month11: 'Dec',
  DateTime_sec: 'sec',
  DateTime_min: 'min',
  DateTime_h: 'h',
  DateTime_day: 'day',
  DateTime_days: 'days',

  // Money and power
  CurrencyLabel: 'Currency',
  Currency_Sign: '$',
  Currency_Cent_Sign: '&cent;',
  Power_Unit: 'W',
};
