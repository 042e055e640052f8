import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { createServer as createVite, normalizePath } from 'vite';
import { clientConfig } from '../client/client';
import { resourceAt } from '../client/resources';
import { root } from '../project';
import { type BuiltFile, LONG, listen, sendBuilt, sendFrom, sendResource } from './files';
import { liveClient } from './liveClient';
import { livePackages } from './livePackages';
import { liveResources } from './liveResources';
import { openPractice, type PracticeOptions } from './practice';
import { isOwnPage } from './sockets';

interface ServerOptions extends PracticeOptions {
  /** Another one when it is taken. */
  port?: number;
  /** Serves the client as it was built, not as its files are now. */
  built?: readonly BuiltFile[];
  /** Comes before all others, and says whether it has answered. */
  answer?(request: IncomingMessage, response: ServerResponse): Promise<boolean>;
  /** Serves what was built into this folder, its resources included. */
  folder?: string;
}

/** The practice host is served as it is written. */
const isSource = ({ url = '' }: IncomingMessage) => /^\/(practice|src)\//.test(url);

/** What a built folder lacks is missing. */
const nothing = async () => undefined;

/** Tens of thousands of files that nobody writes. Systems don't watch over so many. */
const MADE = ['.cache', 'dist', 'packages'];

/** The address at which the debug login looks for a server. */
const USUAL_PORT = 8192;

/** Serves the client, its resources and the practice server to this machine. */
export async function openServer({ port = USUAL_PORT, built, folder, answer, ...options }: ServerOptions = {}) {
  const http = createServer();
  const vite = await createVite({
    ...clientConfig,
    server: {
      middlewareMode: true,
      ...(built || folder
        ? { hmr: false, ws: false, watch: null }
        : { hmr: { server: http }, watch: { ignored: MADE.map((name) => `${normalizePath(root)}${name}/**`) } }),
    },
    appType: 'spa',
  });
  const client = built || folder ? async () => built ?? [] : liveClient(vite);
  const resources = built || folder ? resourceAt : liveResources(vite);
  const host = () => `127.0.0.1:${(http.address() as AddressInfo).port}`;
  const packages = livePackages(vite);
  const practice = openPractice(vite, host, options);
  http.on('request', async (request, response) => {
    if (!isOwnPage(request)) {
      response.writeHead(403).end();
      return;
    }
    try {
      const isDone =
        (await answer?.(request, response)) ||
        (await packages(request, response)) ||
        (!folder && (await sendResource(request, response, resources, built && LONG))) ||
        // It also reads what stands behind the page's address.
        (await practice.answer(request, response)) ||
        (folder && (sendFrom(folder, request, response) || (await sendResource(request, response, nothing)))) ||
        // What keeps it from being built is shown by Vite, in the page. Its own files are none of the client's.
        (!isSource(request) && sendBuilt(await client(request.url).catch(() => []), request, response));
      if (!isDone) vite.middlewares(request, response);
    } catch (error) {
      console.error(error);
      response.writeHead(500).end(String(error));
    }
  });
  http.on('upgrade', (request, socket, head) => {
    // The page's own connection, by which it learns of changed files.
    if (!request.headers['sec-websocket-protocol']?.startsWith('vite')) practice.upgrade(request, socket, head);
  });
  await listen(http, port);
  practice.wake();
  client().catch(() => {});
  const address = `http://${host()}/`;
  return {
    host: host(),
    address,
    /** What the practice server's own page does. */
    turn: (name: string, value = '') =>
      fetch(`${address}practice`, { method: 'POST', body: new URLSearchParams({ name, value }) }),
    async close() {
      practice.close();
      http.closeAllConnections();
      http.close();
      await vite.close();
    },
  };
}
export type OpenServer = Awaited<ReturnType<typeof openServer>>;
