import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import {
  notificationType,
  tamaruCapabilities,
  tamaruModelCodes,
} from '../common/constants/bridge_devices.ts';
import { getMotionSenseTimeMsg } from './sensed.ts';
import { sensorEvents } from './sensor_events.ts';

const now = new Date(2025, 2, 1, 20, 30);

beforeEach(() => {
  vi.useFakeTimers({ now, toFake: ['Date'] });
  sessionStorage.clear();
});
afterEach(() => {
  vi.useRealTimers();
  history.replaceState(null, '', before);
});
const before = location.href;

test.each([
  [new Date(2025, 2, 1, 19, 5), /^Motion sensed: 7:05 PM $/],
  [new Date(2025, 1, 28, 0, 5), /^Motion sensed: +12:05 AM +yesterday$/],
  [new Date(2025, 1, 27, 12, 0), /^Last motion +Feb 27, 2025 12:00 PM$/],
])('motion at %s', (date, words) => {
  expect(getMotionSenseTimeMsg(date)).toMatch(words);
});

function open(page: string, modelCode: string) {
  history.replaceState(null, '', `/${page}.html`);
  document.body.innerHTML = `
    <div id="parentDiv7"></div>
    <div id="mainLIID7"><span id="7" dalu-device-modelcode="${modelCode}"></span><span class="sliderValue"></span></div>`;
}

function report(state: number, capabilityId: string = tamaruCapabilities.ONOFF) {
  const statusTS = now.getTime() / 1000;
  const notifyType = notificationType.TAMARU_CHANGE_STATE;
  sensorEvents.sensorChangeEvent(
    JSON.stringify({ notifyType, subDeviceID: '7', capabilityId, statusTS, state }),
  );
  const icon = document.getElementById('7')!;
  const status = document.querySelector('.sliderValue')!;
  return [
    icon.className,
    icon.getAttribute('dalu-device-state-code'),
    status.textContent!.trim(),
    status.classList.length,
  ];
}

const { PIR, ALARM, KEYFOB, DOORWINDOWS } = tamaruModelCodes;
const { SENSORENABLEDISABLE } = tamaruCapabilities;
const sensed = 'Motion sensed: 8:30 PM';

test.each([
  [PIR, undefined, ['', null, sensed, 2], ['', null, sensed, 1]],
  [ALARM, undefined, ['alarmDetectedIcon', '1', 'Alarm detected', 2], ['', '0', 'All quiet', 1]],
  [KEYFOB, undefined, ['fobIcon', '1', sensed, 1], ['fobAwayIcon', '0', sensed, 1]],
  [PIR, SENSORENABLEDISABLE, ['tamaru_on', '1', '', 1], ['tamaru_off', '0', '', 1]],
  [DOORWINDOWS, SENSORENABLEDISABLE, ['tamaru_on', '1', '', 1], ['tamaru_off', '0', '', 1]],
  [KEYFOB, SENSORENABLEDISABLE, ['', null, '', 1], ['', null, '', 1]],
])('the row of a sensor of the kind %s follows it', (modelCode, capability, on, off) => {
  open('device/device_list', modelCode);
  expect(report(11, capability)).toEqual(on);
  expect(report(10, capability)).toEqual(off);
});

test('a sensor in a group has no row of its own', () => {
  open('device/device_list', ALARM);
  sessionStorage.setItem('LED_GROUP_DEVICE_IDS', '["7"]');
  expect(report(1)).toEqual(['', null, '', 1]);
});

test('the setup page shows the door', () => {
  open('led/device/setup_success_tamaru_devices', DOORWINDOWS);
  const door = document.getElementById('parentDiv7')!;
  report(10);
  expect(door.className).toBe('door-Open');
  report(1);
  expect(door.className).toBe('door-Closed');
});
