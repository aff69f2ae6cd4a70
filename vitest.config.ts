import { playwright } from '@vitest/browser-playwright';
import { defineConfig } from 'vitest/config';
import { chromiumFlags, findChromium } from './tools/chromium.mjs';
import base from './vite.config.ts';

const launchOptions = { executablePath: findChromium(), args: chromiumFlags };

/** No test is about its own duration: these limits only end what hangs, however busy the machine is. */
const patience = { testTimeout: 900_000, hookTimeout: 900_000 };

/** Each project gets its own, since it is written into. */
const chromium = () => ({
  enabled: true,
  headless: true,
  screenshotFailures: false,
  provider: playwright({ launchOptions }),
  instances: [{ browser: 'chromium' as const }],
});

/** The tests that need all areas. */
const areas = 'src/content/**/*.test.ts';

export default defineConfig({
  ...base,
  test: {
    silent: 'passed-only',
    // Read for all projects at once.
    browser: { connectTimeout: patience.testTimeout },
    projects: [
      {
        extends: true,
        test: {
          ...patience,
          name: 'game',
          include: ['src/**/*.test.ts'],
          exclude: [areas],
          browser: chromium(),
        },
      },
      {
        extends: true,
        test: {
          ...patience,
          name: 'areas',
          include: [areas],
          browser: chromium(),
          // The whole game takes far longer to load than to test, so they share a page and leave it as they found it.
          isolate: false,
          setupFiles: 'src/content/shared-page.fixture.ts',
        },
      },
      {
        extends: true,
        test: {
          ...patience,
          name: 'tools',
          include: ['art/**/*.test.ts', 'tools/**/*.test.ts'],
          environment: 'node',
        },
      },
      {
        extends: true,
        test: {
          ...patience,
          name: 'journeys',
          include: ['tests/**/*.test.ts'],
          environment: 'node',
          globalSetup: 'tests/driver/server.ts',
          // A file goes on in the browser of the one before it.
          isolate: false,
        },
      },
    ],
  },
});
