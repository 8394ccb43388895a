/**
 * A widget's drawer: it knows the widget's screens by name and shows the one that suits the device.
 *
 * A screen is a page, which fills the drawer, or an overlay, which slides in over the app. Each is made when it is
 * first shown, and stays.
 */
import '../../../../css/drawer.css';
import type { Sandbox } from '../../imra/sandbox.ts';
import { View, type ViewOptions } from '../../plugins/view.overrides.ts';
import type { DaluDeviceModel } from '../models/devicemodel.ts';
import type { DrawerBaseView } from './drawerBase.ts';
import type { OverlayView } from './overlay.ts';
import { ProcessedView } from './processedview.ts';

type ScreenOptions = ViewOptions<DaluDeviceModel> & { parentView: View };
type Screen = DrawerBaseView | OverlayView;

export interface LoadedView {
  view: new (options: ScreenOptions) => Screen;
  viewType: 'drawer' | 'overlay';
}

declare module '../../imra/sandbox.ts' {
  interface SandboxEvents {
    'drawer.change': [];
    renderGroupList: [$grouplist: JQuery];
    changeView: [name: string];
    resetTimer: [];
    'global.drawer:open': [];
    'global.drawer:close': [];
  }
  interface Sandbox {
    /** A timer runs on the device, and the drawer shows it. */
    isTimerSet?: boolean;
  }
}

interface Rendered {
  sandbox: Sandbox;
  $el: JQuery;
}

const REPORTS = 'syncFromCache syncFromSubscription syncDeviceAndStatus save';

export interface DrawerMasterView {
  /** Shows the page that suits the device, with `changeView`. Runs as it opens, and with all news while it is open. */
  render(): this;
  /** Lets more events choose the page anew. */
  changeViewListener?(): void;
}

// biome-ignore lint/suspicious/noUnsafeDeclarationMerging: drawers fill in the hooks of the interface
export class DrawerMasterView extends View<DaluDeviceModel> {
  declare options: ViewOptions;
  declare childViews: Record<string, Screen>;
  /** The screen that was shown last. */
  declare activeView?: Screen | undefined;
  /** The name of the page in the drawer. */
  declare currentView?: string;
  declare drawerIsOpen: boolean;
  declare $grouplist?: JQuery;
  /** An overlay is over the page, or has yet to put back what it changed. */
  declare private isCovered?: boolean;

  /** The widget's screens, by name. */
  get loadedViews(): Record<string, LoadedView> {
    return {};
  }

  override initialize(options: ViewOptions = {}): void {
    if (!options.sandbox) throw new Error('you need to pass the sandbox to any child views');
    this.options = options;
    this.model = this.sandbox.model as DaluDeviceModel;
    this.childViews = {};
    this.drawerIsOpen = false;
    this.$el.addClass('smart-drawer').attr('id', this.cid);
    this.listen();
    this.changeViewListener?.();
  }

  listen(): void {
    const { sandbox } = this;
    sandbox.on('renderGroupList', ($grouplist: JQuery) => this.renderGroupList($grouplist));
    sandbox.on('widgetTemplate', (rendered: Rendered) => this.setWidgetTemplate(rendered));
    sandbox.on('drawer.beforeOpen', () => this.build());
    sandbox.on('drawer.open', () => {
      sandbox.emit('global.drawer:open');
      this.drawerIsOpen = true;
      this.openListen();
      this.showAgain();
    });
    sandbox.on('drawer.close', () => {
      sandbox.emit('global.drawer:close');
      this.drawerIsOpen = false;
      this.stopListen();
      this.page?.stopView();
    });
    sandbox.on('finishClose', async () => {
      // The overlay first undoes what was cancelled.
      await null;
      if (this.drawerIsOpen) this.showAgain();
    });
    // An overlay was left without saving: what had been picked beside it goes too.
    sandbox.on('undo', () => sandbox.processedView?._clearActiveAndOpen(this.$el));
  }

  /** Most drawers of a list are never opened, so they have no page before they need one. */
  build(): void {
    if (!this.page) this.render();
  }

  /** What is heard only while the drawer is open. */
  openListen(): void {
    this.stopListen();
    this.listenTo(this.model, REPORTS, this.sync);
    this.listenTo(this.sandbox, 'changeView', this.changeView);
    this.listenTo(this.sandbox, 'resetTimer', this.resetTimer);
  }

  stopListen(): void {
    this.stopListening(this.model, REPORTS, this.sync);
    this.stopListening(this.sandbox);
  }

  /** A group's members stand below the controls that they share. */
  renderGroupList($grouplist: JQuery): void {
    this.$grouplist = $grouplist;
    this.$('section.content').append($grouplist);
  }

  setWidgetTemplate({ sandbox, $el }: Rendered): void {
    sandbox.processedView = new ProcessedView({ sandbox, $el, activeView: this.activeView });
  }

  resetTimer(): void {
    this.sandbox.isTimerSet = false;
    if (this.drawerIsOpen) this.render();
  }

  fetch(): void {}

  sync(): void {
    if (this.drawerIsOpen) this.render();
    this.sandbox.emit('drawer.change');
  }

  /** Nothing in the app needs it. */
  destroyDrawers(): void {
    this.page?.stopView();
    this.childViews = {};
    delete this.currentView;
  }

  changeView(name: string): void {
    const loaded = this.loadedViews[name];
    if (!loaded) throw new Error(`The drawer of "${this.sandbox.name}" has no view "${name}"`);
    if (loaded.viewType === 'overlay') this.showOverlay(this.screen(name) as OverlayView);
    else if (name === this.currentView) this.showPage();
    else this.turnTo(name);
  }

  private screen(name: string): Screen {
    const { sandbox, childViews } = this;
    childViews[name] ??= new this.loadedViews[name]!.view({ sandbox, parentView: this });
    return childViews[name];
  }

  /** The page stands still under an overlay, and goes on when that has closed. */
  private showOverlay(overlay: OverlayView): void {
    this.page?.stopView();
    this.isCovered = true;
    this.activeView = overlay;
    overlay.initialRender();
  }

  private turnTo(name: string): void {
    this.page?.stopView();
    const overlay = this.isCovered ? this.activeView : undefined;
    const page = this.screen(name) as DrawerBaseView;
    this.currentView = name;
    this.activeView = page;
    // Pages keep what was bound to their elements.
    this.$el.contents().detach();
    this.$el.append(page.$el);
    page.initialRender(name);
    page.renderOnce?.();
    if (overlay) this.activeView = overlay;
    this.showPage();
  }

  /** A page that shows already goes on, with its timers, its open pickers and the rules that it waits for. */
  private showPage(): void {
    if (!this.drawerIsOpen || this.isCovered) return;
    if (this.page?.isShown) this.page.bindModel();
    else this.page?.show();
  }

  private showAgain(): void {
    const overlay = Object.values(this.childViews).find(
      screen => 'isOnScreen' in screen && screen.isOnScreen,
    );
    this.isCovered = Boolean(overlay);
    this.activeView = overlay ?? this.page;
    this.render();
    this.showPage();
  }

  private get page(): DrawerBaseView | undefined {
    return this.childViews[this.currentView ?? ''] as DrawerBaseView | undefined;
  }
}
