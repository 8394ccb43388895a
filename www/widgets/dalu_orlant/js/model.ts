import { SwitchModel } from '../../../js/app/mixins/switch/model.ts';
import { DEFAULT_THRESHOLD, powerStates } from '../../../js/common/energy.ts';
import { whole } from '../../../js/common/numbers.ts';

const required = { required: true };
const isOff = (binaryState: unknown): boolean => whole(binaryState) === powerStates.OFF;

/** Power is in milliwatts, energy in milliwatt-minutes and time in seconds, whatever the names say. */
export class OrlantModel extends SwitchModel {
  override defaults() {
    return {
      ...super.defaults(),
      /** How long the appliance has been on, or was when it last was. */
      onFor: 160,
      past14TotalTime: 0,
      /** The time on today. */
      tttOn: 1200,
      past14DaysKwh: 0,
      stateChangeTS: 1_377_511_106,
      powerThreshold: 0,
      timeConnected: 382_069,
      /** The time that averages are taken over. */
      hrsConnected: 0,
      todayTotalKwh: 0,
      onAvg: 1,
      avgPowerON: '- -',
      powerNow: 0,
      monthlyCost: 0,
      energyPerUnitCost: 0,
      currency: 1,
      emailAddress: '',
      dataExportType: '2',
      defaultEnergyPerUnitCost: 0,
      defaultCurrency: 1,
      defaultExportEmail: '',
      defaultEmailInterval: 2,
      defaultPowerThreshold: DEFAULT_THRESHOLD,
    };
  }

  /** Each setting is saved by its own screen, and none with the name. */
  readonly editArray: string[] = [];

  override validation = {
    binaryState: required,
    tttOn: required,
    onFor: required,
    past14TotalTime: required,
    past14DaysKwh: required,
    stateChangeTS: required,
    powerThreshold: required,
    timeConnected: required,
    hrsConnected: required,
    avgPowerON: required,
    todayTotalKwh: required,
    powerNow: required,
    energyPerUnitCost: required,
    currency: required,
    ruleAutoOffTime: required,
  };

  override get getCommand(): string {
    return 'GetOrlantParams';
  }

  getInformation(): { udn: string } {
    return { udn: this.baseObject.information.udn };
  }

  number(name: string): number {
    return whole(this.get(name));
  }

  get isOff(): boolean {
    return isOff(this.get('binaryState'));
  }

  /** The state that power and threshold make, which the switch may not have told yet. */
  get measuredState(): number {
    if (this.isOff) return powerStates.OFF;
    return this.number('powerNow') > this.number('powerThreshold') ? powerStates.ON : powerStates.STANDBY;
  }
}

/** What `measuredState` is made of. */
export const MEASURED = ['binaryState', 'powerNow', 'powerThreshold'];
