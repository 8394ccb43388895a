import $ from 'jquery';
import type { Timing } from '../../../js/app/extensions/models/choices.ts';
import { OverlayView } from '../../../js/app/extensions/views/overlay.ts';
import type { CustomAlertOptions } from '../../../js/app/features/customalert/notIos.ts';
import { tellError } from '../../../js/app/imra/ext/mediator.ts';
import { askFirst } from '../../../js/app/libs/question.ts';
import type { Events } from '../../../js/app/plugins/view.overrides.ts';
import type { Values } from '../../../js/common/device_record.ts';
import optionsTemplate from '../templates/options.hbs';
import type { OrlantModel } from './model.ts';

/** Changes that follow each other within this time go out as one. */
export const SAVE_PAUSE = 500;

interface Choice {
  title: string;
  popupClass: string;
  options: { code: number; name: string; className: string }[];
  current: number;
}

/** A screen for one of the switch's settings. It has no Save button: each change goes to the switch by itself. */
export class SettingScreen extends OverlayView {
  declare model: OrlantModel;

  override get events(): Events {
    return { 'tap header': () => this.close() };
  }

  /** Tells whether the switch has taken the values. If not, the screen shows its own again. */
  protected async saveAction(values: Values, timing?: Timing): Promise<boolean> {
    const isTaken = await this.model.choose(values, { delay: SAVE_PAUSE, ...timing });
    // A tile tells of silence by its look, but nobody sees the tile from here.
    if (!isTaken) tellError('not saved');
    return isTaken;
  }

  /** The action is the key of a text. */
  protected ask(question: CustomAlertOptions, action: string, act: () => void): void {
    askFirst(this.sandbox, { popupClass: 'commonPopup', ...question }, this.i18n(action), act);
  }

  /** Offers a few codes. */
  protected choose({ title, popupClass, options, current }: Choice, take: (code: number) => void): void {
    const $el = $('<div class="selectPopup" role="radiogroup">')
      .attr('aria-label', title)
      .append(this.i18n(optionsTemplate, { options }));
    $el.find(`[value=${current}]`).prop('checked', true);
    this.ask(
      { title, popupClass: `${this.sandbox.name} ${popupClass}`, view: { $el } },
      'editContext.buttons.set',
      () => {
        const code = Number($el.find(':checked').val());
        if (code) take(code);
      },
    );
  }
}
