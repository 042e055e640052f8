import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { defineConfig } from 'vitest/config';
import type { Vite } from 'vitest/node';

const files = ['src', 'art', 'practice', 'tools', 'test']
  .flatMap((folder) =>
    readdirSync(folder, { recursive: true }).map((path) => `${folder}/${path}`.replaceAll('\\', '/')),
  )
  .filter((path) => path.endsWith('.test.ts') && !path.startsWith('test/browser/'));
const beginsAnew = /(\/(firstMinutes|game|inHost|newcomer|smallGame)|test\/server)'/;
const playsGame = (file: string) => beginsAnew.test(readFileSync(file, 'utf8'));

/** Each project has packages of its own, which compiled modules name: taken from the other, they would load them twice. */
const compiled = (project: string) => ({
  fsModuleCache: true,
  fsModuleCachePath: `node_modules/.vite/modules/${project}`,
});

/** `./shop` may have become `./shop/index`: whoever imports it reads as before, and has to be compiled anew. */
const movedModules: Vite.Plugin = {
  name: 'moved-modules',
  configureVitest({ experimental_defineCacheKeyGenerator: addToKey }) {
    addToKey(({ id, sourceCode }) =>
      Array.from(sourceCode.matchAll(/(?:from|import|import\() ?'(\.[^']+)'/g), ([, path]) =>
        Number(existsSync(`${join(dirname(id), path)}.ts`)),
      ).join(''),
    );
  },
};

export default defineConfig({
  plugins: [movedModules],
  test: {
    environment: 'node',
    // Each process collects its garbage by itself: there are as many as cores. With room for young objects hardly any of them
    // is copied, since each test builds a game of its own and drops it.
    pool: 'forks',
    execArgv: ['--max-semi-space-size=64', '--single-threaded-gc'],
    // Nothing waits for real time; a busy machine may still need some.
    testTimeout: 180_000,
    hookTimeout: 180_000,
    setupFiles: ['src/engine/headless.ts'],
    globalSetup: ['tools/wire.ts'],
    // Two files instead of a thousand: every test file starts half a second sooner.
    deps: { optimizer: { ssr: { enabled: true, include: ['pixi.js', 'pixi-dragonbones-runtime'] } } },
    projects: [
      // `startGame` and `startServer` make everything new, so these share the code of the whole game once it has loaded.
      {
        extends: true,
        test: {
          name: 'game',
          include: files.filter(playsGame),
          isolate: false,
          setupFiles: ['test/anew.ts'],
          experimental: compiled('game'),
        },
      },
      {
        extends: true,
        test: {
          name: 'parts',
          include: files.filter((file) => !playsGame(file)),
          experimental: compiled('parts'),
        },
      },
    ],
  },
});
