/**
 * The base of every model and every view of the widget app.
 *
 * A constructor here runs `initialize` before the class's own fields get their values. So write `events`,
 * `tagName`, `className` and `defaults` as getters or methods, and `declare` the fields that `initialize` sets.
 */
import Backbone from 'backbone';
import type { TemplateDelegate } from 'handlebars';
import $ from 'jquery';
import type { BackButtonCommand } from '../../common/back_button.ts';
import type { Value } from '../../common/text.ts';
import type { Listener as EventListener } from '../imra/ext/mediator.ts';
import type { EventName, Sandbox, SandboxEvents } from '../imra/sandbox.ts';
import { type Bindings, bind } from './bindings.ts';
import type { Drag } from './gestures.ts';
import './gestures.ts';
import { Model, type Slots, textOf } from './model.ts';

export { Model };

Backbone.$ = $;

declare module '../imra/sandbox.ts' {
  interface SandboxEvents {
    /** A template with its texts is about to be put into the page. */
    widgetTemplate: [{ sandbox: Sandbox; $el: JQuery }];
  }
  interface Sandbox {
    /** The class of rules engines, for appliances that keep rules themselves. */
    RulesEngine: new (options: {
      sandbox: Sandbox;
      template: string;
    }) => RulesEngine;
    /** The widget's engine, made by the first of its views that checks rules. */
    rulesEngine?: RulesEngine;
  }
}

/** What views need of a rules engine. */
export interface RulesEngine {
  /** Tells "sync" after each read, "getRulesTimeout" when one takes too long, "saveError" after a failed save. */
  collection: Backbone.Events & { fetch(): PromiseLike<unknown> };
  /** Resolves when the appliance has the templates that its rules are made of. */
  getTemplates(): PromiseLike<unknown>;
}

export type ViewOptions<M extends Model = Model> = Backbone.ViewOptions<M> & { sandbox?: Sandbox };

type Listener = (event: JQuery.TriggeredEvent, drag?: Drag) => void;

/** What a view does on "event selector": a function, or the name of one of its members. */
export type Events = Record<string, Listener | string>;

/** Declared again here, because only then can a class write them as getters. */
// biome-ignore lint/suspicious/noExplicitAny: the library takes no model whose `fetch` is a plain promise
interface BaseView<M extends Model> extends Backbone.View<any> {
  model: M;
  events: Events;
  className: string;
  tagName: string;
  listenTo<Name extends EventName>(
    source: Sandbox,
    name: Name,
    listener: EventListener<SandboxEvents[Name]>,
  ): this;
  listenTo(source: Backbone.Events, names: string, listener: Backbone.EventHandler): this;
  listenTo(source: Backbone.Events, listeners: Backbone.EventMap): this;
}
const BaseView = Backbone.View as unknown as new <M extends Model>(options?: ViewOptions<M>) => BaseView<M>;

const gestures: Partial<Record<string, 'tap' | 'hold' | 'drag'>> = {
  tap: 'tap',
  click: 'tap',
  touch: 'tap',
  press: 'tap',
  down: 'tap',
  up: 'tap',
  pointerdown: 'tap',
  pointerup: 'tap',
  hold: 'hold',
  longpress: 'hold',
  gesturelongpress: 'hold',
  drag: 'drag',
  move: 'drag',
  pointermove: 'drag',
};

/** A second tap so soon is a trembling finger, or an impatient one. */
const TAP_PAUSE = 500;

/** A child widget's place in the page, with its sandbox as soon as it has started. */
export type ChildWidget = JQuery & { sandbox?: Sandbox };

