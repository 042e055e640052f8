import { clock } from '../engine/clock';
import { store } from '../engine/store';
import { connectionTold } from './connection';
import { Msg } from './Msg';
import { ReceiveOrder, receive } from './receive';

/** What is not answered by then never is. */
const PATIENCE = 10_000;

/**
 * Heartbeats keep the connection, and tell more than that: the server answers in the order in which it is asked. So with the
 * answer to a heartbeat, all that was sent before it has been dealt with.
 */
export const Heartbeat = store(
  class {
    /** This server answers heartbeats. */
    isAnswered = false;
    private owed = 0;
    private beats = 0;
    private sentAt = Number.NEGATIVE_INFINITY;
    private echoes: { answers: number; run: () => void }[] = [];

    /** How many other messages the server has been sent. */
    get asked() {
      return Msg.sent - this.beats;
    }

    /** `dealtWith` runs as soon as the server has seen all that it was sent until now. */
    send(dealtWith?: () => void) {
      if (clock.time - this.sentAt > PATIENCE) this.forget();
      this.sentAt = clock.time;
      const { sent } = Msg;
      Msg.CG_HEART_BEAT();
      if (Msg.isConnectM) Msg.CG_HEART_BEAT_M();
      this.owed += Msg.sent - sent;
      this.beats += Msg.sent - sent;
      if (dealtWith) this.echoes.push({ answers: this.owed, run: dealtWith });
    }

    GC_HEART_BEAT() {
      this.isAnswered = true;
      if (this.owed) this.owed--;
      for (const echo of this.echoes) echo.answers--;
      const heard = this.echoes.filter(({ answers }) => answers <= 0);
      this.echoes = this.echoes.filter(({ answers }) => answers > 0);
      for (const { run } of heard) run();
    }

    /** The second server answers nothing any more: the first one tells when it has seen all until now. */
    loseSecond() {
      const { echoes } = this;
      this.forget();
      if (echoes.length) {
        this.send(() => {
          for (const { run } of echoes) run();
        });
      }
    }

    /** Over a new connection nobody answers what was sent over the last one. */
    forget() {
      this.owed = 0;
      this.echoes = [];
    }
  },
);

// What came before it has been taken by then.
receive({ GC_HEART_BEAT: () => Heartbeat.GC_HEART_BEAT() }, ReceiveOrder.LAST);
connectionTold.on('closeM', Heartbeat, () => Heartbeat.loseSecond());
