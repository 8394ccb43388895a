/** The maker's help site. It speaks English, whichever language an address names. */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { page } from './page.ts';

/**
 * Reads the file anew at each call, from the folder of this module.
 */
export const video = (): Buffer => readFileSync(join(import.meta.dirname, 'setup.webm'));

/**
 * Gives one folding element for each question, in the order written. Both texts go in as markup,
 * without escaping.
 */
const answers = (questions: Record<string, string>) =>
  Object.entries(questions).map(
    ([question, answer]) => `<details><summary>${question}</summary>${answer}</details>`,
  );

const rules = page(
  'About rules',
  ...answers({
    'Do rules run while my phone is away?': 'Yes. Each device keeps its own rules, and runs them by itself.',
    'Why do two rules conflict?':
      'They would tell one device different things at the same time. Move one of them.',
    'Why does a rule need my location?': 'Sunrise and sunset depend on where the home is.',
  }),
);

/**
 * Also the page for any topic that nothing else matches.
 */
const support = page(
  'Dalu Support',
  ...answers({
    'A device is not detected':
      'See that it has power, and that the phone is on the home Wi-Fi. Then refresh the list.',
    'How do I reach my devices from away?': 'At home, open More, then Remote Access, and enable it.',
    'How do I add a device?': 'Plug it in, join its Wi-Fi in the settings of the phone, and open the app.',
  }),
);

/**
 * The keys are the last parts of the addresses, so renaming one moves its page.
 */
const legal: Record<string, { html: string }> = {
  warranty: page('Warranty', '<p>Simulated devices are under warranty until the home is reset.</p>'),
  regulatory: page('Regulatory notes', '<p>Simulated devices send no radio waves.</p>'),
  gpl: page('Open-source licences', '<p>Here the maker lists the open-source parts of its firmware.</p>'),
};

/**
 * Picks a page by the last part of the path alone: `/embed/en-us/dalu-air/filterpurchase` gives
 * `filterpurchase`, which no rule knows, so support is shown. A path that ends in a slash gives an
 * empty topic, and support too.
 */
export function helpPage({ pathname }: URL): { html: string } {
  const topic = pathname.split('/').at(-1)!;
  // A sandboxed page is a stranger to the home, which would refuse it the file.
  if (/video$|-setup$/.test(topic))
    return page(
      'Setting up',
      `<video controls autoplay muted src="data:video/webm;base64,${video().toString('base64')}"></video>`,
    );
  if (topic.startsWith('rule_')) return rules;
  // `hasOwn` keeps a topic such as `constructor` from finding what every object inherits; it gets
  // support.
  return Object.hasOwn(legal, topic) ? legal[topic]! : support;
}
