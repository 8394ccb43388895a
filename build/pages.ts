import { readdirSync } from 'node:fs';
import { resolve } from 'node:path';

/** Every HTML page below `root` is a page of the app, but for those that tests keep beside the scripts. */
export function findPages(root: string): string[] {
  return readdirSync(root, { recursive: true, encoding: 'utf8' })
    .filter(file => file.endsWith('.html') && !file.startsWith('js'))
    .map(file => resolve(root, file));
}
