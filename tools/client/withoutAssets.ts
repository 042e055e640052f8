import type { Plugin } from 'vite';

const UNUSED = /\/(Assets|browserAll|webworkerAll)\.mjs$|\/spritesheet\/init\.mjs$/;
const NOTHING = '\0nothing';

/** The drawing library has a loader of its own, which the game never asks for anything, and would take it along. */
export const withoutAssets: Plugin = {
  name: 'without-assets',
  enforce: 'pre',
  resolveId: (name, importer) => (importer?.includes('/pixi.js/') && UNUSED.test(name) ? NOTHING : null),
  load: (id) => (id === NOTHING ? 'export const Assets = undefined, AssetsClass = undefined;' : null),
};
