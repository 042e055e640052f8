import { clock } from '../engine/clock';
import { Emitter } from '../engine/Emitter';
import { reportFailure } from '../engine/errors';
import type { OpenSocket, Socket, SocketEvents } from '../engine/socket';
import { onReset, store } from '../engine/store';
import { surroundings } from '../engine/surroundings';
import { after, stop } from '../engine/timers';

const OPEN = 1;
/** An attempt that neither opens nor fails is given up after so many milliseconds. */
const PATIENCE = 15_000;

/** What upper layers hear of the connection. Texts are not translated yet. */
export const connectionTold = new Emitter<{
  /** The main connection is up, for this account. */
  connect: [account: string];
  message: [data: ArrayBuffer];
  /** The main connection was lost, or an attempt failed. */
  close: [];
  /** The middle connection is up. */
  connectM: [];
  /** It is not any more. */
  closeM: [];
  status: [text: string, readyState?: number];
  /** A message was not sent because its body is longer than `BODY_LIMIT`. */
  tooLong: [id: number, size: number];
}>();

/** One socket at a time. What a replaced one still has to say is not heard. */
class Line {
  socket?: Socket;
  private turn = 0;

  open(transport: OpenSocket, url: string, events: SocketEvents) {
    this.leave();
    const turn = this.turn;
    const isHeard = () => turn === this.turn;
    try {
      this.socket = transport(url, {
        open: () => isHeard() && events.open(),
        message: (data) => isHeard() && events.message(data),
        close: () => isHeard() && events.close(),
      });
    } catch (error) {
      reportFailure(error);
      events.close();
    }
  }

  leave() {
    this.turn++;
    this.socket?.close();
  }

  get isOpen() {
    return this.socket?.readyState === OPEN;
  }
}

const main = new Line();
const middle = new Line();
onReset(() => {
  main.leave();
  middle.leave();
});

export const connection = store(
  class {
    /** How messages travel. Tests put a way of their own here. */
    transport: OpenSocket = (url, events) => surroundings.openSocket!(url, events);
    /** The main connection is up. */
    isConnect = false;
    /** An attempt is under way. */
    isConnecting = false;
    /** The middle connection is up: a second one, to the server where players of all servers meet. */
    isConnectM = false;
    /** The account that the main connection was opened for. */
    account = '';
    /** When the main connection last said anything, by the engine's clock. */
    heardAt = 0;
    /** How many messages have gone out. */
    sent = 0;
    /** Messages that came before anybody could read them. */
    readonly early: ArrayBuffer[] = [];
    private url = '';

    get websocket() {
      return main.socket;
    }
    get websocketM() {
      return middle.socket;
    }

    /** May be called again and again: an attempt under way to the same address goes on. */
    connect(url: string, account: string) {
      this.account = account;
      if (this.isConnecting && url === this.url) return;
      this.closeM();
      this.url = url;
      this.isConnect = false;
      this.isConnecting = true;
      after(this, 'attempt', PATIENCE, () => this.onClose());
      main.open(this.transport, url, {
        open: () => this.onOpen(),
        message: (data) => {
          this.heardAt = clock.time;
          this.onMessage(data);
        },
        close: () => this.onClose(),
      });
    }

    /** Opens the middle connection. */
    connectM(url: string) {
      this.closeM();
      middle.open(this.transport, url, {
        open: () => {
          this.isConnectM = true;
          connectionTold.emit('connectM');
        },
        message: (data) => this.onMessage(data),
        close: () => this.closeM(),
      });
    }

    onOpen() {
      this.isConnecting = false;
      stop(this, 'attempt');
      if (this.isConnect || !main.isOpen) {
        this.tellFailure();
        return;
      }
      this.isConnect = true;
      this.heardAt = clock.time;
      connectionTold.emit('status', '连接成功');
      connectionTold.emit('connect', this.account);
    }

    onClose() {
      this.isConnect = false;
      this.isConnecting = false;
      stop(this, 'attempt');
      main.leave();
      this.closeM();
      connectionTold.emit('close');
      this.tellFailure();
    }

    closeM() {
      const wasUp = this.isConnectM;
      this.isConnectM = false;
      middle.leave();
      if (wasUp) connectionTold.emit('closeM');
    }

    /** Messages can be sent. */
    get isUp() {
      return this.isConnect && main.isOpen;
    }

    /** Takes the message's way: the middle connection while it is up, but for those that keep the main one alive. */
    send(id: number, message: Uint8Array<ArrayBuffer>) {
      const { socket } = this.isConnectM && middle.isOpen && MiddleRoute.isToMiddle(id) ? middle : main;
      socket?.send(message);
      this.sent++;
    }

    private onMessage(data: ArrayBuffer) {
      if (connectionTold.has('message')) connectionTold.emit('message', data);
      else this.early.push(data);
    }

    private tellFailure() {
      connectionTold.emit('status', '连接服务器失败', this.websocket?.readyState ?? 3);
    }
  },
);

/** Which messages stay on the main connection while the middle one is up. */
export const MiddleRoute = {
  /** `CG_HEART_BEAT` and `CG_MIDDLE_PLAYING_STATUS`. */
  key_2_normal: new Set([219, 344]),
  isToMiddle: (id: number) => !MiddleRoute.key_2_normal.has(id),
};
