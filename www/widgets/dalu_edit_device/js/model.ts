import { DaluDeviceModel } from '../../../js/app/extensions/models/devicemodel.ts';
import type { Rules } from '../../../js/app/libs/validation.ts';
import { nameRules } from './name_rules.ts';

declare module '../../../js/app/imra/sandbox.ts' {
  interface Sandbox {
    /** The widget is a partner's appliance. Known from the moment its editor has opened. */
    isZiziziDevice?: boolean;
  }
}

/** What is being typed, apart from the device's own model: the tile shows nothing of it until the device has it. */
export class Model extends DaluDeviceModel {
  /** The name that the editor opened with. A tile may show another than the record has. */
  private readonly givenName: string = this.get('friendlyName');

  override defaults() {
    return { friendlyName: '', icon: '', pluginID: '', iconVersion: '' };
  }

  /** Devices come with names that break the rules, and may keep them. */
  override validation = (): Rules => ({
    friendlyName: this.isRenamed ? nameRules(this.sandbox, this.sandbox.isZiziziDevice) : [],
  });

  private get isRenamed(): boolean {
    return ![this.givenName, this.baseObject.properties['friendlyName']].includes(this.get('friendlyName'));
  }
}
