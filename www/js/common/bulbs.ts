/** Bulbs and sensors behind the bridge, told apart by model code. */
import { ledModelcode, sensorModelOf } from './constants/bridge_devices.ts';

/** Makers write them in their own ways. */
export const asCode = (modelCode: string): string => modelCode.trim().toLowerCase();

const bulbCodes = new Set(Object.values(ledModelcode).map(asCode));

export const isSupportedLedModelCode = (modelCode: string): boolean => bulbCodes.has(asCode(modelCode));

export const isSupportedTamaruModelCode = (modelCode: string): boolean => Boolean(sensorModelOf(modelCode));
