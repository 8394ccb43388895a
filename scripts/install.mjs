// Runs before every npm script, so that a fresh clone needs no other step.
// Uses nothing but Node: the packages it installs aren't there yet.
import { spawnSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const installed = 'node_modules/.package-lock.json';

/** @type {(command: string, args: string[]) => void} */
function run(command, args) {
  const { status, error } = spawnSync(command, args, {
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (error || status !== 0) {
    console.error(`\n"${command} ${args.join(' ')}" failed. ${error?.message ?? ''}`);
    process.exit(status || 1);
  }
}

/** The browser that the tests drive: the setting CHROMIUM, else the usual names on PATH. */
export function findChromium() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
  const folders = (process.env.PATH ?? '').split(delimiter);
  const mac = '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome';
  return [...names.flatMap(name => folders.map(folder => join(folder, name))), mac].find(existsSync);
}

function installPackages() {
  const fresh = existsSync(installed) && statSync(installed).mtimeMs >= statSync('package-lock.json').mtimeMs;
  if (!fresh) run('npm', ['ci']);
}

function installBrowser() {
  if (findChromium()) return;
  if (existsSync('/etc/debian_version') && process.getuid?.() === 0) {
    run('apt-get', ['update']);
    // What else Debian recommends beside it are services that would start with the machine.
    run('apt-get', ['install', '-y', '--no-install-recommends', 'chromium', 'fonts-liberation']);
    return;
  }
  console.error('The tests need Chromium or Chrome: install it, or set CHROMIUM to its path.');
  process.exit(1);
}

if (import.meta.filename === process.argv[1]) {
  installPackages();
  if (process.argv.includes('--browser')) installBrowser();
}
