import {
  type CSSResultGroup,
  css,
  html,
  LitElement,
  type PropertyDeclarations,
  type TemplateResult,
} from 'lit';

/** A box over the page that stays until its own buttons, or a caller, close it. */
export abstract class Dialog extends LitElement {
  static override properties: PropertyDeclarations = { opened: { type: Boolean, reflect: true } };

  static override styles: CSSResultGroup = css`
    dialog {
      box-sizing: border-box;
      padding: 0;
      border: 0;
      border-radius: 18px;
      background: var(--card);
      box-shadow: 0 2px 10px rgb(28 35 51 / 30%);
      color: var(--ink);
      text-align: center;
      outline: 0;
      animation: zoom var(--quick) var(--ease);
    }
    dialog::backdrop {
      background: rgb(0 0 0 / 40%);
    }
    h2 {
      margin: 22px 18px;
      font-size: 18px;
      font-weight: 600;
      line-height: 1.3;
    }
    button {
      min-height: 52px;
      padding: 10px 12px;
      border: 0;
      background: none;
      color: inherit;
      font: inherit;
      outline-offset: -6px;
      cursor: pointer;
      touch-action: manipulation;
    }
    button:active {
      opacity: 0.7;
    }
    @keyframes zoom {
      from {
        opacity: 0;
        transform: scale(0.8);
      }
    }
  `;

  declare opened: boolean;

  constructor() {
    super();
    this.opened = false;
  }

  open(): void {
    this.opened = true;
  }

  close(): void {
    this.opened = false;
  }

  toggle(): void {
    this.opened = !this.opened;
  }

  /** Its element with the id "title" names the dialog. */
  protected abstract content(): TemplateResult;

  // A web view that doesn't know `closedby` closes the box on Escape, and it is opened again.
  protected override render(): TemplateResult {
    return html`<dialog role="dialog" aria-labelledby="title" tabindex="-1" closedby="none" @close=${this.updated}>
      ${this.content()}
    </dialog>`;
  }

  protected override updated(): void {
    const box = this.renderRoot.querySelector('dialog')!;
    if (!this.opened) box.close();
    else if (!box.open && this.isConnected) {
      box.showModal();
      // Or a key that is still down would press the first button.
      box.focus();
    }
  }
}
