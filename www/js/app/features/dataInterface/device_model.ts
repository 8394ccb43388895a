import type { Values } from '../../../common/device_record.ts';
import type { Model } from '../../plugins/view.overrides.ts';

/** What the data interface needs of a device's model. */
export interface DeviceModel extends Model {
  /** The service of the device that its state belongs to. */
  eventService: string;
  setCommand: string;
  getCommand: string;
  /** Turns values into what the cloud service calls them. */
  mapToRemote?(data: Values): Values;
  /** Names the attributes that the cloud service takes. */
  validation?: object | (() => object);
  /** Where `cloudInterface` posts to. */
  cloudUrl?: string;
  hasRules?: boolean;
  isRemoteEnabled?: boolean;
  /** Takes the device's own word. */
  report(values: Values): void;
  saveToCache(): PromiseLike<unknown>;
}
