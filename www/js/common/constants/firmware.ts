import { whole } from '../numbers.ts';

/** How far a device is with new firmware: its `fwStatus`. */
export const codes = {
  DOWNLOADING: 0,
  DOWNLOADED: 1,
  DOWNLOAD_FAILED: 2,
  UPGRADING: 3,
  UPGRADED: 4,
  UPGRADE_FAILED: 5,
  UPGRADE_BROKEN: 6,
  WAITING: 7,
} as const;

export type Code = (typeof codes)[keyof typeof codes];

/** Each in the order in which they have the say on a group's tile. */
export const RUNNING: Code[] = [codes.UPGRADING, codes.DOWNLOADED, codes.DOWNLOADING, codes.WAITING];
export const FAILED: Code[] = [codes.UPGRADE_FAILED, codes.UPGRADE_BROKEN, codes.DOWNLOAD_FAILED];

export const isRunning = (code?: Code): boolean => RUNNING.includes(code!);
export const isFailure = (code?: Code): boolean => FAILED.includes(code!);
export const hasEnded = (code?: Code): boolean => code === codes.UPGRADED || isFailure(code);

/** Codes come as numbers or as their text. An idle device may have none. */
export const readCode = (given: unknown): Code | undefined =>
  Object.values(codes).find(code => code === whole(given));
