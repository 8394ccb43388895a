/** What the shell tells of the sensors behind a bridge. It comes beside their records, and without one. */
import { notificationType, statusCode, tamaruCapabilities } from './constants/bridge_devices.ts';
import { answerShell } from './shell.ts';

interface SensorEvent {
  notifyType: string;
  subDeviceID: string;
  capabilityId: string;
  /** Seconds since 1970. */
  statusTS: number | string;
  state: number | string;
}

export interface SensorChange {
  id: string;
  /** What the sensor senses, or whether it is armed. */
  of: 'state' | 'arming';
  isOn: boolean;
  statusTS: number | string;
}

const subjects = new Map<string, SensorChange['of']>([
  [tamaruCapabilities.ONOFF, 'state'],
  [tamaruCapabilities.SENSORENABLEDISABLE, 'arming'],
]);

/** Only the last digit of a state counts. */
export const isSensorOn = (state: unknown): boolean =>
  String(Math.trunc(Number(state)) % 10) === statusCode.ON;

/** For the one on a page who shows sensors: from now on the shell's reports reach it. */
export function followSensors(hear: (change: SensorChange) => void): void {
  answerShell('sensorEvents', {
    sensorChangeEvent(text: string): void {
      const { notifyType, subDeviceID, capabilityId, statusTS, state }: SensorEvent = JSON.parse(text);
      const of = subjects.get(String(capabilityId));
      if (notifyType === notificationType.TAMARU_CHANGE_STATE && of)
        hear({ id: subDeviceID, of, isOn: isSensorOn(state), statusTS });
    },
  });
}
