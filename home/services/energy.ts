/*
 * Lets the app read and change the settings of an energy plug. Each operation gets its device
 * through plug, which turns away a phone that isn't at home and a device of another kind before
 * anything is read or changed.
 */
import { actions } from '../../www/js/common/constants/actions.ts';
import type { Device } from '../devices/device.ts';
import { exportsOf, orlant } from '../devices/orlant.ts';
import { Refusal } from '../faults.ts';
import type { Home } from '../home.ts';
import type { Service } from './service.ts';
import { reach } from './smart_device.ts';

async function plug(home: Home, udn: string): Promise<Device> {
  // Comes before reach, so a phone that is away is refused without waiting for the device.
  home.phone.refuseUnlessAtHome();
  const device = await reach(home, { udn });
  if (device.kind !== orlant) throw new Refusal(`${udn} measures nothing`);
  return device;
}

/** What the energy plug's own settings pages ask. */
export const energy: Service = {
  // A copy, so the answer doesn't gain or lose values when the device changes later.
  [actions.GET_ORLANT_PARAMS]: async (home, [udn]: [string]) => ({ ...(await plug(home, udn)).values }),

  [actions.GET_ENERGY_PER_UNIT_COST]: async (home, [udn]: [string]) => ({
    EnergyPerUnitCost: (await plug(home, udn)).values.energyPerUnitCost,
  }),

  [actions.GET_DATA_EXPORT_INFO]: async (home, [udn]: [string]) => {
    const { emailAddress, dataExportType, lastDataExportTs } = exportsOf(await plug(home, udn));
    // The page expects other spellings than the device keeps, down to the capitals in TS.
    return { EmailAddress: emailAddress, DataExportType: dataExportType, LastDataExportTS: lastDataExportTs };
  },

  [actions.SCHEDULE_DATA_EXPORT]: async (
    home,
    [udn, emailAddress, dataExportType]: [string, string, string],
  ) => {
    (await plug(home, udn)).act({ emailAddress, dataExportType });
    return true;
  },
};
