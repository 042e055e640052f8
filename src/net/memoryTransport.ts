import { guard } from '../engine/errors';
import { afterFrames } from '../engine/timers';
import type { Socket, SocketEvents, Transport } from './connection';

/** Takes a client, and says what to do with what comes from it; without an answer the client is refused. */
export type Accept = (client: Socket, url: string) => Pick<SocketEvents, 'message' | 'close'> | undefined;

/** A server in the same program. Whatever one side does reaches the other on the next frame, messages as copies. */
export const memoryTransport =
  (accept: Accept): Transport =>
  (url, client) => {
    const underWay: (() => void)[] = [];
    const next = (run: () => void) => {
      underWay.push(run);
      afterFrames(underWay, 'arrive', 1, () => {
        for (const arrive of underWay.splice(0)) guard(arrive);
      });
    };

    let readyState = 0;
    let server: ReturnType<Accept>;
    const endFor = (other: () => SocketEvents['message'] | undefined): Socket => ({
      get readyState() {
        return readyState;
      },
      send(message) {
        if (readyState !== 1) return;
        const copy = message.slice().buffer;
        next(() => other()?.(copy));
      },
      close() {
        if (readyState > 1) return;
        readyState = 2;
        next(closed);
      },
    });
    const closed = () => {
      readyState = 3;
      server?.close();
      client.close();
    };

    next(() => {
      if (readyState !== 0) return;
      server = accept(
        endFor(() => client.message),
        url,
      );
      if (!server) return closed();
      readyState = 1;
      client.open();
    });
    return endFor(() => server?.message);
  };
