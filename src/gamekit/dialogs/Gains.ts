import type { Node } from '../../engine/Node';
import type { Owner } from '../../engine/owner';
import { store } from '../../engine/store';
import { after, eachFrame, stop } from '../../engine/timers';
import { updateHeldCounts } from '../cells/heldCounts';
import { type Coins, hideMoney, revealMoney } from '../widgets/secretMoney';

const OPENS = 'opens';
const SEEN = 'seen';

/**
 * When what was gained may be shown: whatever it comes out of opens first. Whoever leaves that, or is called away, sees it at
 * once.
 */
export const Gains = store(
  class {
    private readonly holders = new Set<Owner>();
    private readonly waiting = new Map<Owner, () => void>();
    private readonly asking = new Set<Owner>();

    get isAwaited() {
      return this.holders.size > 0;
    }
    /** Nobody knows yet what comes of a draw, but its prizes may be there already: so long no number in a purse rises. */
    get isAsked() {
      return this.asking.size > 0;
    }

    /** Each of them lasts until `release`. */
    ask(owner: Owner) {
      this.asking.add(owner);
      this.hold(owner);
    }
    hold(owner: Owner) {
      this.holders.add(owner);
    }
    release(owner: Owner) {
      this.asking.delete(owner);
      if (!this.holders.delete(owner) || this.isAwaited) return;
      const all = [...this.waiting];
      this.waiting.clear();
      for (const [who] of all) revealMoney(who);
      updateHeldCounts();
      for (const [, run] of all) run();
    }

    /** `picture` shows for so many milliseconds how it opens. */
    waitFor(picture: Node, ms: number) {
      const done = () => {
        stop(picture, OPENS);
        stop(picture, SEEN);
        this.release(picture);
      };
      this.hold(picture);
      after(picture, OPENS, ms, done);
      eachFrame(picture, SEEN, () => picture.live || done());
    }

    /** Runs as soon as nothing is awaited any more. Until then no purse tells of `coins`. */
    show(owner: Owner, coins: readonly Coins[], run: () => void) {
      if (!this.isAwaited) {
        run();
        return;
      }
      hideMoney(owner, coins);
      this.waiting.set(owner, run);
    }
  },
);
