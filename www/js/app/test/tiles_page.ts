import { appEvents } from '../imra/ext/mediator.ts';
import { answerSlowly, showTiles } from './tiles.ts';

answerSlowly();
const count = Number(new URLSearchParams(location.search).get('count'));
const many = Array.from({ length: count }, (_, index) => ({ name: `Device ${index}` }));
const { list, sandbox, add } = await showTiles(count ? many : undefined);

let next = 1;
const actions: Record<string, () => void> = {
  Edit: () => sandbox.emit(list.querySelector('.editMode') ? 'global.editing:stop' : 'global.editing'),
  Add: () => add([{ name: `New device ${next++}`, widget: 'lamp' }]),
  Remove: () => list.lastElementChild?.remove(),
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