export class View<M extends Model = Model> extends BaseView<M> {
  declare sandbox: Sandbox;
  /** The namespace of the view's texts, where it isn't the widget's. */
  declare name?: string;
  /** What `bindModel` binds when it isn't told. */
  declare bindings?: Bindings;
  /** The text of the widget's rule templates. A view that has it takes part in rules. */
  declare rulesTemplate?: string;
  declare rulesEngine?: RulesEngine;
  declare children: Record<string, ChildWidget>;
  declare $header: JQuery;
  declare $footer: JQuery;
  declare $content: JQuery;
  declare private lastTaps?: WeakMap<Element, number>;
  declare private bound?: Map<string, () => void>;

  override preinitialize(options?: ViewOptions<M>): void {
    if (options?.sandbox) this.sandbox = options.sandbox;
  }

  /**
   * Taps, holds and drags for the events that mean one; others are plain element events.
   * Of several taps that the map has for one element, the first counts.
   */
  override delegate(eventName: string, selector: string, listener: Listener): this {
    const gesture = gestures[eventName];
    if (!gesture) return super.delegate(eventName, selector, listener as Backbone.ViewEventListener);
    const act = (event: JQuery.TriggeredEvent, drag?: Drag) => {
      event.preventDefault();
      if (gesture === 'tap' && !this.isFirstTap(event.currentTarget)) return;
      $(event.currentTarget).trigger('process');
      listener(event, drag);
    };
    return super.delegate(gesture, selector, act as Backbone.ViewEventListener);
  }

  private isFirstTap(element: Element): boolean {
    this.lastTaps ??= new WeakMap();
    const now = performance.now();
    if (now - (this.lastTaps.get(element) ?? Number.NEGATIVE_INFINITY) < TAP_PAUSE) return false;
    this.lastTaps.set(element, now);
    return true;
  }

  /** A text of the widget's, or a template with its texts. A key with ":" names another namespace. */
  i18n(key: string, value?: Value | null, slots?: Slots): string;
  i18n(template: TemplateDelegate, values?: object): JQuery;
  i18n(wanted: string | TemplateDelegate, value?: Value | object | null, slots?: Slots): string | JQuery {
    if (typeof wanted === 'string') return textOf(this, wanted, value as Value, slots);
    const $el = this.sandbox.i18n.translate(wanted, this.name ?? this.sandbox.name, value as object);
    this.sandbox.emit('widgetTemplate', { sandbox: this.sandbox, $el });
    return $el;
  }

  /**
   * Renders a template so that its content can take its sizes, even while the drawer around it is closed. Nothing in the
   * app needs it.
   */
  renderHiddenDrawerContent(template: TemplateDelegate): void {
    const $closed = this.$el.parents('[hidden]').addClass('shiftOffscreen').prop('hidden', false);
    this.$el.empty().append(this.i18n(template));
    $closed.removeClass('shiftOffscreen').prop('hidden', true);
  }

  /** Shows attributes of the model in the view's elements, until `unbindModel` or a new binding of the same ones. */
  bindModel(bindings: Bindings = this.bindings ?? {}, model: Model = this.model): void {
    this.bound ??= new Map();
    for (const [selector, binding] of Object.entries(bindings)) {
      this.bound.get(selector)?.();
      this.bound.set(selector, bind(this, selector, binding, model));
    }
  }

  unbindModel(): void {
    for (const end of this.bound?.values() ?? []) end();
    this.bound?.clear();
  }

  /** What the phone's back button does, until it has done it or the command is removed. */
  addBackButtonCommand(command: BackButtonCommand): void {
    const detail = { ...command, key: this.backButtonKey(command.key) };
    document.dispatchEvent(new CustomEvent('addBackButtonCommand', { detail }));
  }

  /** Without a key, removes all commands of this view. */
  removeBackButtonCommand(command: string | { key: string } = ''): void {
    const key = this.backButtonKey(typeof command === 'string' ? command : command.key);
    document.dispatchEvent(new CustomEvent('removeBackButtonCommand', { detail: { key } }));
  }

  private backButtonKey(key: string): string {
    return `${this.sandbox.name}-${this.cid}-${key}`;
  }

