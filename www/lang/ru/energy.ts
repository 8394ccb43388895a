import { texts as english } from '../en.ts';

export const energy = {
  CostPerKWH: 'Стоимость кВт·ч',

  DataExport_Title: 'Экспорт данных',

  // Keys that English lacks
  OrlantEditDeviceSetPowerThresholdLabel: 'Порог работы/ожидания',
  OnStandbyThreshold_AutoSetInfo: 'Определяет текущую мощность и задает по ней порог.',
  OnStandbyThreshold_ResetToDefaultInfo: 'Восстанавливает порог по умолчанию.',
  OnStandbyThreshold_Threshold: 'Порог',
  OnStandbyThreshold_AutoSet: 'Автонастройка',
  OnStandbyThreshold_ResetToDefault: 'Восстановить по умолчанию',
  OnStandbyThreshold_Message:
    'Выше этого порога устройство находится в состоянии "работа", ниже – в состоянии "ожидание".',
  OnStandbyThreshold_PowerNow: 'Текущая мощность',
  OnStandbyThreshold_Status: 'Состояние',
  AlertMsg_AutoSet: 'Выключите прибор, оставив выключатель Dalu включенным, и нажмите «Автонастройка».',
  OrlantCostPerKWHLabel: 'Стоимость кВт·ч',
  OrlantCurrencyLabel: 'Валюта',
  CostperkWHInfo:
    'Это позволяет оценить расходы на ваши устройства. Среднюю стоимость кВт·ч можно узнать из счета за электроэнергию.\n\nИзменения применяются ко всем устройствам.',
  ResetButtonTitle: 'Сбросить',
  EnergyPerUnitCost_ResetInfo: 'Восстанавливает стоимость кВт·ч по умолчанию.',
  AlertMsg_ResetEnergyPerUnitCost: 'Восстановить стоимость кВт·ч по умолчанию?',
  CurrencyBackButtonTitle: 'Назад',
  OrlantEditDeviceDataExportLabel: 'Экспорт данных',
  DataExport_ExportNowInfo:
    'Мы можем отправить вам все данные об использовании и энергопотреблении выключателя за последние 30 дней.',
  DataExport_Email: english.Email,
  DataExport_ScheduledExports: 'Экспорт по расписанию',
  DataExport_Interval: 'Интервал',
  DataExport_ExportNow: 'Экспортировать сейчас',
  DataExport_LastExport: 'Last Export',
  AlertMsg_ExportNow: 'Отправить данные сейчас на этот адрес?\n',
  ScheduledExportTiming_Title: 'Расписание экспорта',
  ScheduledExportTiming_Daily: 'Ежедневно',
  ScheduledExportTiming_Weekly: 'КажНед',
  ScheduledExportTiming_Monthly: 'КаждМес',
  ScheduledExportInterval_ExportTimingInfoPartOne: 'Ваше экспорт. email будет получено в',
  ScheduledExportInterval_ExportTimingInfoPartLabelDays: 'дней',
  ScheduledExportInterval_ExportTimingInfoLabelDay: 'день',
  PowerStandby: 'Ожидание',
};
