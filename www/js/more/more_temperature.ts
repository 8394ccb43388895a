import { items } from '../../lang/lang.ts';
import * as daluUtil from '../dalu_util.ts';
import { element, markup } from '../page/element.ts';
import { startPage, stay } from '../page/frame.ts';
import { card, choiceRow } from '../page/rows.ts';
import { chooseUnit, chosenUnit, type Unit, units } from './temperature.ts';

let marked = chosenUnit();

const choice = (unit: Unit) =>
  choiceRow('unit', { label: markup(units[unit]), checked: unit === marked }, () => {
    marked = unit;
  });

element('content').append(card(choice('F'), choice('C')));
element('cancel').addEventListener('click', daluUtil.loadPreviousUrl);
element('save').addEventListener('click', () => {
  chooseUnit(marked);
  daluUtil.loadPreviousUrl();
});
startPage({ title: items.temperatureLabel, menu: false, onResume: stay });
