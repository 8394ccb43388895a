/**
 * Marks a tile's drawer as a peek, and ends the peek when nobody uses it.
 *
 * The marks are what the tile drawer and the widget's styles go by. It is the tile that moves the drawer: with
 * each tap on its power button, and when it hears "close.peekaboo".
 */
import { View } from '../../plugins/view.overrides.ts';
import type { DrawerOptions, DrawerTile } from './accordion2.ts';

declare module '../../imra/sandbox.ts' {
  interface SandboxEvents {
    'close.peekaboo': [];
  }
}

const PEEK_LASTS = 4000;
/** The drawer has to know until it is away that it is a peek. */
const MARKS_STAY = 500;

export class Peekaboo extends View {
  declare view: DrawerTile;
  declare $drawer: JQuery;
  declare $description: JQuery;
  declare private peekOpenTime?: ReturnType<typeof setTimeout>;
  declare private closing?: ReturnType<typeof setTimeout>;
  /** Aborts when the finger that is in the peek leaves it. */
  declare private touch?: AbortController;

  constructor(options: DrawerOptions) {
    super(options as object);
  }

  override initialize({ view }: Partial<DrawerOptions>): void {
    if (!view) throw new Error('you need to pass the view');
    this.view = view;
    this.$drawer = view.parentView?.$drawerParentView ?? this.$el.next();
    this.$description = this.$('.description');
    this.$drawer.on('pointerdown', () => this.followFinger());
  }

  toggle(): void {
    if (this.isMarked) this.close();
    else this.open();
  }

  open(): void {
    clearTimeout(this.closing);
    this.$drawer.addClass('isPeekaboo');
    this.$description.addClass('open');
    this.updateTimer();
  }

  /** The peek is being used: it stays for another while. */
  updateTimer(): void {
    clearTimeout(this.peekOpenTime);
    if (!this.isMarked || this.isTouched) return;
    this.peekOpenTime = setTimeout(() => {
      if (!this.isMarked) return;
      this.view.sandbox.emit('close.peekaboo');
      this.close();
    }, PEEK_LASTS);
  }

  close(): void {
    clearTimeout(this.closing);
    this.closing = setTimeout(() => {
      if (!this.isMarked) return;
      this.$drawer.removeClass('isPeekaboo');
      this.$description.removeClass('open');
    }, MARKS_STAY);
  }

  private get isTouched(): boolean {
    return this.touch?.signal.aborted === false;
  }

  /** It may rest on a control for as long as it likes. */
  private followFinger(): void {
    this.touch?.abort();
    const touch = new AbortController();
    this.touch = touch;
    this.updateTimer();
    const end = () => {
      touch.abort();
      this.updateTimer();
    };
    for (const type of ['pointerup', 'pointercancel'])
      document.addEventListener(type, end, { signal: touch.signal, capture: true });
  }

  /** The tile drawer takes the mark away when the peek grows or another tile opens. */
  private get isMarked(): boolean {
    return this.$drawer.hasClass('isPeekaboo');
  }
}
