import type { Plugin } from 'vite';

/** The page with `?shot=NAME` in its address shows one thing instead of the game. */
export function shotPlugin(): Plugin {
  let isLive = false;
  return {
    name: 'shots',
    apply: 'serve',
    configResolved(config) {
      isLive = config.server.hmr !== false;
    },
    transformIndexHtml: {
      order: 'post',
      handler(html, { originalUrl = '' }) {
        const isShot = new URL(originalUrl, 'http://local').searchParams.has('shot');
        // Pictures are taken of the page as it was when it was opened.
        const still = isShot || !isLive ? html.replace(/<script [^>]*@vite\/client.*?<\/script>/, '') : html;
        return isShot ? still.replace('/src/page.ts', '/src/shots.ts') : still;
      },
    },
  };
}
