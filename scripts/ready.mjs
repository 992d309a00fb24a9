// Makes a fresh clone ready: installs the packages, and with "browser" also finds or installs Chromium for the tests.
// Plain JavaScript on Node alone, since it runs before anything else is there.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync, statSync } from 'node:fs';
import path from 'node:path';

/**
 * Older versions of Node lack import.meta.dirname; without the fallback, path.resolve would throw
 * before the version check below could explain itself.
 */
const root = path.resolve(import.meta.dirname ?? path.dirname(new URL(import.meta.url).pathname), '..');
/**
 * A command that can't be started has the status null, and so counts as failed too.
 */
const run = (command, ...args) =>
  spawnSync(command, args, { cwd: root, stdio: ['ignore', 'inherit', 'inherit'] }).status === 0;

function stop(sentence) {
  console.error(sentence);
  process.exit(1);
}

const [major, minor] = process.versions.node.split('.').map(Number);
if (major < 20 || (major === 20 && minor < 19)) stop(`Tesku needs Node.js 20.19 or later; this is ${process.version}.`);

const installed = path.join(root, 'node_modules/.package-lock.json');
const wanted = path.join(root, 'package-lock.json');
// Installs only if npm's record of the last install is missing or older than package-lock.json, as
// after a pull that changed it.
if (!existsSync(installed) || statSync(installed).mtimeMs < statSync(wanted).mtimeMs) {
  if (!run('npm', 'ci', '--no-audit', '--no-fund'))
    stop('The packages could not be installed: see the lines of npm above.');
}

async function hasChromium() {
  // Imported here and not at the top, since tsx and playwright exist only after the install above.
  const { tsImport } = await import('tsx/esm/api');
  const { launchOptions } = await tsImport('./chromium.ts', import.meta.url);
  if (launchOptions.executablePath) return true;
  const { chromium } = await import('playwright');
  // Playwright names the place where its browser belongs even if none is there, hence the look at
  // the disk.
  return existsSync(chromium.executablePath());
}

function isDebian() {
  return existsSync('/etc/os-release') && /^ID(_LIKE)?=.*debian/m.test(readFileSync('/etc/os-release', 'utf8'));
}

if (process.argv[2] === 'browser' && !(await hasChromium())) {
  const packages = ['chromium-headless-shell', 'fonts-liberation', 'fonts-noto-color-emoji'];
  // Windows has no getuid, which gives undefined and so false.
  const mayInstall = process.getuid?.() === 0 && isDebian();
  const done =
    mayInstall &&
    run('apt-get', 'update', '-qq') &&
    run('apt-get', 'install', '-y', '-qq', '--no-install-recommends', ...packages);
  // Also reached when apt-get was tried and failed.
  if (!done && !run('npx', 'playwright', 'install', '--only-shell', 'chromium')) {
    stop('The tests need a Chromium: install one, or name yours in the environment variable CHROMIUM.');
  }
}
