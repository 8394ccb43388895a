/** The smallest widget that does something. Copy this folder to begin a new one. */
import { PlainView } from '../../js/app/extensions/viewtype.ts';
import styles from './css/hello.css?inline';
import template from './templates/hello.hbs';

declare module '../../js/app/imra/sandbox.ts' {
  interface SandboxEvents {
    greeted: [taps: number];
  }
}

export default class Hello extends PlainView {
  static styles = styles;
  private taps = 0;

  override get events() {
    return { 'tap .greet': this.greet };
  }

  override initialize(): void {
    this.$el.addClass(this.name).append(this.i18n(template));
  }

  private greet(): void {
    this.taps += 1;
    this.$('.answer').text(this.i18n('answer', null, { taps: this.taps }));
    this.sandbox.emit('greeted', this.taps);
  }
}
