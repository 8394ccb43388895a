/**
 * Loads, starts and stops widgets.
 *
 * A widget is an element that names a folder: `<li data-imra-widget="dalu_socket">`. The folder's `main.ts`
 * exports what the widget is made of. Each started widget has a sandbox of its own.
 */
import type { Extension } from '../extensions.ts';
import type { Sandbox } from '../sandbox.ts';
import { type Target, takeWidgets, type WidgetElement, type WidgetOptions } from '../widget_elements.ts';
import type { WidgetFolder } from '../widget_source.ts';

/** Created with the widget's options. Its prototype carries `sandbox`, `name` and `options` by then. */
export type WidgetClass = new (options: WidgetOptions) => object;

/** The members that a widget adds to its type. */
export interface WidgetDescriptor {
  /** A registered widget type, such as "TileAndDrawer". */
  type: string;
  /** The text of the widget's style sheet. */
  styles?: string;
}

/** What a widget's `main.ts` exports by default: a class of its own, or what it adds to a registered type. */
export type WidgetDefinition = (WidgetClass & { styles?: string }) | WidgetDescriptor;

declare module '../sandbox.ts' {
  interface SandboxEvents {
    /** Widgets that this sandbox has started, with the options of their start. */
    widget: [started: Sandbox[], options: Record<string, unknown>];
    stop: [];
  }
  interface Core {
    /** Makes a class available to widgets whose descriptor names it as `type`. */
    registerWidgetType(type: string, Class: WidgetClass): void;
  }
  interface Sandbox {
    /** The widget's name: its folder's, and the namespace of its texts. */
    name: string;
    /** The view that the element named after the widget's name, until the widget puts its own view here. */
    view?: unknown;
    /**
     * Starts the widgets below an element that aren't started yet. Each one's sandbox gets the options as members.
     * Resolves with the sandboxes of those that could be loaded, after "widget" has told the same.
     */
    start(target: Target, options?: Record<string, unknown>): Promise<Sandbox[]>;
    /** Stops this sandbox and all below it, for good. Its last event is "stop". The element stays. */
    stop(): void;
    readonly stopped: boolean;
    /** The widget itself. */
    readonly _widget: object;
    /** The sandbox that started this one. */
    readonly _parent?: Sandbox;
    /** What the last start has brought up. */
    readonly _children: Sandbox[];
  }
}

type Mutable<T> = { -readonly [Member in keyof T]: T[Member] };

export const widgets: Extension = {
  name: 'widgets',

  initialize(app) {
    const { core, sandbox: root, sandboxes, logger, config } = app;
    const types = new Map<string, WidgetClass>();
    const classes = new Map<WidgetFolder, Promise<WidgetClass>>();

    core.registerWidgetType = (type, Class) => {
      if (types.has(type)) throw new Error(`Widget type ${type} already defined`);
      types.set(type, Class);
    };

    async function buildClass(name: string, folder: WidgetFolder): Promise<WidgetClass> {
      const [{ default: definition }] = await Promise.all([
        folder.main(),
        core.i18n.addTexts(name, folder.locales),
      ]);
      if (!definition) throw new Error(`widget ${name} Definition is empty !`);
      if (definition.styles) new core.util.Stylesheet(name, definition.styles);
      if (typeof definition === 'function') return definition;
      const Type = types.get(definition.type);
      if (!Type)
        throw new Error(
          `Can't find widget of type '${definition.type}', did you forget to include the extension that provides it ?`,
        );
      class Built extends Type {}
      Object.assign(Built.prototype, definition);
      return Built;
    }

    /** Once for all widgets of a kind; a failed try doesn't count. */
    function classOf({ source, options: { name } }: WidgetElement): Promise<WidgetClass> {
      const folder = config.widgets?.sources[source]?.get(name);
      if (!folder) throw new Error(`There is no widget "${name}" in "${source}"`);
      let building = classes.get(folder);
      if (!building) {
        building = buildClass(name, folder);
        classes.set(folder, building);
        building.catch(() => classes.delete(folder));
      }
      return building;
    }

    function create(Class: WidgetClass, options: WidgetOptions, parent: Sandbox): Sandbox {
      const { name, view, extendedOptions } = options;
      const sandbox: Mutable<Sandbox> = app.createSandbox();
      sandbox.logger.setName(`Widget '${name}'(${sandbox.ref})`);
      Object.assign(sandbox, extendedOptions, { name, view, _parent: parent, _children: [], stopped: false });
      class Started extends Class {}
      Object.assign(Started.prototype, { sandbox, name, options });
      try {
        sandbox._widget = new Started(options);
      } catch (error) {
        sandbox.stop();
        throw error;
      }
      return sandbox;
    }

    async function load(widget: WidgetElement, parent: Sandbox): Promise<Sandbox[]> {
      try {
        const Class = await classOf(widget);
        return parent.stopped ? [] : [create(Class, widget.options, parent)];
      } catch (error) {
        logger.error('Error loading widget:', widget.options.name, error);
        return [];
      }
    }

    Object.assign(root, { stopped: false, _children: [] });

    root.start = async function (this: Mutable<Sandbox>, target, options = {}) {
      core.mediator.emit('imra.sandbox.start', this);
      const found = takeWidgets(target, options);
      const loaded = (await Promise.all(found.map(widget => load(widget, this)))).flat();
      if (this.stopped) return [];
      const started = loaded.filter(child => !child.stopped);
      this._children = started;
      core.mediator.emit('widget', started);
      this.emit('widget', started, options);
      return started;
    };

    root.stop = function (this: Mutable<Sandbox>) {
      if (this.stopped) return;
      this.stopped = true;
      for (const child of sandboxes.values()) if (child._parent === this) child.stop();
      this.emit('stop');
      core.mediator.emit('imra.sandbox.stop', this);
      sandboxes.delete(this.ref);
    };
  },

  afterAppStart({ sandbox, startOptions }) {
    if (startOptions.widgets) sandbox.start(startOptions.widgets);
  },
};
