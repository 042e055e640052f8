import { defineConfig } from 'vitest/config';

/** Real pages in a real browser: few tests, one after another. `npm test` runs them where there is a browser. */
export default defineConfig({
  test: {
    include: ['test/browser/*.test.ts'],
    fileParallelism: false,
    testTimeout: 120_000,
    hookTimeout: 120_000,
    experimental: { fsModuleCache: true, fsModuleCachePath: 'node_modules/.vite/modules/browser' },
  },
});
