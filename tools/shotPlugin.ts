import type { Plugin } from 'vite';

/** A page with `?shot=NAME` in its address shows one thing instead of the game; so does every page of the mode "shots". */
export function shotPlugin(): Plugin {
  let isAlways = false;
  return {
    name: 'shots',
    configResolved({ mode }) {
      isAlways = mode === 'shots';
    },
    transformIndexHtml: {
      order: 'pre',
      handler: (html, { originalUrl = '' }) =>
        isAlways || /[?&]shot=/.test(originalUrl) ? html.replace('/src/page.ts', '/src/shots.ts') : html,
    },
  };
}
