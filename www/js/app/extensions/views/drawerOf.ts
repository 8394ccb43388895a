import { DrawerMasterView, type LoadedView } from './drawerMaster.ts';

/** The drawer of these pages and overlays, by their names. It shows the first, unless `render` is overridden. */
export function drawerOf(views: Record<string, LoadedView['view']>): typeof DrawerMasterView {
  const loadedViews = Object.fromEntries(
    Object.entries(views).map(([name, view]) => [name, { view, viewType: view.prototype.type }]),
  );
  return class extends DrawerMasterView {
    override get loadedViews(): Record<string, LoadedView> {
      return loadedViews;
    }

    override render(): this {
      this.changeView(Object.keys(views)[0]!);
      return this;
    }
  };
}
