import type { Plugin, ViteDevServer } from 'vite';
import { buildToLookInto, type ClientFiles } from './client';
import { inProject } from './project';

/** Pages learn from Vite that files have changed. */
const listening: Plugin = {
  name: 'listening',
  transformIndexHtml: {
    order: 'post',
    handler: () => [{ tag: 'script', attrs: { type: 'module', src: '/@vite/client' } }],
  },
};

/**
 * The client as its files are now, in a few large ones: that is quicker to build than a thousand small ones are to load.
 * Open pages load themselves again after a change.
 */
export function liveClient(vite: ViteDevServer) {
  let files: Promise<ClientFiles> | undefined;
  vite.watcher.on('all', (_, file) => {
    if (!files || !/^(src\/.*(?<!\.(test|bench)\.ts)|index\.html)$/.test(inProject(file))) return;
    files = undefined;
    vite.environments.client.hot.send({ type: 'full-reload' });
  });
  return async (url = ''): Promise<ClientFiles> => {
    // Pictures may be taken of files that the game does not know yet.
    if (/[?&]shot=/.test(url)) return [];
    files ??= buildToLookInto(listening);
    return files;
  };
}
