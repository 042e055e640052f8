import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { type WebSocket, WebSocketServer } from 'ws';
import type { connect, switchesIn } from '../../practice/frame';

/** Clients send no more than 512 bytes at once. */
const LONGEST = 4096;

const own = /^(https?:\/\/)?(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/;

/**
 * Pages of this machine, and programs, which say nothing of where they come from. Any other page that happens to be open
 * in the browser reaches this server as well, even as its own one: by a name that leads here. It has no business here.
 */
export const isOwnPage = ({ headers: { origin, host = '' } }: IncomingMessage) =>
  own.test(host) && (!origin || own.test(origin));

/** Lets clients in by sockets. `server` answers them as soon as it is there. */
export function openSockets(server: () => Promise<{ connect: typeof connect; switchesIn: typeof switchesIn }>) {
  const sockets = new WebSocketServer({ noServer: true, maxPayload: LONGEST });

  async function attend(socket: WebSocket, url = '/') {
    const early: Buffer[] = [];
    let receive = (message: Buffer) => {
      early.push(message);
    };
    // Of frames that are damaged or too long; the socket closes by itself.
    socket.on('error', (error) => console.error(`A client was cut off: ${error.message}`));
    socket.on('message', (message: Buffer) => receive(message));
    const { connect, switchesIn } = await server();
    if (socket.readyState !== socket.OPEN) return;
    const line = { send: (message: Uint8Array) => socket.send(message), close: () => socket.close() };
    const client = connect(line, switchesIn(new URL(url, 'ws://here').searchParams));
    socket.on('close', client.closed);
    receive = client.receive;
    early.forEach(receive);
  }

  return {
    upgrade(request: IncomingMessage, socket: Duplex, head: Buffer) {
      // Who hangs up before the answer ends no server.
      socket.on('error', () => socket.destroy());
      if (!isOwnPage(request)) {
        socket.end('HTTP/1.1 403 Forbidden\r\n\r\n');
        return;
      }
      sockets.handleUpgrade(request, socket, head, (open) => {
        attend(open, request.url).catch((error) => {
          console.error(error);
          open.close();
        });
      });
    },
    /** Clients come back by themselves. */
    hangUp() {
      for (const socket of sockets.clients) socket.close();
    },
    close() {
      for (const socket of sockets.clients) socket.terminate();
    },
  };
}
