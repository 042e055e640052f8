import { join } from 'node:path/posix';
import type { Plugin } from 'vite';
import { root } from '../project';

const code = join(root, 'src/engine/page/code.ts');
/** What the build puts around each `import()`. */
const HELPER = '\0vite/preload-helper.js';

/** Code that comes late is brought by the game itself: it asks as often as it takes. */
export const latePlugin: Plugin = {
  name: 'late',
  enforce: 'pre',
  apply: 'build',
  config: () => ({
    build: {
      modulePreload: {
        polyfill: false,
        resolveDependencies: (file, others, { hostType }) =>
          hostType === 'js' ? [...new Set([file, ...others])] : others,
      },
    },
  }),
  load: (id) =>
    id === HELPER
      ? `export { bring as __vitePreload, bringAndRun as __vitePreloadThunk } from ${JSON.stringify(code)};`
      : null,
};
