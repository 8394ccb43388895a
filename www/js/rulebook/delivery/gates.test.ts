import { afterEach, expect, test } from 'vitest';
import { actions } from '../../common/constants/actions.ts';
import { networkType } from '../../common/constants/network.ts';
import { getFirmwareVersionMotionNotify, getFirmwareVersionOffset, getFirmwareVersionSRSS } from './gates.ts';

afterEach(() => {
  delete window.nativeBridge;
});

test.each([
  ['true', 'true'],
  ['false', 'false'],
  ['', 'false'],
  ['unknown', 'false'],
  [new Error('No answer'), ''],
])('the shell says %j of a firmware, and the gates %j', async (said, answer) => {
  window.nativeBridge = {
    exec(success, error, _service, action) {
      if (action === actions.GET_NETWORK_TYPE) success(networkType.HOME_NETWORK);
      else if (said instanceof Error) error(said);
      else success(said);
    },
  };
  for (const gate of [getFirmwareVersionSRSS, getFirmwareVersionOffset, getFirmwareVersionMotionNotify])
    expect(await gate('uuid:Socket')).toBe(answer);
});
