import { expect, test, vi } from 'vitest';
import { texts as english } from '../../lang/en.ts';
import { texts as french } from '../../lang/fr.ts';
import { texts as chinese } from '../../lang/zh.ts';
import { Appliance } from './appliance.ts';

const page = vi.hoisted(() => ({ texts: {} as Record<string, string> }));
vi.mock('../../lang/lang.ts', () => ({ textOf: (key: string) => page.texts[key] }));

test.each([
  ['fr_FR', 'rodododo', 'Mijoteuse Rodod-Odo®', french],
  ['fr_CA', 'HeaterA', 'Radiateur Videro®', french],
  ['zh_CN', 'HeaterA', 'Videro® 加热器', chinese],
  ['zh_CN', 'rodododo', 'Rodod-Odo® 慢炖锅', chinese],
])('in %s a new %s is called %j', (language, type, name, texts) => {
  page.texts = { ...english, ...texts };
  localStorage.setItem('DEVICE_LANG', language);
  const appliance = new Appliance();
  appliance.setUDN(`uuid:${type}-1_0-1`);
  expect(appliance.getDefaultFriendlyName()).toBe(name);
  localStorage.clear();
});
