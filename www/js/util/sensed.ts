import { items } from '../../lang/lang.ts';
import { whenSensed } from '../common/sensed.ts';

export const getMotionSenseTimeMsg = (date: Date): string =>
  whenSensed(date, {
    today: items.Devices_Remote_MotionSensed,
    yesterday: items.Devices_Remote_MotionSensedYesterday,
    earlier: items.PirMotionSensed,
  });
