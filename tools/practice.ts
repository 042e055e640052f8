import { existsSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Duplex } from 'node:stream';
import type { ViteDevServer } from 'vite';
import { type WebSocket, WebSocketServer } from 'ws';
import { buildForNode } from './client';
import { inProject } from './project';

export interface PracticeOptions {
  /** Keeps the players' states in this file; without it they last as long as the server. */
  save?: string;
}

type Practice = typeof import('../practice/frame');

// Families may share code with the client, whose drawing library asks for a navigator while it loads.
if (!globalThis.navigator) Object.assign(globalThis, { navigator: { userAgent: 'node' } });

const SAVE_PAUSE = 1000;
const START = 'practice/frame/index.ts';

/** Runs the practice server behind sockets and HTTP, always as its files are now. `address` is its host and port. */
export function openPractice(vite: ViteDevServer, address: () => string, { save }: PracticeOptions) {
  const saved = save && existsSync(save) ? JSON.parse(readFileSync(save, 'utf8')) : {};
  const sockets = new WebSocketServer({ noServer: true });
  let sources = new Set<string>();
  let running: Promise<Practice> | undefined;
  let written = '';

  // A changed file makes a new server. Players lose the connection, come back by themselves and find everything kept.
  vite.watcher.on('all', (_, file) => {
    if (!inProject(file).startsWith('practice/') && !sources.has(file)) return;
    running = undefined;
    for (const socket of sockets.clients) socket.close();
  });

  async function begin() {
    const built = await buildForNode(START);
    sources = built.sources;
    const practice: Practice = await built.load(START).finally(built.remove);
    practice.start({
      address: `ws://${address()}/`,
      saved,
      now: Date.now,
      after: (ms, run) => setTimeout(run, ms),
      failed: (error) => console.error(error),
    });
    return practice;
  }

  function current() {
    running ??= begin();
    running.catch(() => {
      running = undefined;
    });
    return running;
  }

  function write() {
    if (!save) return;
    const text = JSON.stringify(saved, null, 2);
    if (text === written) return;
    writeFileSync(`${save}.part`, text);
    renameSync(`${save}.part`, save);
    written = text;
  }
  const timer = setInterval(write, SAVE_PAUSE).unref();

  async function attend(socket: WebSocket) {
    const early: Buffer[] = [];
    let receive = (message: Buffer) => {
      early.push(message);
    };
    socket.on('message', (message: Buffer) => receive(message));
    const { connect } = await current();
    if (socket.readyState !== socket.OPEN) return;
    const client = connect({ send: (message) => socket.send(message), close: () => socket.close() });
    socket.on('close', client.closed);
    receive = client.receive;
    early.forEach(receive);
  }

  return {
    /** Gets ready before anybody asks. What goes wrong is said to those who do. */
    wake: () => void current().catch(() => {}),
    async answer(request: IncomingMessage, response: ServerResponse) {
      const { url = '/', headers } = request;
      const practice = await current().catch(console.error);
      // The page can still say that there is no server.
      if (!practice) return false;
      const body = request.method === 'POST' ? await textOf(request) : '';
      const reply = await practice.serve({ url, body, host: headers.host ?? '' });
      if (reply) response.writeHead(reply.status, { 'Content-Type': reply.type }).end(reply.text);
      return !!reply;
    },
    upgrade(request: IncomingMessage, socket: Duplex, head: Buffer) {
      sockets.handleUpgrade(request, socket, head, (open) => {
        attend(open).catch((error) => {
          console.error(error);
          open.close();
        });
      });
    },
    close() {
      clearInterval(timer);
      write();
      for (const socket of sockets.clients) socket.terminate();
    },
  };
}

async function textOf(request: IncomingMessage) {
  let text = '';
  for await (const piece of request.setEncoding('utf8')) text += piece;
  return text;
}
