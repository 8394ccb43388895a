/** The few words that pickers bring themselves, since the two apps keep their texts in different ways. */

const buttons: Record<string, { cancel: string; set: string }> = {
  en: { cancel: 'Cancel', set: 'Set' },
  de: { cancel: 'Abbrechen', set: 'Festlegen' },
  es: { cancel: 'Cancelar', set: 'Establecer' },
  fr: { cancel: 'Annuler', set: 'Régler' },
  it: { cancel: 'Annulla', set: 'Imposta' },
  ja: { cancel: 'キャンセル', set: '設定' },
  ko: { cancel: '취소', set: '설정' },
  ru: { cancel: 'Отмена', set: 'Задать' },
  zh: { cancel: '取消', set: '设定' },
};

function language(): string {
  const code = document.documentElement.lang.slice(0, 2);
  return code in buttons ? code : 'en';
}

export const buttonLabels = () => buttons[language()]!;

export const fieldName = (field: 'hour' | 'minute' | 'dayPeriod'): string =>
  new Intl.DisplayNames(language(), { type: 'dateTimeField' }).of(field) ?? field;
