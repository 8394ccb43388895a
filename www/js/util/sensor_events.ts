import { textOf } from '../../lang/lang.ts';
import {
  notificationType,
  statusCode,
  tamaruCapabilities,
  tamaruModelCodes,
} from '../common/constants/bridge_devices.ts';
import { currentPage } from '../common/pages.ts';
import { answerShell } from '../common/shell.ts';
import { session } from '../common/storage.ts';
import { setText } from '../common/text.ts';
import { getMotionSenseTimeMsg } from './sensed.ts';

/** A sensor behind the bridge changed. */
interface SensorEvent {
  notifyType: string;
  /** Also the id of the sensor's icon on the page. */
  subDeviceID: string;
  capabilityId: string;
  /** Seconds since 1970. */
  statusTS: number | string;
  /** Only the last digit counts. */
  state: number | string;
}

/** Gives the element one class or the other. */
function choose(element: Element | null, first: boolean, [one, other]: [string, string]): void {
  element?.classList.toggle(one, first);
  element?.classList.toggle(other, !first);
}

function showDoor(id: string, isOpen: boolean): void {
  choose(document.getElementById(`parentDiv${id}`), isOpen, ['door-Open', 'door-Closed']);
}

function showRow({ subDeviceID: id, capabilityId, statusTS }: SensorEvent, isOn: boolean): void {
  const icon = document.getElementById(id);
  const status = document.getElementById(`mainLIID${id}`)?.querySelectorAll('.sliderValue') ?? [];
  const modelCode = icon?.getAttribute('dalu-device-modelcode')?.toUpperCase();
  const { PIR, ALARM, KEYFOB, DOORWINDOWS } = tamaruModelCodes;

  const say = (text: string, highlight?: string) => {
    for (const element of status) {
      setText(element, text);
      if (highlight) element.classList.toggle(highlight, isOn);
    }
  };
  const keepState = () => icon?.setAttribute('dalu-device-state-code', isOn ? statusCode.ON : statusCode.OFF);
  const sensed = () => getMotionSenseTimeMsg(new Date(Number(statusTS) * 1000));

  if (capabilityId === tamaruCapabilities.SENSORENABLEDISABLE) {
    if (modelCode !== PIR && modelCode !== DOORWINDOWS) return;
    choose(icon, isOn, ['tamaru_on', 'tamaru_off']);
    keepState();
  } else if (capabilityId !== tamaruCapabilities.ONOFF) {
    return;
  } else if (modelCode === PIR) {
    say(sensed(), 'LedBrihtnesscolorChange');
  } else if (modelCode === ALARM) {
    icon?.classList.toggle('alarmDetectedIcon', isOn);
    keepState();
    say(
      textOf(isOn ? 'AlarmDeviceActiveStatus' : 'AlarmDeviceInActiveStatus') ?? '',
      'alarmDetectedTxtColor',
    );
  } else if (modelCode === KEYFOB) {
    choose(icon, isOn, ['fobIcon', 'fobAwayIcon']);
    keepState();
    say(sensed());
  }
}

/** Called by the shell. Shows the change on the page, if it has a place for that sensor. */
function sensorChangeEvent(text: string): void {
  const event: SensorEvent = JSON.parse(text);
  if (event.notifyType !== notificationType.TAMARU_CHANGE_STATE) return;
  const state = String(Math.trunc(Number(event.state)) % 10);
  const page = currentPage().split('/');
  if (page.includes('setup_success_tamaru_devices')) {
    if (event.capabilityId === tamaruCapabilities.ONOFF)
      showDoor(event.subDeviceID, state === statusCode.OFF);
  } else if (page.includes('device') && !session.LED_GROUP_DEVICE_IDS.get()?.includes(event.subDeviceID)) {
    showRow(event, state === statusCode.ON);
  }
}

export const sensorEvents = { sensorChangeEvent };

/** For pages that show sensors: from now on the shell's reports reach them. */
export const followSensors = (): void => void answerShell('sensorEvents', sensorEvents);
