import { defineConfig, devices } from '@playwright/test';
import { launchOptions } from './scripts/chromium.ts';

export default defineConfig({
  testDir: 'e2e',
  globalSetup: './e2e/build.ts',
  fullyParallel: true, // each worker has a world of its own, in which a player can be at one place only
  forbidOnly: Boolean(process.env['CI']),
  retries: process.env['CI'] ? 2 : 0, // the report names what needed a second try
  reporter: 'list',
  use: { ...devices['Desktop Chrome'], launchOptions, trace: 'on-first-retry' },
});
