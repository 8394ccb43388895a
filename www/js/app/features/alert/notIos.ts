import $ from 'jquery';
import { Popup, type PopupOptions } from '../../extensions/ui/popup.ts';

export interface AlertOptions extends PopupOptions {
  /** "Yes,No": the first label confirms, the second cancels. One label alone confirms. */
  buttonLabels?: string;
  /** One or two labels of buttons that stand above the others. All of them confirm. */
  buttonUp?: string;
  /** Runs at once, while the popup is still there. */
  confirmCallback?(): void;
}

/** A question with one or two answers, or a message. */
export class Alert extends Popup<AlertOptions> {
  /** Of those that bring none of their own. */
  static title = 'Alert';

  constructor(options: AlertOptions = {}) {
    super({ ...options, title: options.title ?? Alert.title });
    const { buttonLabels = 'OK', buttonUp = '' } = options;
    const [yes = '', no] = buttonLabels.split(',');
    const confirm = (label: string, classes: string) =>
      this.button(label.trim(), `confirm ${classes}`, () => this.confirm());
    const above = buttonUp ? buttonUp.split(',').slice(0, 2) : [];
    this.$inner.append(
      above.map((label, index) =>
        $(`<div class="optionButton opt${above.length - index}">`).append(confirm(label, 'actionBtn')),
      ),
    );
    this.show(
      no === undefined
        ? [confirm(yes, 'passiveBtn')]
        : [this.button(no.trim(), 'cancel passiveBtn', () => this.cancel()), confirm(yes, 'actionBtn')],
    );
  }

  confirm(): void {
    try {
      this.options.confirmCallback?.();
    } finally {
      this.clear();
    }
  }

  cancel(): void {
    this.clear(true);
  }
}
