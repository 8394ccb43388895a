/**
 * The frame of the widget app, and what stands in it.
 *
 * The part of the address after "#" says which page that is. The shell enters here too: what it tells about the
 * phone becomes events that all widgets hear.
 */
import Backbone from 'backbone';
import $ from 'jquery';
import { PlainView } from '../../js/app/extensions/viewtype.ts';
import { hearPhone } from '../../js/app/libs/shellReports.ts';
import { exec } from '../../js/common/bridge.ts';
import { actions } from '../../js/common/constants/actions.ts';
import { plugins } from '../../js/common/constants/services.ts';
import { openPage } from '../../js/common/pages.ts';
import { onNewDevice } from '../../js/common/whereabouts.ts';
import styles from './css/dalu_router.css?inline';
import { openFrame, openWidget, type Page, type PageType } from './js/pages.ts';
import template from './templates/frame.hbs';

declare global {
  interface Window {
    /** Lets the shell open a page. */
    loadView?: (path: string) => void;
  }
}

declare module '../../js/app/imra/sandbox.ts' {
  interface SandboxEvents {
    'global.showHeaderControls': [];
    'global.hideHeaderControls': [];
    'global.load:finish': [Page];
  }
  interface Sandbox {
    /** Resolves when the header and what else stands around the pages are there. */
    frame?: Promise<Sandbox[]>;
  }
}

const LIST = 'dalu_devices';

/** Addresses come from outside, so they can name these and nothing else. */
const methods = ['showFirmwareUpdate', 'showFirmwareUpdateInProgress'] as const;
type Method = (typeof methods)[number];
const ownPages: readonly string[] = import.meta.env['PAGES'];

export default class DaluRouter extends PlainView {
  static styles = styles;

  declare private $controller: JQuery;
  declare private router: Backbone.Router;
  declare private pages: Map<string, Promise<Page>>;
  declare private current?: Page;
  /** The address that was asked for last. A page that was slow to open shows itself only if that is still its own. */
  declare private wanted?: string;
  /** The address of what is on the screen. */
  declare private shown?: string;

  override initialize(): void {
    this.$el.addClass(this.name).append(this.i18n(template));
    this.$controller = this.$('#controller');
    this.pages = new Map();
    this.sandbox.frame = this.sandbox.start(this.$el);
    this.listen();
    this.route();
  }

  private listen(): void {
    window.loadView = path => this.go(path);
    hearPhone(this.sandbox);
    onNewDevice(() => this.go('externalPage/index'));
    // Whatever the address: other pages return to the list by the one that they have left.
    this.addBackButtonCommand({ key: 'closeApplication', callback: () => this.exit(), isLasting: true });
  }

  /** The end of the app would cut off what a spinner waits for, such as a change of the rules. */
  private exit(): void {
    if (!this.sandbox.uiInterface.isBusy()) exec(null, null, plugins.APP, actions.EXIT_APP);
  }

  private route(): void {
    const openAs = (type: PageType) => (name: string, method: string | null) =>
      this.open(name, method, () =>
        openWidget(
          this.sandbox,
          name,
          type,
          type === 'fullscreen' ? document.body : this.$controller.get(0)!,
        ),
      );
    this.router = new Backbone.Router({
      routes: {
        '': () => this.home(),
        'iframe/:path': (address: string) =>
          this.open(address, null, () => openFrame(address, this.$controller.get(0)!)),
        'page/:widget(/:method)': openAs('page'),
        'fullscreen/:widget(/:method)': openAs('fullscreen'),
        'card/:widget(/:method)': openAs('card'),
        'externalPage/*page': (name: string | null) => {
          const path = `${name}.html`;
          if (!ownPages.includes(path)) return this.home();
          // Otherwise the way back would only lead there again.
          this.router.navigate(this.shown ?? `page/${LIST}`, { replace: true });
          openPage(path);
        },
      },
    });
    const { history } = Backbone;
    history.getHash = () => {
      const address = location.hash.slice(1);
      try {
        decodeURIComponent(address);
        return address;
      } catch {
        // One that can't be read leads where none does.
        return '';
      }
    };
    history.start();
  }

  /** The list takes the place of the bare address in the history: going back would only lead here again. */
  private home(): void {
    this.go(`page/${LIST}`, { replace: true });
  }

  private go(path: string, { replace = false } = {}): void {
    this.router.navigate(path, { trigger: true, replace });
  }

  private async open(key: string, method: string | null, load: () => Promise<Page>): Promise<void> {
    const address = Backbone.history.getFragment();
    this.wanted = address;
    if (method === 'showFirmwareUpdate') $('#lookingForDevices').prop('hidden', true);
    const known = this.pages.get(key);
    const opening = known ?? load();
    this.pages.set(key, opening);
    try {
      const page = await opening;
      if (known) page.refresh?.();
      if (this.wanted !== address) return;
      this.goTo(
        page,
        key,
        methods.find(name => name === method),
      );
      this.shown = address;
    } catch (error) {
      console.warn('dalu_router:', error);
      this.pages.delete(key);
      // The address tells again what is on the screen, and the page can be tried once more.
      if (this.wanted !== address) return;
      if (this.shown) this.go(this.shown, { replace: true });
      else this.home();
    }
  }

  private goTo(page: Page, key: string, method?: Method): void {
    this.current?.$el.addClass('offscreen');
    page.$el.toggleClass('offscreen', Boolean(method));
    if (method) (page.sandbox?.view as Partial<Record<Method, () => void>> | undefined)?.[method]?.();
    const isList = key === LIST && !method;
    this.sandbox.emit(isList ? 'global.showHeaderControls' : 'global.hideHeaderControls');
    this.current = page;
    this.sandbox.emit('global.load:finish', page);
  }
}
