import type { Clock } from '../clock.ts';
import type { Devices } from '../devices/devices.ts';

export type Registration =
  'registered' | 'homeless' | 'two' | 'mixed' | 'none' | '400' | '403' | '503' | 'silent';

export const cloudSettings = () => ({
  cloudAvailable: true,
  /** What a new device says of its registration: "S" when all went well. */
  remoteStatus: 'S',
  /** What the cloud says of it. */
  registration: 'registered' as Registration,
});

export type CloudSettings = ReturnType<typeof cloudSettings>;

/** What the cloud service knows of a home. */
export interface Known {
  settings: CloudSettings;
  clock: Clock;
  devices: Devices;
}

export interface CloudAnswer {
  status?: number;
  xml: string;
  /** The service never answers. */
  isSilent?: boolean;
}

/** One of the service's addresses. It gets the rest of the path, and the body that was sent. */
export type Address = (known: Known, rest: string, body: string) => CloudAnswer;
