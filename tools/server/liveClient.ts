import type { Plugin, ViteDevServer } from 'vite';
import { hostScript } from '../../practice/hosts/hostScript';
import { payScript } from '../../practice/purchases/cashier';
import { wayScript } from '../../practice/session/ways';
import { buildForShots, buildToLookInto, type ClientFiles } from '../client/client';
import { inProject } from '../project';

/** Pages learn from Vite that files have changed, say by which way they came, and find a cashier when they want to pay. */
const listening: Plugin = {
  name: 'listening',
  transformIndexHtml: {
    order: 'post',
    handler: () => [
      { tag: 'script', attrs: { type: 'module', src: '/@vite/client' } },
      { tag: 'script', children: `${wayScript}\n  if (!(${hostScript})()) {${payScript}\n}` },
    ],
  },
};

/**
 * The client as its files are now, in a few large ones: that is quicker to build than a thousand small ones are to load.
 * Open pages load themselves again after a change. A page with `?shot=NAME` in its address shows one thing instead of the
 * game.
 */
export function liveClient(vite: ViteDevServer) {
  const game = {
    files: undefined as Promise<ClientFiles> | undefined,
    build: buildToLookInto,
    of: /^(src\/|index\.html)/,
  };
  const shots = { ...game, build: buildForShots, of: /^(src|practice|test)\// };
  vite.watcher.on('all', (_, file) => {
    const path = inProject(file);
    for (const client of [game, shots]) {
      if (!client.files || !client.of.test(path) || /\.(art|draw|test|bench)\.ts$/.test(path)) continue;
      client.files = undefined;
      vite.environments.client.hot.send({ type: 'full-reload' });
    }
  });
  return async (url = ''): Promise<ClientFiles> => {
    const client = /[?&]shot=|^\/shots\//.test(url) ? shots : game;
    client.files ??= client.build(listening);
    return client.files;
  };
}
