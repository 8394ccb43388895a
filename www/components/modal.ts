/** What every popup and sheet of both apps stands on: a `<dialog>` over the page. Its look is css/modal.css. */
import { addBackButtonCommand, removeBackButtonCommand } from '../js/common/back_button.ts';

export interface Ways {
  /** Without it, the phone's back button is the page's. */
  onBack?: (() => void) | undefined;
  /** Without it, the key does nothing. */
  onEscape?: (() => void) | undefined;
  /** Hears that a form in the box has closed it, with the value of the button. */
  onAnswer?(answer: string): void;
}

let shown = 0;

/** One showing of a box. It stays until a button of its form, or `close`, ends it. */
export class Modal {
  /** Of its command for the back button. */
  readonly key = `alert${++shown}`;
  private readonly listening = new AbortController();

  constructor(
    readonly box: HTMLDialogElement,
    { onBack, onEscape, onAnswer }: Ways,
  ) {
    const { signal } = this.listening;
    const escapes = (event: Event) => {
      event.preventDefault();
      onEscape?.();
    };
    const closed = () => {
      if (box.open || !box.isConnected) return;
      // A browser lets nobody prevent a second Escape.
      if (!box.returnValue) return this.show();
      this.close();
      onAnswer?.(box.returnValue);
    };
    box.addEventListener('cancel', escapes, { signal });
    box.addEventListener('close', closed, { signal });
    if (onBack) addBackButtonCommand({ key: this.key, callback: onBack });
    this.show();
  }

  /** For a box that is on its way out: the next press is for what lies under it. */
  freeBackButton(): void {
    removeBackButtonCommand(this.key);
  }

  close(): void {
    this.listening.abort();
    this.freeBackButton();
    this.box.close();
  }

  private show(): void {
    const { box } = this;
    box.classList.add('modal');
    box.ariaLabel = box.querySelector<HTMLElement>('h2, .header')?.textContent.trim() || null;
    box.returnValue = '';
    box.showModal();
    // No button is chosen beforehand: a key that is still down would press it.
    box.tabIndex = -1;
    box.focus();
    makeRoom(box);
    box.scrollTop = 0;
  }
}

/** Only the layout knows how large the person's text is. */
function makeRoom(box: HTMLElement): void {
  box.classList.remove('crowded', 'scrollsWhole');
  box.classList.toggle('crowded', box.scrollHeight > box.clientHeight);
  const buttons = box.querySelector<HTMLElement>('.actions:not([hidden])');
  box.classList.toggle('scrollsWhole', !!buttons && buttons.offsetHeight > box.clientHeight / 3);
}
