import { defineConfig } from 'vitest/config';

export default defineConfig({
  test: {
    environment: 'node',
    pool: 'threads',
    include: ['{src,art,practice,tools,test}/**/*.test.ts'],
    exclude: ['test/browser'],
    // Nothing waits for real time; a busy machine may still need some.
    testTimeout: 30_000,
    setupFiles: ['src/engine/headless.ts'],
    globalSetup: ['tools/wire.ts'],
    // Two files instead of a thousand: every test file starts half a second sooner.
    deps: { optimizer: { ssr: { enabled: true, include: ['pixi.js', 'pixi-dragonbones-runtime'] } } },
  },
});
