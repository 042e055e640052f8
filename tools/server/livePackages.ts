import type { IncomingMessage, ServerResponse } from 'node:http';
import { join } from 'node:path/posix';
import { build, type Rolldown, type ViteDevServer } from 'vite';
import { buildScripts, makePackage, type Package } from '../client/appPackage';
import { clientConfig } from '../client/client';
import { inProject, root } from '../project';
import { send } from './files';

/** The app of the practice hosts without a page, as a worker takes it: a script that asks for no others. */
async function buildApp(): Promise<string> {
  const { output } = (await build({
    ...clientConfig,
    build: {
      write: false,
      minify: false,
      rolldownOptions: { input: join(root, 'practice/hosts/pageless/app.ts'), output: { format: 'iife' } },
    },
  })) as Rolldown.RolldownOutput;
  return output[0].code;
}

/** Nothing but scripts runs there: whoever makes code of a text fails, as in the real apps. */
const RULES = "script-src 'self' blob:";

/** Made when somebody wants it, and again after a failure. */
function kept<T>(all: Map<string, Promise<T>>, name: string, make: () => Promise<T>) {
  const work = all.get(name) ?? make();
  all.set(name, work);
  work.catch(() => all.delete(name));
  return work;
}

/**
 * Serves the packages for apps as the files are now, by the kind of host and the number of the quick games:
 * `/packages/wx-0/game.js`. Beside them the practice app that runs them. Says whether it has answered.
 */
export function livePackages(vite: ViteDevServer) {
  const packages = new Map<string, Promise<Package>>();
  const scripts = new Map<string, ReturnType<typeof buildScripts>>();
  const apps = new Map<string, Promise<string>>();
  vite.watcher.on('all', (_, file) => {
    if (!/^(src|art|practice)\//.test(inProject(file))) return;
    packages.clear();
    scripts.clear();
    apps.clear();
  });

  return async ({ url = '' }: IncomingMessage, response: ServerResponse) => {
    if (url === '/practice/hosts/pageless/app.js') {
      response.setHeader('Content-Security-Policy', RULES);
      send(response, 'text/javascript', await kept(apps, url, buildApp));
      return true;
    }
    const [, kind, channel, path] = /^\/packages\/(\w+)-(\d+)\/(.+)$/.exec(url) ?? [];
    if (!kind) return false;
    const files = await kept(packages, `${kind}-${channel}`, () =>
      makePackage({ kind, channel: Number(channel) }, undefined, kept(scripts, '', buildScripts)),
    );
    const content = files.get(path);
    if (content === undefined) response.writeHead(404).end();
    else send(response, path.endsWith('.js') ? 'text/javascript' : 'application/octet-stream', content);
    return true;
  };
}
