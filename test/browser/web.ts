import type { IncomingMessage, ServerResponse } from 'node:http';
import { LASTING } from '../../src/engine/fileList';
import { OWN_SCRIPT } from '../../tools/client/publisher';
import type { BuiltFile } from '../../tools/server/files';
import { openServer } from '../../tools/server/server';

/** Until when a request is lost, or waits. */
interface Trouble {
  part: RegExp;
  times: number;
  waits: boolean;
  /** Its beginning comes. */
  begins?: boolean;
}

/** Other names for all scripts, as if each had changed. */
function renewed(files: readonly BuiltFile[]): readonly BuiltFile[] {
  const name = /(?<=[\w-]+-)([\w-]{8})(?=\.js\b)/g;
  const renew = (text: string) => text.replace(name, (hash) => [...hash].reverse().join(''));
  return files.map((file) =>
    file.type === 'chunk'
      ? { ...file, fileName: renew(file.fileName), code: renew(file.code) }
      : { ...file, source: renew(String(file.source)) },
  );
}

/**
 * A publisher's web server with the built game and a server to practise with. It can lose requests, stand still, and get a new
 * build while players are there.
 */
export async function openWeb(built: readonly BuiltFile[], port = 0) {
  const files = [...built];
  let script = '';
  let players = 0;
  let troubles: Trouble[] = [];
  const waiting: (() => void)[] = [];
  /** What was refused once, while the server is busy. */
  let refused: Set<string> | undefined;
  async function answer(request: IncomingMessage, response: ServerResponse): Promise<boolean> {
    const path = new URL(request.url ?? '/', 'http://local').pathname.slice(1);
    if (refused && /\.\w+$/.test(path) && !refused.has(path)) {
      refused.add(path);
      response.writeHead(503).end();
      return true;
    }
    const trouble = troubles.find(({ part, times }) => times > 0 && part.test(path));
    if (trouble) {
      trouble.times--;
      if (!trouble.waits) {
        const end = () => request.socket.destroy();
        if (trouble.begins) {
          response.writeHead(200, { 'Content-Type': 'text/javascript', 'Content-Length': 9 }).write('//', end);
        } else end();
        return true;
      }
      await new Promise<void>((done) => waiting.push(done));
    }
    if (path === 'client/files.json') response.end('[{},""]');
    else if (path === OWN_SCRIPT) response.writeHead(200, { 'Content-Type': 'text/javascript' }).end(script);
    else if (path.startsWith(LASTING) && !files.some(({ fileName }) => fileName === path))
      response.writeHead(404).end();
    else return false;
    return true;
  }
  const server = await openServer({ port, built: files, answer });
  return {
    ...server,
    /** The host has logged somebody in whom the server does not know yet. */
    login: (query = '') =>
      `${server.address}?host=${server.address.slice(0, -1)}&platform=tornveil&account=${++players}&${query}`,
    /** So many requests for files whose path has this in it never get an answer. */
    lose(part: RegExp, times = Number.POSITIVE_INFINITY) {
      troubles.push({ part, times, waits: false });
    },
    /** Of these files only the beginning comes. */
    breakOff(part: RegExp) {
      troubles.push({ part, times: Number.POSITIVE_INFINITY, waits: false, begins: true });
    },
    /** These get theirs when all is well again. */
    hold(part: RegExp) {
      troubles.push({ part, times: Number.POSITIVE_INFINITY, waits: true });
    },
    /** The first request for each file is answered by 503. Tells for which. */
    refuseAll() {
      refused = new Set();
      return refused as ReadonlySet<string>;
    },
    mend() {
      troubles = [];
      refused = undefined;
      for (const go of waiting.splice(0)) go();
    },
    /** Another build takes the place of the first, of which nothing is left. */
    renew() {
      files.splice(0, files.length, ...renewed(files));
    },
    /** The publisher's own script. */
    runFirst(code: string) {
      script = code;
    },
  };
}
