/**
 * The drawer under a tile: short as a peek, or as long as the screen below the tile.
 *
 * It lies in the list, between its tile and the next one, and the browser lays it out with the rest. So devices
 * can come and go, and the list can scroll, while it is open. What moves is only the look of things on their way.
 */
import $ from 'jquery';
import { throttle } from 'underscore';
import { quietly } from '../../../common/promises.ts';
import { Movement, type Step, scrollerOf, ways } from '../../libs/movement.ts';
import { View } from '../../plugins/view.overrides.ts';

declare module '../../imra/sandbox.ts' {
  interface SandboxEvents {
    'drawer.beforeOpen': [];
    'drawer.open': [];
    'drawer.finishOpen': [];
    'drawer.close': [];
  }
}

/** A tile, as far as its drawers know it. */
export interface DrawerTile extends View {
  /** The widget's root view, which has the drawer. */
  parentView?: { $drawerParentView?: JQuery } | undefined;
  isDrawerOpen?: boolean;
}

export interface DrawerOptions {
  view: DrawerTile;
  el: JQuery;
  /** What is tapped to open the drawer. A tile that sees to its taps itself gives an element that isn't there. */
  target?: JQuery;
}

const FULL_TIME = 400;
const PEEK_TIME = 200;

/** Only one drawer of the page is open, or on its way out. */
let current: Accordion | undefined;

export class Accordion extends View {
  declare view: DrawerTile;
  declare $drawer: JQuery;
  /** Nothing opens while the list is being edited. */
  declare isStopped: boolean;
  declare isAnimating: boolean;
  declare private movement?: Movement;
  /** Where on the screen the tile was when it was tapped. There it returns. */
  declare private place: number;
  /** How far the list was scrolled when the peek had opened. */
  declare private peekScroll: number;

  constructor(options: DrawerOptions) {
    super(options as object);
  }

  override initialize({ view, target }: Partial<DrawerOptions>): void {
    if (!view) throw new Error('you need to pass the view');
    this.view = view;
    this.$drawer = view.parentView?.$drawerParentView ?? this.$el.next();
    this.$drawer.prop('hidden', true);
    this.$('.description')
      .attr({ role: 'button', tabindex: 0, 'aria-expanded': 'false' })
      .on('keydown', event => {
        if (event.key !== 'Enter' && event.key !== ' ') return;
        event.preventDefault();
        event.currentTarget.click();
      });
    view.sandbox.on('stop', () => {
      if (this.isOpen) this.finishCloseAnimation();
    });
    const toggle = throttle(() => this.toggle(), 1000, { trailing: false });
    (target ?? this.$('.description')).on('tap', event => {
      event.preventDefault();
      event.stopPropagation();
      toggle();
    });
  }

  get isOpen(): boolean {
    return current === this && !this.isClosing;
  }

  private get isClosing(): boolean {
    return this.$drawer.hasClass('closing');
  }

  get isPeek(): boolean {
    return this.$drawer.hasClass('isPeekaboo');
  }

  /**
   * Opens or closes the drawer, or turns one back that is on its way out. A peek comes from the power button;
   * without it an open peek grows.
   */
  toggle(_event?: unknown, isPeek = false): void {
    if (this.isStopped || (this.isAnimating && !this.isClosing)) return;
    if (!this.isOpen) quietly(this.show(isPeek));
    else if (this.isPeek && !isPeek) quietly(this.openFromPeekaboo());
    else this.close(isPeek);
  }

  /** Rejects while the list is edited or another drawer is open. */
  open(isPeek = false): Promise<void> {
    const isFree = !this.isStopped && (!current?.el.isConnected || current.isClosing);
    return quietly(isFree ? this.show(isPeek) : Promise.reject(new Error('the drawer can not open')));
  }

  /** Resolves when the drawer is away, and rejects when it wasn't open. */
  close(isPeek = false): Promise<void> {
    window.devicelistEvents?.emit('smartDrawer.beforeClose');
    const closing = this.isOpen ? this.hide(isPeek) : Promise.reject(new Error('the drawer is not open'));
    window.devicelistEvents?.emit('smartDrawer.afterClose');
    return quietly(closing);
  }

  stopControl(): void {
    this.isStopped = true;
    this.close();
  }

  startControl(): void {
    this.isStopped = false;
  }

  /** Closes the drawer of another tile. What can be seen of it fills the room that the list is still giving up. */
  checkForOpen(): void {
    if (current !== this) current?.giveWay();
  }

  /** The header, the footer or the tile may have changed since the drawer was fitted between them. */
  calculate(): void {
    if (this.isOpen) this.fit();
  }

  /** Puts the drawer away, whatever it is doing. */
  finishCloseAnimation(): Promise<void> {
    this.movement?.cancel();
    this.putAway();
    this.endOpen();
    return Promise.resolve();
  }

  private putAway(): void {
    this.$drawer.prop('hidden', true).removeAttr('aria-hidden').removeClass('open isPeekaboo closing');
  }

  private async giveWay(): Promise<void> {
    const { seen } = this;
    this.movement?.cancel();
    this.endOpen();
    // Only its look is left.
    this.$drawer.addClass('closing').attr('aria-hidden', 'true');
    this.movement = new Movement(this.slide(seen, 0), FULL_TIME);
    if (await this.movement.ended) this.putAway();
  }

