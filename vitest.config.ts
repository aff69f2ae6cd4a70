import { playwright } from '@vitest/browser-playwright';
import { defineConfig } from 'vitest/config';
import { BaseSequencer, type TestSpecification } from 'vitest/node';
import { expectTests, testBundle } from './tools/bundle/plugin.ts';
import { chromiumFlags, findChromium } from './tools/chromium.mjs';
import config from './vite.config.ts';

const { optimizeDeps: _, ...base } = config;

const launchOptions = { executablePath: findChromium(), args: chromiumFlags };

/** No test is about its own duration: this only ends what hangs, however busy the machine is. Filming takes longest. */
const limit = process.env.FILM ? 7_200_000 : 900_000;
const patience = { testTimeout: limit, hookTimeout: limit };

/** What takes longest begins first, so that nothing is left to wait for at the end: the whole runs, then all pictures. */
class LongestFirst extends BaseSequencer {
  override async sort(files: TestSpecification[]): Promise<TestSpecification[]> {
    expectTests(files.map(({ moduleId }) => moduleId));
    const sorted = await super.sort(files);
    const rank = ({ moduleId, project }: TestSpecification) =>
      moduleId.includes('/tests/runs/') ? 0 : project.name === 'tools' ? 1 : 2;
    return sorted.sort((a, b) => rank(a) - rank(b));
  }
}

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
        extends: true,
        // These find all that they import in the bundle.
        optimizeDeps: { noDiscovery: true },
        plugins: [testBundle()],
        server: { preTransformRequests: false },
        test: {
          ...patience,
          name: 'game',
          include: ['src/**/*.test.ts'],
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
