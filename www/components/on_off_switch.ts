/*
 * Wraps a checkbox and a word in one element whose only state is its `position` attribute. A tap
 * writes the attribute, the attribute's callback brings word and checkbox into line, and only then
 * is "change" told, so listeners find everything up to date.
 */
import './on_off_switch.css';

export type Position = 'on' | 'off';

declare global {
  interface HTMLElementTagNameMap {
    'on-off-switch': OnOffSwitch;
  }
}

/** A switch with a word for its position. What it reports is "on" or "off", whatever the words are. */
export class OnOffSwitch extends HTMLElement {
  static observedAttributes = ['position', 'on-label', 'off-label', 'label', 'disabled'];

  private readonly word = document.createElement('span');
  private readonly input = document.createElement('input');

  constructor() {
    super();
    const { input, word } = this;
    word.setAttribute('aria-hidden', 'true');
    Object.assign(input, { type: 'checkbox', className: 'toggle' }).setAttribute('role', 'switch');
    input.addEventListener('change', event => {
      // The checkbox's own "change" bubbles too, and listeners outside would hear each tap twice.
      event.stopPropagation();
      this.position = input.checked ? 'on' : 'off';
      this.dispatchEvent(new CustomEvent('change', { bubbles: true, detail: { position: this.position } }));
    });
  }

  get position(): Position {
    // Whatever isn't exactly "on" counts as off, a missing attribute included.
    return this.getAttribute('position') === 'on' ? 'on' : 'off';
  }

  set position(position: Position) {
    this.setAttribute('position', position);
  }

  connectedCallback(): void {
    this.replaceChildren(this.word, this.input);
  }

  attributeChangedCallback(): void {
    const { input, word, position } = this;
    // With position "on" this reads `on-label`; a missing label leaves the word empty.
    word.textContent = this.getAttribute(`${position}-label`);
    input.checked = position === 'on';
    input.disabled = this.hasAttribute('disabled');
    // Null removes the name, so that a `<label>` around the switch can give it one.
    input.ariaLabel = this.getAttribute('label');
  }
}

customElements.define('on-off-switch', OnOffSwitch);
