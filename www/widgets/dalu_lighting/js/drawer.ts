/*
 * Tells the shared drawer which views it can load, the summary inside it and the settings as an
 * overlay, and starts with the summary.
 */
import { DrawerMasterView, type LoadedView } from '../../../js/app/extensions/views/drawerMaster.ts';
import { Settings } from './settings.ts';
import { Summary } from './summary.ts';

export class Drawer extends DrawerMasterView {
  override get loadedViews(): Record<string, LoadedView> {
    return {
      summary: { view: Summary, viewType: 'drawer' },
      settings: { view: Settings, viewType: 'overlay' },
    };
  }

  override render(): this {
    this.changeView('summary');
    return this;
  }
}
