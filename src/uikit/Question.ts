import { awaitServer, unlockOf } from './waiting';

/**
 * For answers that don't say what they are about, such as the price of what the player has chosen. One question is open at
 * a time: the next one waits for its answer, and only the last one counts.
 *
 *     private readonly price = new Question((chosen: readonly Hero[]) => Msg.CG_FENJIE_PREVIEW(chosen.map(idOf)));
 *
 * `this.price.ask(chosen)` asks, and when the answer comes, `this.price.answered()` tells what it is about.
 */
export class Question<About> {
  private asked?: { about: About };
  private next?: { about: About };
  private last?: About;

  constructor(private readonly send: (about: About) => boolean) {}

  /** What the answer that is on its way will be about. */
  get open(): About | undefined {
    return this.asked?.about;
  }

  ask(about: About): boolean {
    if (this.asked) {
      this.next = { about };
      return true;
    }
    const isSent = this.send(about);
    if (isSent) {
      this.asked = { about };
      awaitServer(this, (isAnswered, isDealtWith) => isAnswered || this.giveUp(isDealtWith));
    }
    return isSent;
  }

  /**
   * What the answer that has come is about; nothing when the player wants to know something else by now. What the server
   * tells unasked is about the same as its last answer.
   */
  answered(): About | undefined {
    unlockOf(this);
    const { asked, next } = this;
    this.end();
    if (next) return undefined;
    if (asked) this.last = asked.about;
    return this.last;
  }

  /** Should its answer come after all, it must not pass for that of an earlier question. */
  private giveUp(isRefused: boolean) {
    if (!isRefused) this.last = undefined;
    this.end();
  }

  private end() {
    const { next } = this;
    this.asked = this.next = undefined;
    if (next) this.ask(next.about);
  }
}
