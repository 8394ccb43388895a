import { textOf } from '../../lang/lang.ts';

const timeOf = (date: Date): string => {
  const minutes = String(date.getMinutes()).padStart(2, '0');
  return `${date.getHours() % 12 || 12}:${minutes} ${date.getHours() < 12 ? 'AM' : 'PM'}`;
};

const textFor = (key: string): string => textOf(key) ?? '';

/** When a sensor last noticed somebody, in words. */
export function getMotionSenseTimeMsg(date: Date): string {
  const today = new Date();
  const yesterday = new Date(today.getFullYear(), today.getMonth(), today.getDate() - 1);
  const around = (key: string) => {
    const [before, after = ''] = textFor(key).split('%@');
    return `${before} ${timeOf(date)} ${after}`;
  };
  if (date.toDateString() === today.toDateString()) return around('Devices_Remote_MotionSensed');
  if (date.toDateString() === yesterday.toDateString()) return around('Devices_Remote_MotionSensedYesterday');
  const day = date.toLocaleDateString(undefined, { dateStyle: 'medium' });
  return `${textFor('PirMotionSensed')} ${day} ${timeOf(date)}`;
}
