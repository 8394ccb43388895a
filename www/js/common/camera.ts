import { daluSorvik, daluTavrel, daluTavrelHDv1, daluTavrelHDv2 } from './constants/device_types.ts';

/** A camera's friendly name may carry more fields behind a ";" or a ",". */
export function extractTavrelName(name: string): string {
  const end = [';', ','].map(mark => name.lastIndexOf(mark)).find(place => place > 0);
  return name.slice(0, end);
}

const cameraTypes: string[] = [
  daluTavrel.TYPE,
  daluTavrel.REMOTE_TYPE,
  daluSorvik.TYPE,
  daluSorvik.REMOTE_TYPE,
  daluTavrelHDv1.REMOTE_TYPE,
  daluTavrelHDv2.REMOTE_TYPE,
];

export const isCamDevice = (type: string): boolean => cameraTypes.includes(type) || type.includes('Tavrel');
