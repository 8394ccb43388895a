import { readdirSync } from 'node:fs';
import { resolve } from 'node:path';

/** Every HTML page below `root` is a page of the app. */
export function findPages(root: string): string[] {
  return readdirSync(root, { recursive: true, encoding: 'utf8' })
    .filter(file => file.endsWith('.html'))
    .map(file => resolve(root, file));
}
