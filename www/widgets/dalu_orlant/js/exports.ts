import { exportTypes } from '../../../js/common/energy.ts';

/** The address in what was typed, or nothing. Keyboards add blanks of their own. */
export function addressIn(typed: string): string | undefined {
  const address = typed.replaceAll(' ', '');
  return /^[\w.-]+@([a-z\d-]+\.)+[a-z\d]{2,}$/i.test(address) ? address : undefined;
}

/** Weekly mail comes on Sundays, and monthly mail on a month's last day. */
export function daysUntilExport(exportType: number, today: Date): number {
  if (exportType === exportTypes.WEEKLY) return 7 - today.getDay();
  if (exportType !== exportTypes.MONTHLY) return 1;
  const length = (monthsLater: number) =>
    new Date(today.getFullYear(), today.getMonth() + monthsLater + 1, 0).getDate();
  return length(0) - today.getDate() || length(1);
}
