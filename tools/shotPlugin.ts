import type { Plugin } from 'vite';

/** The page with `?shot=NAME` in its address shows one thing instead of the game, and stays as it is when files change. */
export const shotPlugin = (): Plugin => ({
  name: 'shots',
  apply: 'serve',
  transformIndexHtml: {
    order: 'post',
    handler: (html, { originalUrl = '' }) =>
      new URL(originalUrl, 'http://local').searchParams.has('shot')
        ? html.replace(/<script [^>]*@vite\/client.*?<\/script>/, '').replace('/src/page.ts', '/src/shots.ts')
        : html,
  },
});
