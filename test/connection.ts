// The practice server without sockets: messages are copied and arrive on the next step.
import { connect, type Line } from '../practice/frame';
import type { OpenSocket } from '../src/engine/socket';
import { after } from '../src/engine/timers';

const OPEN = 1;
const CLOSED = 3;

export const inMemory: OpenSocket = (_url, events) => {
  const socket = {
    readyState: 0,
    send(message: Uint8Array) {
      // Copied now and not on arrival, as the sender may fill the same bytes anew before then.
      const copy = message.slice();
      soon(() => server.receive(copy));
    },
    close: () => hangUp(),
  };
  const line: Line = {
    // The state is looked at on arrival, so what is still under way when the line closes gets
    // lost.
    send: (message) => soon(() => socket.readyState === OPEN && events.message(message.slice().buffer)),
    close: () => hangUp(),
  };
  const server = connect(line);
  const soon = (run: () => void) => after({}, 'message', 0, run);
  function hangUp() {
    // Either end may hang up; the second time does nothing, so closing is told once.
    if (socket.readyState === CLOSED) return;
    socket.readyState = CLOSED;
    server.closed();
    soon(events.close);
  }
  soon(() => {
    if (socket.readyState === CLOSED) return;
    socket.readyState = OPEN;
    events.open();
  });
  return socket;
};
