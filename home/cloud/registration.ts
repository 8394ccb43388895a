import type { Home } from '../home.ts';
import { escapeXml } from './device_list.ts';
import type { CloudAnswer } from './index.ts';

const record = (uniqueId: string, homeId: string): string => {
  const fields = {
    smartDeviceId: '40817',
    description: 'Phone',
    uniqueId,
    privateKey: 'simulated',
    status: 'Enabled',
    homeId,
    reUnionKey: '1',
    reUnionKeyTS: '1',
  };
  return `<smartDevice>${Object.entries(fields)
    .map(([name, value]) => `<${name}>${escapeXml(value)}</${name}>`)
    .join('')}</smartDevice>`;
};

/** What the device that was just set up is registered as. */
export function registration({ state }: Home): CloudAnswer {
  const records = { registered: ['1'], homeless: [''], two: ['1', '1'], none: [] } as Record<
    string,
    string[]
  >;
  const homeIds = records[state.registration];
  if (state.registration === 'silent') return { xml: '', isSilent: true };
  if (!homeIds) return { status: Number(state.registration), xml: '' };
  return {
    xml: `<smartDevices>${homeIds.map((id, at) => record(`phone-${at}`, id)).join('')}</smartDevices>`,
  };
}
