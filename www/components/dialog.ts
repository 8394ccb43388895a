/*
 * Shows what a subclass gives as its content in a modal popup. `opened` is the one switch: the
 * methods only set it, and after the next rendering `updated` makes or closes the `Modal` to
 * match. So setting the property or the attribute from outside works as well.
 */
import {
  type CSSResultGroup,
  css,
  html,
  LitElement,
  type PropertyDeclarations,
  type TemplateResult,
  unsafeCSS,
} from 'lit';
import modalStyles from '../css/modal.css?inline';
import { Modal } from './modal.ts';

/** A popup as an element. Its own buttons, the back button or a caller close it, and Escape doesn't. */
export abstract class Dialog extends LitElement {
  static override properties: PropertyDeclarations = { opened: { type: Boolean, reflect: true } };

  static override styles: CSSResultGroup = [
    unsafeCSS(modalStyles),
    css`
      .modal {
        box-shadow: 0 2px 10px var(--shadow);
      }
      .modal .actions {
        display: flex;
        margin-top: var(--side);
        padding: 0;
      }
      button {
        min-height: 52px;
        padding: 10px 8px;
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
    `,
  ];

  declare opened: boolean;
  private modal: Modal | undefined;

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

  /** The refusal, which the back button gives too. */
  closePopup(): void {
    this.close();
  }

  /**
   * An element taken out of the page must not come back open when it is put in again.
   */
  override disconnectedCallback(): void {
    super.disconnectedCallback();
    this.close();
  }

  protected abstract content(): TemplateResult;

  protected override render(): TemplateResult {
    return html`<dialog role="dialog" closedby="none">${this.content()}</dialog>`;
  }

  /**
   * Runs after every rendering, so `??=` keeps the modal that is already there. The back button
   * goes through `closePopup`, so a subclass that overrides it is asked too.
   */
  protected override updated(): void {
    if (this.opened && this.isConnected)
      this.modal ??= new Modal(this.renderRoot.querySelector('dialog')!, { onBack: () => this.closePopup() });
    else {
      this.modal?.close();
      this.modal = undefined;
    }
  }
}
