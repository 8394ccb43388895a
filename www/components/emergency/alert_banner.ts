/*
 * Draws a full-width button fixed above the bottom edge of the page, with the alarm's message and
 * time. It starts hidden and has no click handler: a click leaves the shadow root by itself, so
 * whoever holds the element listens on it.
 */
import { css, html, LitElement, type TemplateResult } from 'lit';
import { textsFor } from './texts.ts';

declare global {
  interface HTMLElementTagNameMap {
    'alert-banner': AlertBanner;
  }
}

/** The red bar of a fire alarm. It shows when a style displays it. */
export class AlertBanner extends LitElement {
  static override properties = { message: {}, alarmTime: {} };

  static override styles = css`
    :host {
      position: fixed;
      inset: auto 0 70px;
      z-index: 1010;
      display: none;
    }
    button {
      width: 100%;
      min-height: 52px;
      padding: 10px var(--edge);
      border: 0;
      background: var(--danger);
      color: #fff;
      font: inherit;
      font-weight: 600;
      cursor: pointer;
    }
  `;

  declare message: string;
  declare alarmTime: string;

  constructor() {
    super();
    // Read at once from the browser rather than asked of the phone, so the first drawing already
    // has its text.
    this.message = textsFor(navigator.language).banner.message;
    this.alarmTime = '7:51PM';
  }

  protected override render(): TemplateResult {
    return html`<div role="alert"><button>${this.message} ${this.alarmTime}</button></div>`;
  }
}

customElements.define('alert-banner', AlertBanner);
