import $ from 'jquery';
import { tellError } from '../../../js/app/imra/ext/mediator.ts';
import type { BindingOptions, Bindings } from '../../../js/app/plugins/bindings.ts';
import { View } from '../../../js/app/plugins/view.overrides.ts';
import template from '../templates/edit.hbs';
import type { Model } from './model.ts';

/** The options of each setting, by their codes. */
const settings = { switchMode: ['toggle', 'momentary'], sensorPresent: ['no', 'yes'] };
type Setting = keyof typeof settings;

const SAVE_DELAY = 100;

/** How the module is wired. A choice goes to it at once, without waiting for the editor's button. */
export class Edit extends View<Model> {
  override bindings: Bindings = {
    '.switchType_container': this.setting('switchMode'),
    '.sensor_container': this.setting('sensorPresent'),
  };

  override get events() {
    return {
      'tap [aria-expanded]': ({ currentTarget }: JQuery.TriggeredEvent) => fold($(currentTarget)),
      'tap [data-value]': this.choose,
    };
  }

  override initialize(): void {
    if (!this.sandbox) throw new Error('you must pass the sandbox to this view.');
    this.model = this.sandbox.model as Model;
  }

  override render(): this {
    this.$el.append(this.i18n(template));
    this.bindModel();
    return this;
  }

  private chosen(name: Setting): string {
    return settings[name][this.model.code(name) === 0 ? 0 : 1]!;
  }

  private setting(name: Setting): BindingOptions {
    return {
      observe: name,
      update: $row => {
        const chosen = this.chosen(name);
        $row.find('.value').text(this.i18n('editContext.title', chosen));
        for (const option of $row.next().children()) {
          const isChosen = option.dataset['value'] === chosen;
          $(option).toggleClass('selected', isChosen).attr('aria-checked', `${isChosen}`);
        }
      },
    };
  }

  private async choose({ currentTarget }: JQuery.TriggeredEvent): Promise<void> {
    const $list = $(currentTarget).parent();
    const name = $list.attr('data-setting') as Setting;
    const { value } = currentTarget.dataset;
    fold($list.prev());
    if (value === this.chosen(name)) return;
    const isTaken = await this.model.choose({ [name]: settings[name].indexOf(value) }, SAVE_DELAY);
    // The tile shows a module that is silent, but not to somebody who is looking at the editor.
    if (!isTaken && this.el.isConnected) tellError('not saved');
  }
}

/** Shows or hides the options under a row. */
function fold($row: JQuery): void {
  const isOpen = $row.next().toggleClass('open').hasClass('open');
  $row.attr('aria-expanded', `${isOpen}`);
}
