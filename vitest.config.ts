import { playwright } from '@vitest/browser-playwright';
import { defineConfig } from 'vitest/config';
import { BaseSequencer, type TestSpecification } from 'vitest/node';
import { testBundle } from './tools/bundle/plugin.ts';
import { chromiumFlags, findChromium } from './tools/chromium.mjs';
import config from './vite.config.ts';

const { optimizeDeps: _, ...base } = config;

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

/** What takes longest begins first, so that nothing is left to wait for at the end: the whole runs, then all pictures. */
class LongestFirst extends BaseSequencer {
  override async sort(files: TestSpecification[]): Promise<TestSpecification[]> {
    const sorted = await super.sort(files);
    const rank = ({ moduleId, project }: TestSpecification) =>
      moduleId.includes('/tests/runs/') ? 0 : project.name === 'tools' ? 1 : 2;
    return sorted.sort((a, b) => rank(a) - rank(b));
  }
}

/** Tests in a browser find all that they import in the bundle. */
const inBrowser = {
  extends: true as const,
  optimizeDeps: { noDiscovery: true },
  plugins: [testBundle()],
  server: { preTransformRequests: false },
};

/** The tests that need all areas. */
const areas = 'src/content/**/*.test.ts';

export default defineConfig({
  ...base,
  test: {
    silent: 'passed-only',
    // The bundle is made once.
    watch: false,
    sequence: { sequencer: LongestFirst },
    // Read for all projects at once.
    browser: { connectTimeout: patience.testTimeout },
    projects: [
      {
        ...inBrowser,
        test: {
          ...patience,
          name: 'game',
          include: ['src/**/*.test.ts'],
          exclude: [areas],
          browser: chromium(),
        },
      },
      {
        ...inBrowser,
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