  /** Starts another widget inside this one, at the end of `$el`. */
  async loadChildWidget(child: { widgetName: string; $el: JQuery }): Promise<Sandbox | undefined> {
    const { widgetName, $el } = child;
    const $holder: ChildWidget = $('<div>', { id: widgetName }).append(
      $('<div>').attr('data-imra-widget', widgetName),
    );
    this.children = { ...this.children, [widgetName]: $holder };
    const starting = this.sandbox.start($holder, { name: widgetName, childWidget: true });
    $el.append($holder);
    const [sandbox] = await starting;
    // It may have been removed again while it was loading.
    if (this.children[widgetName] !== $holder) sandbox?.stop();
    else if (sandbox) $holder.sandbox = sandbox;
    return $holder.sandbox;
  }

  removeChildWidget(widgetName: string): void {
    const $holder = this.children?.[widgetName];
    if (!$holder) return;
    $holder.sandbox?.stop();
    $holder.remove();
    delete this.children[widgetName];
  }

  /** Lets the content scroll between the view's header and footer. Nothing in the app needs it. */
  _makeScrollable(): void {
    this.$header = this.$('header');
    this.$footer = this.$('footer');
    this.$content = this.$('.content');
    const height = ($bar: JQuery) => Math.round($bar.outerHeight(true) ?? 0);
    this.$content.css({
      position: 'absolute',
      top: height(this.$header),
      bottom: height(this.$footer),
      width: '100%',
    });
  }

  getBrandName(model: Model = this.model): string {
    return model.get('brandName');
  }

  /** Shows a partner's logo: the text for its brand is the class that draws it. */
  setBrandFooter(model?: Model): void {
    this.$('footer > span:first-child').attr('class', this.i18n('brands', this.getBrandName(model)));
  }

  /**
   * Reads the rules for a view that has rule templates, and tells whether they came. `rulesSync` hears of each read,
   * and there is another whenever the app comes back.
   */
  async checkRules(): Promise<boolean> {
    const { sandbox, rulesTemplate } = this;
    if (!rulesTemplate) return false;
    const isFirst = !sandbox.rulesEngine;
    sandbox.rulesEngine ??= new sandbox.RulesEngine({ sandbox, template: rulesTemplate });
    this.rulesEngine = sandbox.rulesEngine;
    const { collection } = this.rulesEngine;

    this.hear(collection, 'sync', this.rulesSync);
    this.hear(collection, 'getRulesTimeout', this.rulesSyncTimeout);
    // Another phone may have changed them meanwhile.
    this.hear(sandbox, 'global.onResume', this.checkRules);
    // A save can fail when the view that began it has long stopped listening.
    if (isFirst) collection.on('saveError', answer => this.rulesError(answer));
    try {
      if (isFirst) await this.rulesEngine.getTemplates();
      await collection.fetch();
      return true;
    } catch (answer) {
      this.getRulesError(answer);
      return false;
    }
  }

  /** Listens once, however often it is asked to. */
  private hear(source: Backbone.Events | Sandbox, event: string, listener: Backbone.EventHandler): void {
    this.stopListening(source, event, listener).listenTo(source as Backbone.Events, event, listener);
  }

  rulesSync(): void {
    console.warn(`${this.sandbox.name} has rule templates, so one of its views needs "rulesSync"`);
  }

  defaultRules(): void {
    console.warn('defaultRules:this is a placeholder method. put this method in your view');
  }

  rulesSyncTimeout(): void {}

  getRulesError(_answer: unknown): void {}

  /** A save of rules has failed. */
  rulesError(_answer: unknown): void {
    const { uiInterface, dom, i18n } = this.sandbox;
    uiInterface.hideSpinner();
    new dom.CustomModal({
      title: i18n.t('translation:errors.rulesTitle'),
      message: i18n.t('translation:errors.rulesMessage'),
      popupClass: 'ruleSaveError',
      buttons: [{ text: i18n.t('translation:buttons.continue') }],
    });
  }
}
