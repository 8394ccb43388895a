/*
 * Asks a question with two buttons and turns the one pressed into an event on the element itself.
 * Both buttons end in `answer`, which tells the event and then closes the dialog. Texts come in as
 * attributes or properties and are drawn as text, so markup in them shows literally.
 */
import { css, html, nothing, type TemplateResult } from 'lit';
import { Dialog } from './dialog.ts';

declare global {
  interface HTMLElementTagNameMap {
    'popup-modal': PopupModal;
  }
}

/** A question with a no and a yes, which it tells as "close" and "confirm". */
export class PopupModal extends Dialog {
  /**
   * Lit listens for the lower-case names, and HTML ignores case in attributes, so `cancelBtn="No"`
   * in a page arrives here.
   */
  static override properties = { heading: {}, description: {}, description2: {}, cancelBtn: {}, doneBtn: {} };

  static override styles = [
    Dialog.styles,
    css`
      .modal,
      .modal.crowded {
        width: 90%;
        max-width: none;
      }
      .modal .actions {
        background: #1864ab;
        color: #fff;
      }
      .popupBtn {
        flex: 0 0 50%;
        min-width: 0;
        line-height: 1.15;
        hyphens: auto;
        font-weight: 400;
      }
      .done {
        border-left: 1px solid #fff;
        font-weight: 500;
      }
    `,
  ];

  declare heading?: string;
  declare description?: string;
  declare description2?: string;
  declare cancelBtn?: string;
  declare doneBtn?: string;

  /**
   * Overridden so that closing this way also counts as the answer no, rather than passing in
   * silence.
   */
  override closePopup(): void {
    this.answer('close');
  }

  confirm(): void {
    this.answer('confirm');
  }

  protected content(): TemplateResult {
    const { heading, description, description2 } = this;
    // Used only inside the block of the first description: without that one, the second isn't
    // shown.
    const more = description2 ? html`<p>${description2}</p>` : nothing;
    return html`
      ${heading ? html`<h2>${heading}</h2>` : nothing}
      ${description ? html`<div class="description"><p>${description}</p>${more}</div>` : nothing}
      <div class="actions">
        <button class="popupBtn cancel" @click=${this.closePopup}>${this.cancelBtn}</button>
        <button class="popupBtn done" @click=${this.confirm}>${this.doneBtn}</button>
      </div>
    `;
  }

  private answer(event: 'close' | 'confirm'): void {
    // Told before closing, so listeners run while the question is still open. It bubbles, so an
    // ancestor can listen for it.
    this.dispatchEvent(new Event(event, { bubbles: true }));
    this.close();
  }
}

customElements.define('popup-modal', PopupModal);
