/**
 * A screen that slides in over the app, and out again by its own buttons, the phone's back button or a lost network.
 *
 * It lives as long as its widget, and each showing renders it afresh.
 */

import type { TemplateDelegate } from 'handlebars';
import $ from 'jquery';
import type { NetworkStatus } from '../../../common/constants/network.ts';
import '../../../../css/overlay.css';
import { closePickers } from '../../../../components/wheel_picker/open.ts';
import { pause } from '../../../common/pause.ts';
import type { Alert, AlertOptions } from '../../features/alert/notIos.ts';
import { EASE_IN, Movement, type Step } from '../../libs/movement.ts';
import { Model, View, type ViewOptions } from '../../plugins/view.overrides.ts';

declare module '../../imra/sandbox.ts' {
  interface SandboxEvents {
    finishOpen: [];
    finishClose: [];
    /** An overlay was left without saving. */
    undo: [];
  }
}

export interface OverlayOptions extends ViewOptions {
  /** What the overlay slides over. Without it, the part of the app that the widget is in. */
  parentElement?: JQuery | HTMLElement;
  parentView?: View;
  /** Every option becomes a member of the view. */
  [name: string]: unknown;
}

export interface CloseOptions {
  /** The person wants nothing changed: the sandbox tells "undo". */
  cancel?: boolean;
}

const SLIDE_TIME = 300;
const LEFT: Keyframe = { translate: '-100%' };
const RIGHT: Keyframe = { translate: '100%' };
const HERE: Keyframe = { translate: '0' };

export interface OverlayView {
  afterInitialize?(): void;
  /** Before the slide in. */
  beforeOpen?(): void;
  /** With the template in place. */
  afterRender?(): void;
  /** After the slide in, and then `listen`: what it hears with `listenTo` ends when the overlay closes. */
  afterOpen?(): void;
  listen?(): void;
  endListening?(): void;
  /** After the slide out. The way to put back what was changed, when it was cancelled. */
  afterClose?(how: CloseOptions): void;
}

// biome-ignore lint/suspicious/noUnsafeDeclarationMerging: overlays fill in the hooks of the interface
export class OverlayView extends View {
  declare template: TemplateDelegate;
  /**
   * The widget's model, with an undo state of its own: `preserveState` when the overlay opens, `undo` when the person
   * changes their mind.
   */
  declare modelToSave: Model;
  declare parentElement?: JQuery | HTMLElement;
  declare parentView?: View;
  declare duration: number;
  declare isRendered: boolean;
  /** From the beginning of the slide in to the end of the slide out. */
  declare isOnScreen: boolean;
  declare confirmOptions?: AlertOptions;
  declare confirmDialog?: Alert;
  declare confirmDialogTimer?: ReturnType<typeof setTimeout>;
  declare private $covered: JQuery;
  /** Where a keyboard, or a screen reader, goes on when the overlay has closed. */
  declare private focused: HTMLElement | null;
  /** How it is being closed, while it is. */
  declare private leaving?: CloseOptions | undefined;
  /** Counts the slides. One that was overtaken by another does nothing more. */
  declare private turn: number;

  get type(): string {
    return 'overlay';
  }

  /** Classes of the element. "noMainHeader" covers the app's header too, "noScroll" keeps the content still. */
  get viewName(): string {
    return 'settings';
  }

  /** Milliseconds between `beforeOpen` and the slide. */
  get waitTime(): number {
    return 0;
  }

  override initialize(options: OverlayOptions = {}): void {
    Object.assign(this, options);
    if (!options.sandbox) throw new Error('you need to pass the sandbox to any child views');
    this.sandbox.model ??= new Model();
    this.model ??= this.sandbox.model;
    this.modelToSave = shareModel(this.sandbox.model);
    this.isRendered = false;
    this.isOnScreen = false;
    this.turn = 0;
    this.$el.addClass(this.viewName).attr('tabindex', -1);
    this.afterInitialize?.();
    this.duration = SLIDE_TIME;
  }

  /** Shows the overlay. One that is there already gets its content anew. */
  initialRender(): void {
    const { $el, sandbox } = this;
    if (this.leaving) this.finishClose(this.leaving);
    if (!this.isOnScreen) this.$covered = this.findCovered();
    if (!$el.hasClass('overlay')) $el.addClass([sandbox.name, 'smart-overlay', `overlay-${sandbox.name}`]);
    $el.attr('id', `overlay-${this.cid}`).empty().append(this.i18n(this.template));
    const header = $el.hasClass('noMainHeader') ? 0 : $('#headerComponent').outerHeight();
    $el.css('top', header || '');
    if (!this.isOnScreen) $el.css('translate', '100%').appendTo(document.body);
    this.isRendered = true;
    this.render();
    this.afterRender?.();
    this.bindModel();
    this.open();
  }

  /** Changes what the overlay slides over, or back to. */
  setPreviousElement(element: JQuery | HTMLElement): void {
    this.parentElement = element;
    if (this.isOnScreen) this.$covered = $(element as HTMLElement);
  }

  /** Holds for one opening and the closing after it. */
  setDuration(milliseconds: number): void {
    this.duration = milliseconds;
  }

