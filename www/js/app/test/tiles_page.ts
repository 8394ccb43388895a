/*
 * Builds a page of sample tiles to try by hand, with a popup, an alarm and a row of footer
 * buttons. The simulated shell is put in place first, then the tiles are started, and only then
 * are the buttons added, because their footer comes with the tiles' markup. The buttons work on
 * the list, sandbox and started devices that showTiles returned.
 */
import '../../../components/emergency_message.ts';
import '../../../components/popup_modal.ts';
import type { TileAndDrawerView } from '../extensions/views/tileanddrawer.ts';
import { appEvents } from '../imra/ext/mediator.ts';
import { deviceEditing } from '../mixins/deviceEditing.ts';
import { answerSlowly, showTiles } from './tiles.ts';

answerSlowly();
document.documentElement.classList.add('android');
/**
 * Without a count, or with one that is no number, the result is 0 or NaN and the samples are
 * shown. "?count=3" gives Device 0 to Device 2.
 */
const count = Number(new URLSearchParams(location.search).get('count'));
const many = Array.from({ length: count }, (_, index) => ({ name: `Device ${index}` }));
const { list, sandbox, started, add } = await showTiles(count ? many : undefined);

const question = Object.assign(document.createElement('popup-modal'), {
  heading: 'Group your bulbs',
  description: 'Bulbs in a group are switched and dimmed together.',
  description2: 'Would you like to see how?',
  cancelBtn: 'No thanks',
  doneBtn: 'Show me',
});
const alarm = document.createElement('emergency-message');
alarm.contacts.contact = { name: 'Sam next door', number: '555-0100' };
document.body.append(question, alarm);

let next = 1;
const actions: Record<string, () => void> = {
  Edit: () => sandbox.emit(list.querySelector('.editMode') ? 'global.editing:stop' : 'global.editing'),
  // The counter keeps the names apart, and with them the udns made from the names.
  Add: () => add([{ name: `New device ${next++}`, widget: 'lamp' }]),
  Remove: () => list.lastElementChild?.remove(),
  Buttons: () => {
    const tile = (started[0]!.view as TileAndDrawerView).tileView!;
    deviceEditing[tile.isEditing ? 'cancelEditing' : 'startEditing'].call(tile);
  },
  Question: () => question.open(),
  Alarm: () => {
    alarm.banner.style.display = alarm.banner.style.display ? '' : 'block';
  },
  Offline: () => {
    sandbox.emit('global.onNetworkChanged', { isNetworkenabled: false, networkType: 'none' });
    appEvents.emit('closePopups');
  },
};
for (const [label, act] of Object.entries(actions)) {
  const button = document.createElement('button');
  button.textContent = label;
  button.addEventListener('click', act);
  document.querySelector('.footerTabs')!.append(button);
}
