import { cpSync } from 'node:fs';
import { resolve } from 'node:path';
import type { Plugin } from 'vite';

/** Screens and the shell name some pictures by their place below the app's root, so they keep it. */
export const pictures = (): Plugin => {
  let outDir = '';
  return {
    name: 'dalu:pictures',
    apply: 'build',
    configResolved({ root, build }) {
      outDir = resolve(root, build.outDir);
    },
    writeBundle: () => cpSync('www/img', `${outDir}/img`, { recursive: true }),
  };
};