  async open(): Promise<void> {
    if (this.isOnScreen) return;
    this.isOnScreen = true;
    this.focused = document.activeElement as HTMLElement | null;
    this.turn += 1;
    const { turn, waitTime } = this;
    this.listenTo(this.sandbox, 'global.onNetworkChanged', this.closeWithoutNetwork);
    this.listenTo(this.sandbox, 'stop', this.closeWithWidget);
    this.backButton();
    this.beforeOpen?.();
    if (waitTime) await pause(waitTime);
    if (turn !== this.turn) return;
    this.$el.css('translate', '');
    this.el.focus({ preventScroll: true });
    this.$covered.css('translate', '-100%').prop('inert', true);
    await this.slide(RIGHT, HERE, HERE, LEFT);
    if (turn === this.turn) this.finishOpen();
  }

  finishOpen(): void {
    this.checkRules();
    this.afterOpen?.();
    this.delegateEvents();
    this.listen?.();
    this.sandbox.emit('finishOpen');
  }

  backButton(): void {
    const { uiInterface } = this.sandbox;
    this.addBackButtonCommand({
      key: 'cancel',
      callback: () => uiInterface.dismissSettings(this, { cancel: true }),
    });
  }

  /** The first step of every closing. */
  backClose(): void {}

  /** As the listener of a tap, or with options. */
  async close(how: CloseOptions | JQuery.Event = {}): Promise<void> {
    if ('preventDefault' in how) how.preventDefault();
    if (!this.isOnScreen || this.leaving) return;
    this.leaving = how as CloseOptions;
    this.turn += 1;
    const { turn } = this;
    closePickers();
    this.backClose();
    // Whoever closes the overlay first does what it was doing.
    await null;
    this.removeBackButtonCommand();
    await this.slide({}, RIGHT, {}, HERE);
    if (turn === this.turn) this.finishClose(this.leaving);
  }

  finishClose(how: CloseOptions = {}): void {
    const { sandbox } = this;
    this.turn += 1;
    this.leaving = undefined;
    this.isOnScreen = false;
    this.$covered.css('translate', '').prop('inert', false);
    this.focused?.focus({ preventScroll: true });
    sandbox.processedView?._clearActiveAndOpen(this.$el);
    sandbox.emit('finishClose');
    this.stopListening();
    this.endListening?.();
    this.undelegateEvents();
    this.unbindModel();
    if (how.cancel) sandbox.emit('undo');
    this.afterClose?.(how);
    this.$el.remove();
    this.duration = SLIDE_TIME;
  }

  createConfirmDialog(options: AlertOptions = {}): void {
    this.confirmOptions = {
      title: this.i18n('settings.confirmTitle'),
      message: this.i18n('settings.confirmMessage'),
      buttonLabels: this.i18n('settings.confirmLabels'),
      ...options,
    };
  }

  openConfirmDialog(): void {
    const { confirmCallback, cancelCallback, ...options } = this.confirmOptions ?? {};
    const end = (callback?: () => void) => () => {
      this.removeBackButtonCommand('confirm');
      callback?.();
    };
    const dialog = new this.sandbox.dom.Alert({
      ...options,
      confirmCallback: end(confirmCallback),
      cancelCallback: end(cancelCallback),
    });
    this.confirmDialog = dialog;
    this.addBackButtonCommand({ key: 'confirm', callback: () => dialog.cancel() });
  }

  stopConfirmDialog(): void {
    clearTimeout(this.confirmDialogTimer);
    delete this.confirmDialogTimer;
  }

  /** Nothing in the app needs it. */
  startConfirmDialog(): void {}

  private findCovered(): JQuery {
    const { parentElement, parentView } = this;
    const $drawer = parentView?.$el ?? $();
    const $part = $drawer.closest('.container').add($drawer.parent().parent()).first();
    const $covered = parentElement ? $(parentElement as HTMLElement) : $part;
    if ($covered.length) return $covered;
    throw new Error(
      'You need to set an element to transition from. options.parentElement OR this.setPreviousElement',
    );
  }

  private closeWithoutNetwork({ isNetworkenabled }: NetworkStatus): void {
    if (isNetworkenabled) return;
    this.confirmDialog?.cancel();
    this.setDuration(0);
    this.close();
  }

  /** There is no time for a slide: the widget hears nothing after this. */
  private closeWithWidget(): void {
    closePickers();
    if (!this.leaving) this.backClose();
    this.stopConfirmDialog();
    this.confirmDialog?.cancel();
    this.removeBackButtonCommand();
    this.finishClose(this.leaving ?? { cancel: true });
  }

  private async slide(
    from: Keyframe,
    to: Keyframe,
    coveredFrom: Keyframe,
    coveredTo: Keyframe,
  ): Promise<void> {
    const covered = this.$covered.get(0)!;
    if (!this.duration) return;
    const steps: Step[] = [
      [this.el, from, to],
      [covered, coveredFrom, coveredTo],
    ];
    await new Movement(steps, this.duration, this.leaving && EASE_IN).ended;
  }
}

/** Attributes and listeners are the model's; only what is set on the handle itself, such as its undo state, isn't. */
function shareModel(model: Model): Model {
  const events = model as { _events?: object };
  events._events ??= {};
  return Object.create(model);
}
