/*
 * Checks the firmware gates on the home road, where a fake shell supplies the raw answers, first
 * gate by gate and then for a whole rule.
 */
import { afterEach, expect, test } from 'vitest';
import { actions } from '../../common/constants/actions.ts';
import { networkType } from '../../common/constants/network.ts';
import { ruleKinds } from '../../common/constants/rules.ts';
import { row, rule } from '../model/test_rules.ts';
import {
  getFirmwareVersionMotionNotify,
  getFirmwareVersionOffset,
  getFirmwareVersionSRSS,
  lackingFeature,
} from './gates.ts';

afterEach(() => {
  delete window.nativeBridge;
});

// Only 'true' passes; a failed call gives '', which `lackingFeature` doesn't count as a refusal.
test.each([
  ['true', 'true'],
  ['false', 'false'],
  ['', 'false'],
  ['unknown', 'false'],
  [new Error('No answer'), ''],
])('the shell says %j of a firmware, and the gates %j', async (said, answer) => {
  window.nativeBridge = {
    exec(success, error, _service, action) {
      // Succeeds even in the error case, since a failing `findRoad` would also give '' before the
      // gate's own question.
      if (action === actions.GET_NETWORK_TYPE) success(networkType.HOME_NETWORK);
      else if (said instanceof Error) error(said);
      else success(said);
    },
  };
  for (const gate of [getFirmwareVersionSRSS, getFirmwareVersionOffset, getFirmwareVersionMotionNotify])
    expect(await gate('uuid:Socket')).toBe(answer);
});

// Type 0 makes the row a sensor, so the module's firmware is checked; -1 needs no gate.
test.each([
  [ruleKinds.VANTOR_MOTION_CONTROLLED, 0, 'moduleSensor'],
  [ruleKinds.NOTIFY_VANTOR_MOTION_RULE_TYPE, -1, undefined],
])('a "%s" of a module with old firmware', async (kind, Type, lacking) => {
  // Matched by `hostOf`; without a match, `every` would pass on an empty list.
  const modules = [{ udn: 'uuid:Vantor-1_0-A:sensor:switch', firmwareVersion: 'DALU_WW_2.00.2776' }];
  window.nativeBridge = {
    exec: (success, _error, _service, action) =>
      success(action === actions.SELECT_VANTOR ? modules : networkType.HOME_NETWORK),
  };
  expect(await lackingFeature(rule(1, kind, [row('uuid:Vantor-1_0-A:sensor', { Type })]))).toBe(lacking);
});
