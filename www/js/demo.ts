/**
 * Runs a widget's demo on its sample device: `demo.html?bundle=dalu_rodododo`, by the widget's folder. Without a
 * name that has one, the page lists them. Nothing in the app leads here.
 */

import { bundles, folderOf, sampleOf } from '../widgets/demo/bundles.ts';
import { createApp } from './app/features/app/dalu.ts';
import { followBackButton } from './common/back_button.ts';
import { leaveShell } from './common/bridge.ts';
import { element, make } from './page/element.ts';
import { card, linkRow } from './page/rows.ts';

const folder = new URLSearchParams(location.search).get('bundle') ?? '';
const bundle = bundles.get(folder);
const list = element('startWidget');

followBackButton(() => history.back());

if (bundle) {
  leaveShell();
  const app = createApp(false, new Map([[bundle.name, folderOf(folder, bundle)]]));
  list.appendChild(make('li', { className: 'isApp' })).dataset['imraWidget'] = bundle.name;
  app.start().then(() => app.sandbox.start(list, { ...sampleOf(folder, bundle) }));
} else {
  list.replaceWith(
    card(
      ...Array.from(bundles.keys(), name =>
        linkRow({ label: name }, () => location.assign(`?bundle=${name}`)),
      ),
    ),
  );
}
