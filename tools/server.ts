import { existsSync, mkdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { dirname, join } from 'node:path';
import { createServer as createVite } from 'vite';
import { clientConfig } from './client';
import { openPractice, type PracticeOptions } from './practice';
import { filesEnding, root } from './project';
import { resourceAt } from './resources';

export interface ServerOptions extends PracticeOptions {
  /** Another one when it is taken. */
  port?: number;
  /** Open pages follow every change of a file. */
  live?: boolean;
  /** Serves the client that was built into this folder. */
  built?: string;
}

/** The address at which the debug login looks for a server. */
const USUAL_PORT = 8192;

/** Serves the client, its resources and the practice server to this machine. */
export async function openServer({ port = USUAL_PORT, live = false, built, ...options }: ServerOptions = {}) {
  const http = createServer();
  const vite = await createVite({
    ...clientConfig,
    server: { middlewareMode: true, ...(live ? { hmr: { server: http } } : { hmr: false, ws: false }) },
    appType: 'spa',
  });
  const host = () => `127.0.0.1:${(http.address() as AddressInfo).port}`;
  const practice = openPractice(vite, host, options);
  http.on('request', async (request, response) => {
    try {
      const isDone =
        (await sendResource(request, response)) ||
        (await practice.answer(request, response)) ||
        (built && sendFile(built, request, response));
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

const noteFile = join(root, '.cache/server');

/** Tells other tools where this server is, for as long as it runs. */
export function noteServer(address: string) {
  mkdirSync(dirname(noteFile), { recursive: true });
  writeFileSync(noteFile, address);
  process.on('exit', () => {
    if (readFileSync(noteFile, 'utf8') === address) rmSync(noteFile);
  });
}

/** The server that `npm start` runs for this project, if it does and is no older than its own code. */
export async function runningServer() {
  const noted = statSync(noteFile, { throwIfNoEntry: false })?.mtimeMs ?? 0;
  if (filesEnding('.ts', 'tools').some((file) => statSync(file).mtimeMs > noted)) return undefined;
  const address = readFileSync(noteFile, 'utf8');
  const isThere = await fetch(`${address}practice`).then(
    ({ ok }) => ok,
    () => false,
  );
  return isThere ? { address, close: async () => {} } : undefined;
}

const pathOf = ({ url = '/' }: IncomingMessage) => decodeURIComponent(new URL(url, 'http://local').pathname.slice(1));
const types: Record<string, string> = { html: 'text/html', js: 'text/javascript' };

function sendFile(folder: string, request: IncomingMessage, response: ServerResponse) {
  const path = pathOf(request) || 'index.html';
  const type = types[path.slice(path.lastIndexOf('.') + 1)];
  const file = join(root, folder, path);
  if (!type || !existsSync(file)) return false;
  response.writeHead(200, { 'Content-Type': type }).end(readFileSync(file));
  return true;
}

async function sendResource(request: IncomingMessage, response: ServerResponse) {
  const path = pathOf(request);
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
