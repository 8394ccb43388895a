import { expect, test } from 'vitest';
import { chooseLanguage } from '../../extensions/i18n.ts';
import { appWidgets } from './widgets.ts';

const files = import.meta.glob('../../../../widgets/*/locales/*.json', { eager: true, import: 'default' });

test('each widget gets its own texts, in every language that the app speaks', async () => {
  expect(files).not.toEqual({});
  for (const [path, texts] of Object.entries(files)) {
    const [name, , file] = path.split('/').slice(-3);
    const language = file!.replace('.json', '');
    if (chooseLanguage(language) !== language) continue;
    expect(await appWidgets.get(name!)?.locales[language]?.(), path).toEqual(texts);
  }
});
