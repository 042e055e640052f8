import { draw, seedOf } from './random';
import type { OwnSwitches } from './switches';
import { type Reply, type ReplyName, writeReply } from './wire';

/** The way to one client: a socket, or the game in the same program. */
export interface Line {
  send(message: Uint8Array<ArrayBuffer>): void;
  close(): void;
}

type Send = { readonly [K in ReplyName]: (fields?: Reply<K>) => void };

/** Everything that the server knows about somebody. Families keep their part of it with `state`. */
export class Player {
  /** In which the player reads, as the client said at the login. */
  language = '';
  /** What the login was proved with; nothing for those who have never been here. */
  authKey?: string;
  /** The kind of host in which the client runs; nothing for a page of its own. */
  host = '';
  /** What the player has asked for in the address by which he has come. */
  switches?: OwnSwitches;
  /** Absent while the player is away. */
  line?: Line;
  /** The second connection, to the server where players of all servers meet. */
  middle?: Line;
  /** Tells the player something: `player.send.GC_SHOP_QUERY({ shopType: 4, goods })`. */
  readonly send = new Proxy({} as Send, {
    get:
      (_, name: ReplyName) =>
      (fields = {}) =>
        this.post(this, writeReply(name, fields)),
  });

  /** Somebody has asked for what is kept of the player, and may have changed it. */
  isTouched = true;

  constructor(
    readonly account: string,
    private readonly kept: Record<string, unknown>,
    private readonly post: (player: Player, message: Uint8Array<ArrayBuffer>) => void,
  ) {
    kept.seed ??= seedOf(account);
  }

  /** Plain data by family. */
  get saved() {
    this.isTouched = true;
    return this.kept;
  }

  /** Says no to a request. */
  refuse(reason: string) {
    this.send.GC_BROADCAST({ content: reason });
  }

  /** The next number of the player's own sequence, from 0 up to 1. */
  random() {
    return draw(this.saved.seed as { at: number });
  }

  /** One of them by chance; nothing out of none. */
  oneOf<T>(all: readonly T[]): T | undefined {
    return all[Math.floor(this.random() * all.length)];
  }

  /** For a fight, which is the same one whenever it is seen again. */
  seed() {
    return Math.floor(this.random() * 2 ** 31);
  }

  hangUp() {
    this.middle?.close();
    this.line?.close();
    this.middle = this.line = undefined;
  }
}
