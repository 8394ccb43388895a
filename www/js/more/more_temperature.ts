/*
 * Offers the two temperature units and keeps the choice when the person saves. A tap on a row
 * changes only marked; the unit itself is stored by the save button, so cancelling goes back with
 * the old one in force.
 */
import { items } from '../../lang/lang.ts';
import { element, markup } from '../page/element.ts';
import { startPage, stay } from '../page/frame.ts';
import { card, choiceRow } from '../page/rows.ts';
import { loadPreviousUrl } from '../util/navigation.ts';
import { chooseUnit, chosenUnit, type Unit, units } from './temperature.ts';

/**
 * Starts as the stored unit, so saving without a tap stores the same unit again.
 */
let marked = chosenUnit();

const choice = (unit: Unit) =>
  choiceRow('unit', { label: markup(units[unit]), checked: unit === marked }, () => {
    marked = unit;
  });

element('content').append(card(choice('F'), choice('C')));
element('cancel').addEventListener('click', loadPreviousUrl);
element('save').addEventListener('click', () => {
  chooseUnit(marked);
  loadPreviousUrl();
});
startPage({ title: items.temperatureLabel, menu: false, onResume: stay });
