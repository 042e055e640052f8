import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { gzipSync } from 'node:zlib';
import { createServer as createVite } from 'vite';
import { type ClientFiles, clientConfig } from './client';
import { liveClient } from './liveClient';
import { liveResources } from './liveResources';
import { openPractice, type PracticeOptions } from './practice';
import { resourceAt } from './resources';

export interface ServerOptions extends PracticeOptions {
  /** Another one when it is taken. */
  port?: number;
  /** Serves the client as it was built, not as its files are now. */
  built?: ClientFiles;
}

/** The address at which the debug login looks for a server. */
const USUAL_PORT = 8192;

/** Serves the client, its resources and the practice server to this machine. */
export async function openServer({ port = USUAL_PORT, built, ...options }: ServerOptions = {}) {
  const http = createServer();
  const vite = await createVite({
    ...clientConfig,
    server: { middlewareMode: true, ...(built ? { hmr: false, ws: false } : { hmr: { server: http } }) },
    appType: 'spa',
  });
  const client = built ? async () => built : liveClient(vite);
  const resources = built ? resourceAt : liveResources(vite);
  const host = () => `127.0.0.1:${(http.address() as AddressInfo).port}`;
  const practice = openPractice(vite, host, options);
  http.on('request', async (request, response) => {
    try {
      const isDone =
        (await sendResource(request, response, resources, built && LONG)) ||
        (await practice.answer(request, response)) ||
        // What keeps it from being built is shown by Vite, in the page.
        sendBuilt(await client(request.url).catch(() => []), request, response);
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
    async close() {
      practice.close();
      http.closeAllConnections();
      http.close();
      await vite.close();
    },
  };
}

/** Serves one state of the client and its resources, and nothing behind them. */
export async function openFiles(built: ClientFiles) {
  const http = createServer(async (request, response) => {
    try {
      if ((await sendResource(request, response, resourceAt, LONG)) || sendBuilt(built, request, response)) return;
      response.writeHead(404).end();
    } catch (error) {
      console.error(error);
      response.writeHead(500).end(String(error));
    }
  });
  await listen(http, 0);
  return {
    address: `http://127.0.0.1:${(http.address() as AddressInfo).port}/`,
    close() {
      http.closeAllConnections();
      http.close();
    },
  };
}

const pathOf = ({ url = '/' }: IncomingMessage) => decodeURIComponent(new URL(url, 'http://local').pathname.slice(1));

function sendBuilt(files: ClientFiles, request: IncomingMessage, response: ServerResponse) {
  const path = pathOf(request) || 'index.html';
  const file = files.find(({ fileName }) => fileName === path);
  if (!file) return false;
  send(
    response,
    path.endsWith('.html') ? 'text/html' : 'text/javascript',
    file.type === 'chunk' ? file.code : file.source,
  );
  return true;
}

/** Texts go out compressed, as from any web server. */
function send(response: ServerResponse, type: string, body: string | Uint8Array, caching = 'no-cache') {
  const isPacked = /^text|json$/.test(type) && !!response.req.headers['accept-encoding']?.includes('gzip');
  response.writeHead(200, {
    'Content-Type': type,
    'Cache-Control': caching,
    ...(isPacked && { 'Content-Encoding': 'gzip' }),
  });
  response.end(isPacked ? gzipSync(body) : body);
}

/** What is served as it was built stays as it is: browsers may ask for it once. */
const LONG = 'max-age=60';

async function sendResource(
  request: IncomingMessage,
  response: ServerResponse,
  resources: typeof resourceAt,
  caching?: string,
) {
  const path = pathOf(request);
  if (!/^(res|assets)\/|^[^/@]+\.(json|ttf)$/.test(path)) return false;
  const found = await resources(path);
  if (!found) {
    response.writeHead(404).end();
    return true;
  }
  send(response, found.type, await found.bytes(), caching);
  return true;
}

function listen(http: Server, port: number): Promise<void> {
  return new Promise((resolve, reject) => {
    http.once('error', (error: NodeJS.ErrnoException) => {
      if (error.code === 'EADDRINUSE' && port) listen(http, 0).then(resolve, reject);
      else reject(error);
    });
    http.listen(port, '127.0.0.1', resolve);
  });
}