  /** All closings come here. */
  private endOpen(): void {
    this.view.removeBackButtonCommand('closeDrawer');
    this.$el.removeClass('hasDrawer').find('.drawerArrow, .description').removeClass('open');
    this.$('.description').attr('aria-expanded', 'false');
    this.isAnimating = false;
    this.view.isDrawerOpen = false;
    if (current === this) current = undefined;
    this.view.sandbox.emit('drawer.close');
  }

  /** Lets an open peek become the full drawer. */
  async openFromPeekaboo(): Promise<void> {
    if (this.isScrolledOn) this.place = this.item.getBoundingClientRect().top;
    await this.move(FULL_TIME, () => {
      this.$drawer.removeClass('isPeekaboo');
      this.showFull();
    });
  }

  /** A person has gone on in the list since the peek opened, and wants to stay there. */
  private get isScrolledOn(): boolean {
    return this.isPeek && scrollerOf(this.el).scrollTop !== this.peekScroll;
  }

  /** The tile's item in the list. A group's visible tile lies deeper in it. */
  private get item(): HTMLElement {
    const root = this.el.parentElement!;
    return root.classList.contains('isGroupMember') ? root.parentElement! : root;
  }

  private async show(isPeek: boolean): Promise<void> {
    const { view, $drawer } = this;
    if (current !== this) this.place = this.item.getBoundingClientRect().top;
    this.fit();
    view.sandbox.emit('drawer.beforeOpen');
    const isShown = await this.move(isPeek ? PEEK_TIME : FULL_TIME, () => {
      this.checkForOpen();
      if (current === this) this.endOpen();
      current = this;
      view.isDrawerOpen = true;
      // Before the page comes, whose own commands belong above it.
      view.addBackButtonCommand({ key: 'closeDrawer', callback: () => this.close(this.isPeek) });
      $drawer.prop('hidden', false).removeAttr('aria-hidden').removeClass('closing');
      this.$el.addClass('hasDrawer').find('.description').attr('aria-expanded', 'true');
      view.sandbox.emit('drawer.open');
      if (isPeek) {
        $drawer.find('.content').scrollTop(0);
        $drawer.get(0)!.scrollIntoView({ block: 'nearest' });
        this.peekScroll = scrollerOf(this.el).scrollTop;
      } else this.showFull();
    });
    if (!isShown) throw new Error('the drawer was closed on its way');
    $drawer.addClass('open');
    view.sandbox.emit('drawer.finishOpen');
    window.devicelistEvents?.emit('smartDrawer.afterOpen');
  }

  /** A full drawer takes the room that the screen leaves under its tile, also when the phone is turned. */
  private fit(): void {
    const height = (selector: string) =>
      document.querySelector(selector)?.getBoundingClientRect().height ?? 0;
    const footer = $('#footerComponent').hasClass('hideForZizizi') ? 0 : height('.footerTabs');
    const taken = Math.round(height('.main_header') + footer + this.el.offsetHeight);
    this.$drawer.get(0)!.style.setProperty('--drawer-height', `calc(100vh - ${taken}px)`);
  }

  /** The tile goes to the top of the list, so that the drawer has all the room there is. */
  private showFull(): void {
    this.$('.drawerArrow, .description').addClass('open');
    this.item.scrollIntoView({ block: 'start' });
  }

  private async hide(isPeek: boolean): Promise<void> {
    this.view.isDrawerOpen = false;
    const time = isPeek && this.isPeek ? PEEK_TIME : FULL_TIME;
    const { item, isScrolledOn } = this;
    const scroller = scrollerOf(item);
    const now = item.getBoundingClientRect();
    // Whoever has scrolled past the peek is looking at what stands below it.
    const edge = isScrolledOn && now.top < scroller.getBoundingClientRect().top ? 'bottom' : 'top';
    const place = isScrolledOn ? now[edge] : this.place;
    const isAway = await this.move(time, () => {
      this.$drawer.addClass('closing');
      scroller.scrollTop += item.getBoundingClientRect()[edge] - place;
    });
    if (!isAway) return;
    this.putAway();
    this.endOpen();
  }

  /**
   * Changes the list, and lets the drawer and the tiles glide to their new places. Tells whether they came there,
   * or another movement took over.
   */
  private async move(time: number, change: () => void): Promise<boolean> {
    const { seen } = this;
    const steps = ways(scrollerOf(this.el).querySelectorAll('li.isApp'), () => {
      this.movement?.cancel();
      change();
    });
    const end = this.isClosing ? 0 : this.$drawer.get(0)!.offsetHeight;
    this.isAnimating = true;
    this.movement = new Movement([...steps, ...this.slide(seen, end)], time);
    this.movement.deafen();
    const hasEnded = await this.movement.ended;
    if (hasEnded) this.isAnimating = false;
    return hasEnded;
  }

  /** How much of the drawer shows under its tile. */
  private get seen(): number {
    const drawer = this.$drawer.get(0)!;
    const end = drawer.getBoundingClientRect().bottom - this.el.getBoundingClientRect().bottom;
    return drawer.hidden ? 0 : Math.max(0, end);
  }

  /** The drawer's content stands still while its lower edge moves. */
  private slide(from: number, to: number): Step[] {
    const drawer = this.$drawer.get(0)!;
    const edge = (visible: number, direction: 1 | -1): Keyframe => ({
      transform: `translateY(${(drawer.offsetHeight - visible) * direction}px)`,
    });
    return [
      [drawer, edge(from, -1), edge(to, -1)],
      [drawer.firstElementChild!, edge(from, 1), edge(to, 1)],
    ];
  }
}
