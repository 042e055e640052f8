import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { createServer as createVite } from 'vite';
import { clientConfig } from './client';
import { openPractice, type PracticeOptions } from './practice';
import { resourceAt } from './resources';

export interface ServerOptions extends PracticeOptions {
  /** Another one when it is taken. */
  port?: number;
}

/** The address at which the debug login looks for a server. */
const USUAL_PORT = 8192;

/** Serves the client, its resources and the practice server to this machine. */
export async function openServer({ port = USUAL_PORT, ...options }: ServerOptions = {}) {
  const http = createServer();
  const vite = await createVite({
    ...clientConfig,
    server: { middlewareMode: true, hmr: { server: http } },
    appType: 'spa',
  });
  const host = () => `127.0.0.1:${(http.address() as AddressInfo).port}`;
  const practice = openPractice(vite, host, options);
  http.on('request', async (request, response) => {
    try {
      if (!(await practice.answer(request, response)) && !(await sendResource(request, response))) {
        vite.middlewares(request, response);
      }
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
  return {
    host: host(),
    address: `http://${host()}/`,
    async close() {
      practice.close();
      http.closeAllConnections();
      http.close();
      await vite.close();
    },
  };
}

async function sendResource({ url = '/' }: IncomingMessage, response: ServerResponse) {
  const path = decodeURIComponent(new URL(url, 'http://local').pathname.slice(1));
  if (!/^(res|assets)\/|^[^/@]+\.(json|ttf)$/.test(path)) return false;
  const found = await resourceAt(path);
  if (!found) {
    response.writeHead(404).end();
    return true;
  }
  const bytes = await found.bytes();
  response.writeHead(200, { 'Content-Type': found.type, 'Cache-Control': 'no-cache' }).end(bytes);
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
