import { items } from '../../lang/lang.ts';
import { local, session } from '../common/storage.ts';

export const units = { F: items.degreesFahrenheit, C: items.degreesCelsius };
export type Unit = keyof typeof units;

export const chosenUnit = (): Unit => (local.tempUnit.get() === '0' ? 'C' : 'F');

/** The session entry lets the widget app tell its widgets; it would end with the app, so the unit is stored too. */
export function chooseUnit(value: Unit): void {
  session.globalsettings.set({ temperature: { value } });
  local.tempUnit.set(value === 'C' ? '0' : '1');
}
