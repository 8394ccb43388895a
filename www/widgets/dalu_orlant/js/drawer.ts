/*
 * A drawer with a single view: render switches to the summary by the key under which loadedViews
 * offers it.
 */
import { DrawerMasterView, type LoadedView } from '../../../js/app/extensions/views/drawerMaster.ts';
import { Summary } from './summary.ts';

export class Drawer extends DrawerMasterView {
  override get loadedViews(): Record<string, LoadedView> {
    return { summary: { view: Summary, viewType: 'drawer' } };
  }

  override render(): this {
    this.changeView('summary');
    return this;
  }
}
