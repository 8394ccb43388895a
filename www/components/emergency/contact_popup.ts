/*
 * Shows a column of buttons that each ask the phone to make a call, and one that dismisses the
 * popup. Texts are there from the start in English and are replaced when the phone's locale is
 * known; as reactive properties they redraw the popup by themselves. Each row carries its number
 * in `data-contact`, from which the click handler reads it back before it goes over the bridge.
 */
import { css, html, nothing, type TemplateResult, unsafeCSS } from 'lit';
import callIcon from '../../img/icons/call.svg';
import phoneIcon from '../../img/icons/phone.svg';
import { exec } from '../../js/common/bridge.ts';
import { plugins } from '../../js/common/constants/services.ts';
import { Dialog } from '../dialog.ts';
import { phoneLocale, textsFor } from './texts.ts';

declare global {
  interface HTMLElementTagNameMap {
    'emergency-contact-popup': EmergencyContactPopup;
  }
}

export interface Contact {
  name: string;
  number: string;
}

/** Offers the calls to make in a fire. It stays open after one, for the next. */
export class EmergencyContactPopup extends Dialog {
  /**
   * A contact is an object, so it can only be set as a property, not written as an attribute.
   */
  static override properties = { header: {}, since: {}, time: {}, contact: { attribute: false } };

  static override styles = [
    Dialog.styles,
    css`
      .modal,
      .modal.crowded {
        width: 275px;
      }
      button {
        display: flex;
        align-items: center;
        justify-content: center;
        gap: 10px;
        width: 100%;
      }
      h2 + button {
        margin-top: var(--side);
        border-top: 1px solid var(--line);
      }
      [data-contact] {
        border-bottom: 1px solid var(--line);
      }
      [data-contact]::before {
        content: "";
        flex: none;
        width: 24px;
        height: 24px;
        background: currentcolor;
        mask: url("${unsafeCSS(phoneIcon)}") center / contain no-repeat;
      }
      .btnHighlight {
        color: var(--danger);
        font-weight: 500;
      }
      .btnHighlight::before {
        mask-image: url("${unsafeCSS(callIcon)}");
      }
      .cancel {
        color: var(--muted);
      }
    `,
  ];

  /**
   * Only declared: a real class field would hide the accessors that Lit makes for these
   * properties, and changes would no longer redraw.
   */
  declare header: string;
  declare since: string;
  declare time: string;
  /** Somebody to call besides the fire department. */
  declare contact?: Contact | undefined;

  constructor() {
    super();
    this.time = '7:51PM';
    Object.assign(this, textsFor().emergencyContact);
    // A failed question comes back as "en-US", so it needs no handling here. The answer overwrites
    // whatever was set under the same names in the meantime.
    phoneLocale().then(locale => Object.assign(this, textsFor(locale).emergencyContact));
  }

  /**
   * Passes an empty number on as it is: "Go To Phone" sends `{ Number: '' }`. With null for both
   * callbacks, nothing here learns how the call went.
   */
  callContact({ currentTarget }: Event): void {
    const { contact } = (currentTarget as HTMLElement).dataset;
    // The shell spells it so.
    exec(null, null, plugins.SMART_DEVICE_PLUGIN, 'callEmeregencyContact', [{ Number: contact }]);
  }

  protected content(): TemplateResult {
    // An empty number loses the highlight and the call icon, but `data-contact` is still present,
    // so the row keeps its border and the plain phone icon.
    const row = ({ name, number }: Contact) =>
      html`<button class=${number ? 'btnHighlight' : ''} data-contact=${number} @click=${this.callContact}>${name}</button>`;
    return html`
      <h2 class="header">${this.header}<br />${this.since} ${this.time}</h2>
      ${row({ name: 'Call Fire Dept', number: '911' })}
      ${this.contact ? row(this.contact) : nothing}
      ${row({ name: 'Go To Phone', number: '' })}
      <button class="cancel" @click=${this.closePopup}>Dismiss</button>
    `;
  }
}

customElements.define('emergency-contact-popup', EmergencyContactPopup);
