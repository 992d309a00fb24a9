import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { defineConfig, devices } from '@playwright/test';
import { PASSWORD } from './realm/testing/password.ts';
import { launchOptions } from './scripts/chromium.ts';

const port = Number((process.env['E2E_PORT'] ??= String(20000 + (process.pid % 20000)))); // two runs side by side never meet
const data = (process.env['E2E_DATA'] ??= mkdtempSync(path.join(tmpdir(), 'realm-'))); // a new world for each run

export default defineConfig({
  testDir: 'e2e',
  workers: 1, // all journeys share one world, and a player who logs in twice is thrown out
  forbidOnly: Boolean(process.env['CI']),
  retries: process.env['CI'] ? 2 : 0, // the report names what needed a second try
  reporter: 'list',
  use: { ...devices['Desktop Chrome'], baseURL: `http://127.0.0.1:${port}`, launchOptions, trace: 'retain-on-failure' },
  webServer: {
    command: 'npm start',
    env: { PORT: String(port), REALM_DATA: data, REALM_PASSWORD: PASSWORD, REALM_CONTROL: '1' },
    url: `http://127.0.0.1:${port}/`,
    reuseExistingServer: false,
    timeout: 240_000, // in a fresh clone every picture is drawn first
  },
});
