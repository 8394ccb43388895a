/** What the purifier's owner is told and asked about its filters. */

import $ from 'jquery';
import { askFirst } from '../../../js/app/libs/question.ts';
import { markOption, tappedValue } from '../../../js/app/mixins/appliance/controls.ts';
import { type Notice, showNotice } from '../../../js/app/mixins/appliance/dialogs.ts';
import { openOutside } from '../../../js/app/mixins/appliance/links.ts';
import choice from '../templates/filter_choice.hbs';
import { filterLifeArray, type Model, SHOP_WINDOW } from './model.ts';

/** The life at which the sensor and the prefilter want cleaning. */
const MAINTENANCE = 131_487;

/**
 * Each notice here goes through this function, which puts the purifier's name before the title, so
 * that owners of several know which one is meant. Callers give only their own buttons, as a label
 * and an action; OK is added last and has no action.
 */
function tell(model: Model, title: string, message: string, ...buttons: Notice['buttons']): void {
  showNotice(model.sandbox, {
    title: `${model.get('friendlyName')} ${model.i18n('alertMessages', title)}`,
    message,
    popupClass: 'filterPurifierPopup',
    buttons: [...buttons, [model.i18n('buttons.ok')]],
  });
}

export function tellFiltersMissing(model: Model): void {
  tell(
    model,
    'missingTitle',
    `${model.i18n('alertMessages.missingMessage')} ${model.get('friendlyName')}`,
    [model.i18n('messages.orderNewFilter'), () => model.orderFilters()],
    [model.i18n('labels.moreInfo'), () => model.showFilterHelp()],
  );
}

/** Each notice of the filter's life may come once more. */
export function allowFilterNotices({ sandbox }: Model): void {
  sandbox.setItem('flagPopup', true);
  sandbox.setItem('flagPopupTwo', true);
  // Any number but MAINTENANCE would do: it makes the remembered life differ, so that
  // `tellMaintenance` can speak again even if the life still stands at 131,487.
  sandbox.setItem('filterLifeChanged', 475_200);
}

export function tellMaintenance(model: Model): void {
  const { sandbox } = model;
  const text = (key: string) => model.i18n('alertMessages', key);
  const life = model.whole('filterLife');
  // The notice comes only at exactly this life, and not if the last call saw the same value.
  if (life === MAINTENANCE && sandbox.getItem('filterLifeChanged') !== life) {
    const showHow = () => openOutside('__maker__/embed/en-us/dalu-air/cleanfilter', SHOP_WINDOW);
    tell(model, 'mainTitle', text('mainMessage'), [text('showMessage'), showHow]);
  }
  // This has to follow the check above. Stored earlier, the life would always equal the remembered
  // one and the notice would never come.
  sandbox.setItem('filterLifeChanged', life);
}

export function tellFilterLife(model: Model): void {
  const { sandbox, filterPercent, hasFilters } = model;
  const text = (key: string) => model.i18n('alertMessages', key);
  // Two flags let the warning and the expiry each come once. With a filter of 129,600 minutes, a
  // life of 13,000 rounds to 10 % and uses flagPopupTwo; a life of 600 rounds to 0 % and uses
  // flagPopup.
  const flag = filterPercent ? 'flagPopupTwo' : 'flagPopup';
  if (!hasFilters || filterPercent > 10 || !sandbox.getItem(flag)) return;
  // The tile and the open drawer page both call this when the life changes. With the flag down,
  // the second call stays silent.
  sandbox.setItem(flag, false);
  const order: Notice['buttons'][0] = [text('newFilter'), () => model.orderFilters()];
  if (filterPercent) tell(model, 'soonTitle', '', order);
  else tell(model, 'expiredTitle', text('expiredMessage'), order);
}

/** The purifier can't tell one kind of filter from another. */
export function askForFilter(model: Model): void {
  const { sandbox } = model;
  const question = `${model.i18n('filter.text')} ${model.get('friendlyName')}?`;
  // The place in the array is the kind, so each entry needs a text, from `filter.filter0` to
  // `filter.filter7`.
  const kinds = filterLifeArray.map((_, kind) => model.i18n(`filter.filter${kind}`));
  const $el = $('<div>').append(sandbox.i18n.translate(choice, sandbox.name, { question, kinds }));
  let kind = model.whole('filterType');
  markOption($el, kind);
  // A tap moves the mark and changes the local `kind`, but not the model.
  $el.on('tap', '[data-value]', event => {
    kind = Number(tappedValue(event));
    markOption($el, kind);
  });
  const popup = {
    title: model.i18n('alertMessages.changeTitle'),
    view: { $el },
    popupClass: 'replacementPurifierPopup',
  };
  // `kind` is read when the answer is given, so the last tap counts. For kind 0 `changeFilter`
  // does nothing, as its life is 0.
  askFirst(sandbox, popup, model.i18n('buttons.ok'), () => model.changeFilter(kind));
}
