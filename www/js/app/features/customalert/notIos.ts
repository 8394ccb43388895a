import { Popup, type PopupOptions } from '../../extensions/ui/popup.ts';
import { appEvents } from '../../imra/ext/mediator.ts';

type Handler = (this: HTMLElement, event: JQuery.TriggeredEvent) => void;

export interface CustomButton {
  text: string;
  /** "actionBtn" for the button that does what the popup asks about, "passiveBtn" for others. */
  extraClass?: string;
  /** As in a style. Buttons that fit beside each other stand so. */
  width?: string;
  /** What a tap on the button does before the popup closes: `[{ tap: () => … }]`. */
  events?: Record<string, Handler>[];
}

export interface CustomAlertOptions extends PopupOptions {
  buttons?: CustomButton[];
}

/** A popup with buttons of its own. It goes when the network is lost. */
export class CustomAlert extends Popup<CustomAlertOptions> {
  constructor(options: CustomAlertOptions = {}) {
    super(options, 'customPopup');
    const buttons = (options.buttons ?? []).map(({ text, extraClass = '', width = '100%', events }, index) =>
      this.button(text, `${extraClass} button-${index}`, (button, event) => {
        try {
          for (const handler of (events ?? []).flatMap(Object.values)) handler.call(button, event);
        } finally {
          this.clear();
        }
      }).css('--share', width),
    );
    this.show(buttons);
    appEvents.on('closePopups', this.close);
  }

  override clear(isCancelled = false): void {
    appEvents.off('closePopups', this.close);
    super.clear(isCancelled);
  }

  private readonly close = () => this.clear();
}
