import { accessSync, constants } from 'node:fs';
import path from 'node:path';

const names = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome-stable', 'google-chrome'];

function onPath(): string | undefined {
  const folders = (process.env['PATH'] ?? '').split(path.delimiter);
  return names
    .flatMap((name) => folders.map((folder) => path.join(folder, name)))
    .find((file) => {
      try {
        accessSync(file, constants.X_OK);
        return true;
      } catch {
        return false;
      }
    });
}

const executablePath = process.env['CHROMIUM'] ?? onPath();

/** How tests start Chromium: the one that CHROMIUM names, else the first on PATH, else the one Playwright has installed. */
export const launchOptions = {
  ...(executablePath && { executablePath }),
  chromiumSandbox: process.getuid?.() !== 0, // as root, Chromium only starts without its sandbox
};
