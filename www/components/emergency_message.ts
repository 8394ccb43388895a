/*
 * Ties the alarm's bar to the popup with the calls. Both exist from construction on, so they can
 * be set up through the two fields before the element is on the page.
 */
import './emergency/alert_banner.ts';
import './emergency/contact_popup.ts';

declare global {
  interface HTMLElementTagNameMap {
    'emergency-message': EmergencyMessage;
  }
}

/** A fire alarm's bar, and the calls that a tap on it offers. */
export class EmergencyMessage extends HTMLElement {
  readonly banner = document.createElement('alert-banner');
  readonly contacts = document.createElement('emergency-contact-popup');

  constructor() {
    super();
    this.contacts.id = 'contacts';
    this.banner.addEventListener('click', () => this.showContact());
  }

  connectedCallback(): void {
    // Not done in the constructor, because an element made by `createElement` may not have
    // children yet. Coming back to the page puts in the same two elements.
    this.replaceChildren(this.banner, this.contacts);
  }

  showContact(): void {
    this.contacts.toggle();
  }
}

customElements.define('emergency-message', EmergencyMessage);
