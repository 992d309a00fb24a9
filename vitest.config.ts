import { playwright } from '@vitest/browser-playwright';
import { defineConfig } from 'vitest/config';
import { launchOptions } from './scripts/chromium.ts';

export default defineConfig({
  test: {
    coverage: { provider: 'v8', include: ['client/**/*.ts', 'realm/**/*.ts'] },
    projects: [
      {
        root: 'client', // so that pages and pictures have the addresses that the server gives them
        cacheDir: '../node_modules/.vite',
        appType: 'mpa', // a picture that is missing is missing, and not the first page
        test: {
          name: 'client',
          maxWorkers: 2, // more pages at once only slow each other down
          include: ['**/*.test.ts'],
          globalSetup: '../scripts/test-server.ts',
          setupFiles: '../scripts/test-setup.ts',
          restoreMocks: true,
          browser: {
            enabled: true,
            headless: true,
            screenshotFailures: false,
            provider: playwright({ launchOptions }),
            instances: [{ browser: 'chromium' }],
          },
        },
      },
      {
        test: {
          name: 'realm',
          include: ['{realm,contract,art}/**/*.test.ts'],
          globalSetup: 'scripts/test-catalogue.ts',
          restoreMocks: true,
          testTimeout: 20_000, // each test makes a world of its own: a busy machine needs a while
          sequence: { groupOrder: 1 },
        },
      },
    ],
  },
});
