import type { IncomingMessage, ServerResponse } from 'node:http';
import type { ViteDevServer } from 'vite';
import { buildForNode } from '../client/client';
import { inProject } from '../project';
import { send } from './files';
import { openPlayers } from './players';
import { openSockets } from './sockets';

export interface PracticeOptions {
  /** Keeps the players' states in this file; without it they last as long as the server. */
  save?: string;
  /** Players begin at level 1, with a guide. All others have played for long. */
  newcomers?: boolean;
}

type Practice = typeof import('../../practice/frame');

// Families may share code with the client, whose drawing library asks for a navigator while it loads.
if (!globalThis.navigator) Object.assign(globalThis, { navigator: { userAgent: 'node' } });

const SAVE_PAUSE = 1000;
const START = 'practice/frame/index.ts';

/** Runs the practice server behind sockets and HTTP, always as its files are now. `address` is its host and port. */
export function openPractice(vite: ViteDevServer, address: () => string, { save, newcomers = false }: PracticeOptions) {
  const kept = openPlayers(save);
  const sockets = openSockets(current);
  let sources = new Set<string>();
  let running: Promise<Practice> | undefined;
  let changedPlayers: Practice['changedPlayers'] = () => [];

  // A changed file makes a new server. Players lose the connection, come back by themselves and find everything kept.
  vite.watcher.on('all', (_, file) => {
    const path = inProject(file);
    if (!path.startsWith('practice/') && !sources.has(path)) return;
    writeChanges();
    running = undefined;
    sockets.hangUp();
  });

  async function begin() {
    const built = await buildForNode(START);
    sources = built.sources;
    const practice: Practice = await built.load(START).finally(built.remove);
    practice.start({
      address: `ws://${address()}/`,
      saved: kept.players,
      now: Date.now,
      after: (ms, run) => setTimeout(run, ms),
      failed: (error) => console.error(error),
    });
    practice.turn('newcomers.rich', String(!newcomers));
    changedPlayers = practice.changedPlayers;
    return practice;
  }

  function current() {
    running ??= begin();
    running.catch(() => {
      running = undefined;
    });
    return running;
  }

  const writeChanges = () => kept.write(changedPlayers());
  const timer = setInterval(writeChanges, SAVE_PAUSE).unref();

  return {
    /** Gets ready before anybody asks. What goes wrong is said to those who do. */
    wake: () => void current().catch(() => {}),
    async answer(request: IncomingMessage, response: ServerResponse) {
      const { url = '/', headers } = request;
      const practice = await current().catch(console.error);
      // The page can still say that there is no server.
      if (!practice) return false;
      const body = request.method === 'POST' ? await textOf(request) : '';
      const reply = await practice.serve({ url, body, host: headers.host ?? '', page: headers.referer });
      if (reply) send(response, reply.type, reply.text, undefined, reply.status);
      return !!reply;
    },
    upgrade: sockets.upgrade,
    close() {
      clearInterval(timer);
      kept.close();
      sockets.close();
    },
  };
}

async function textOf(request: IncomingMessage) {
  let text = '';
  for await (const piece of request.setEncoding('utf8')) text += piece;
  return text;
}
