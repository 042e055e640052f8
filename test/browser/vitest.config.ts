import { defineConfig } from 'vitest/config';

/** Real pages in a real browser, a few at once. `npm test` runs them where there is one. */
export default defineConfig({
  test: {
    include: ['test/browser/*.test.ts'],
    globalSetup: ['tools/browser/keptBuilds.ts'],
    maxWorkers: 3,
    maxConcurrency: 3,
    testTimeout: 120_000,
    hookTimeout: 120_000,
    experimental: { fsModuleCache: true, fsModuleCachePath: 'node_modules/.vite/modules/browser' },
  },
});
