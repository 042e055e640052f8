import { end, type Owner } from '../../engine/owner';
import { store } from '../../engine/store';
import { after } from '../../engine/timers';
import type { BasePanel } from '../../uikit/BasePanel';
import { isPlayerBusy } from '../../uikit/timed';
import { Gains } from '../dialogs/Gains';
import { type Coins, hideMoney, revealMoney } from '../widgets/secretMoney';
import { DrawRequest } from './DrawRequest';
import { SkipPanel } from './SkipPanel';

export interface Won {
  /** All of it: as long as it is a secret, no purse tells. */
  items: readonly Coins[];
}

interface Stages<W> {
  /** All that turned stands at the prize. */
  reach?(won: W): void;
  /** So many milliseconds later, the cards. */
  pause: number;
  show(won: W): void;
}

/** Until it can be skipped. */
const PATIENCE = 2000;

/** The one that the player has begun last. */
const Latest = store(
  class {
    draw?: { readonly isOpen: boolean };
  },
);
isPlayerBusy.when(() => !!Latest.draw?.isOpen);

/**
 * One draw of a game of chance, from the finger to the prizes. Nobody pays twice, and until something has come to rest
 * nothing tells what was won. Whoever skips that, or leaves the page, sees it at once.
 */
export class LuckyDraw<W extends Won> {
  private readonly request = new DrawRequest();
  private won?: W;
  private isReached = false;
  /** Owner of all that moves until the prizes are shown. */
  readonly turning: Owner = {};

  constructor(
    private readonly page: BasePanel,
    private readonly stages: Stages<W>,
  ) {
    page.pushHidedCallback(() => this.leave());
  }

  /** Something was won that the player does not know yet. */
  get isSecret() {
    return !!this.won;
  }
  /** The same, or nobody knows what comes of the last draw. */
  get isOpen() {
    return this.isSecret || this.request.isOpen;
  }

  ask(send: () => boolean) {
    const isSent = !this.isSecret && this.request.send(send);
    if (isSent) Latest.draw = this;
    return isSent;
  }

  /**
   * The result is there. `turn` lets things move until one of them calls `reach`; without it the page shows something else by
   * now. Nobody sees it on a page that was left.
   */
  begin(won: W, turn?: () => void) {
    this.request.answered();
    this.finish();
    this.won = won;
    this.isReached = false;
    if (turn && this.page.inStage()) {
      Gains.hold(this);
      hideMoney(this, won.items);
      turn();
    } else this.reach();
  }

  /** For what takes long. */
  canBeSkipped() {
    after(this.turning, 'skip', PATIENCE, () => SkipPanel.instance.show(() => this.reach()));
  }

  reach() {
    const { won, turning, stages } = this;
    if (!won || this.isReached) return;
    this.isReached = true;
    end(turning);
    SkipPanel.instance.withdraw();
    after(turning, 'prizes', stages.pause, () => this.finish());
    stages.reach?.(won);
  }

  private leave() {
    this.reveal();
    this.reach();
  }

  private reveal() {
    revealMoney(this);
    Gains.release(this);
  }

  private finish() {
    const { won } = this;
    if (!won) return;
    end(this.turning);
    SkipPanel.instance.withdraw();
    this.won = undefined;
    this.reveal();
    this.stages.show(won);
  }
}
