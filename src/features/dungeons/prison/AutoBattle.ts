import { Combat } from '../../../data/Combat';
import { PopupQueue } from '../../../data/PopupQueue';
import type { Owner } from '../../../engine/owner';
import { after, stop } from '../../../engine/timers';
import { RewardCommonPanel } from '../../../gamekit/dialogs/RewardCommonPanel';
import { merged } from '../../../gamekit/draws/TakenApart';
import { Match } from '../../../gamekit/fights/Match';
import { foughtTo } from '../../../gamekit/fights/results';
import { CombatFinishInfo, type ItemInfo, Msg, Panel, set } from '../../../uikit/panel';
import { awaitServer, unlockOf } from '../../../uikit/waiting';

/** Between two fights, and for a look at a box that lies in the way. */
const PAUSE = 1000;
/** So many fights in vain, and nobody goes on. */
const MOST_IN_VAIN = 10;

export const LOST = 2;

/** The page on which heroes fight by themselves. */
interface Ground {
  /** What belongs to it ends when nobody sees the page any more. */
  readonly shown: Owner;
  inStage(): boolean;
  /** Who stands there lifts his weapon ... */
  strike(): void;
  /** ... and drinks something before he fights, if he must. */
  drink(): void;
  /** A box lies in the way. */
  readonly hasOffer: boolean;
  pickUp(): void;
  /** The player's choice, which holds again afterwards. */
  readonly isQuick: boolean;
  /** It has begun, or is over. */
  refresh(): void;
}

export const skipFights = (isQuick: boolean) => Msg.CG_COMBAT_POS_UPDATE(Combat.PRISON, '', Number(isQuick), '');

/**
 * One fight after another, of which the player sees only who stands there. However it ends, he gets to see all that it has
 * brought, and the controls are his again.
 */
export class AutoBattle {
  isOn = false;
  /** A fight is under way. Its end may still come when the page has gone. */
  isAwaited = false;
  /** The player has had enough: this fight is the last one. */
  private isEnding = false;
  private rewards: readonly ItemInfo[] = [];
  private result = 0;
  private stage = 0;
  private inVain = 0;
  /** The line was gone before the server heard whether the player wants to see his fights. */
  private isOwed = false;

  constructor(private readonly ground: Ground) {}

  begin(stage: number) {
    Object.assign(this, { isOn: true, isAwaited: false, isEnding: false, result: 0, stage, inVain: 0 });
    skipFights(true);
    this.ground.refresh();
    this.goOn();
  }

  /** Now, or with the fight that is under way. */
  end() {
    if (this.isAwaited) this.isEnding = true;
    else this.over();
  }

  /** The player fights himself: what comes now is his. */
  forget() {
    this.isAwaited = false;
  }

  /** What the server tells of a fight before its end. */
  fought(result: number, rewards: readonly ItemInfo[]) {
    this.result = result;
    this.rewards = merged([...this.rewards, ...rewards]);
  }

  /** Where the player stands now. */
  told(stage: number) {
    this.inVain = stage === this.stage && this.result === LOST ? this.inVain + 1 : 0;
    this.stage = stage;
  }

  finished({ ret }: CombatFinishInfo) {
    this.isAwaited = false;
    unlockOf(this);
    const { ground } = this;
    if (!this.isOn) this.showRewards();
    else if (!ret || this.isEnding || !ground.inStage()) this.over();
    else if (ground.hasOffer) {
      ground.refresh();
      after(ground.shown, 'auto', PAUSE, () => {
        if (!this.isStuck) ground.pickUp();
        this.goOn();
      });
    } else this.goOn();
  }

  /** Nobody can stand any more. */
  beaten() {
    if (!this.isOn) return;
    const { rewards } = this;
    const last = Match.GC_COMBAT_FINISH_data;
    if (this.result !== LOST || !last) {
      this.over();
      return;
    }
    this.rewards = [];
    this.over();
    foughtTo(set(new CombatFinishInfo(), { ...last, items: [...rewards], panelIDs: [Panel.PRISON] }));
  }

  private get isStuck() {
    return this.inVain >= MOST_IN_VAIN;
  }

  private goOn() {
    if (this.isStuck) {
      this.over();
      return;
    }
    this.ground.strike();
    after(this.ground.shown, 'auto', PAUSE, () => this.fight());
  }

  private fight() {
    this.ground.drink();
    this.isAwaited = Msg.CG_COMBAT_BEGIN('', Combat.PRISON);
    if (!this.isAwaited) {
      this.over();
      return;
    }
    awaitServer(this, (isAnswered, isDealtWith) => {
      if (isAnswered) return;
      // After silence it may still come.
      this.isAwaited = !isDealtWith;
      this.over();
    });
  }

  private over() {
    if (!this.isOn) return;
    this.isOn = false;
    stop(this.ground.shown, 'auto');
    this.giveBack();
    this.showRewards();
    this.ground.refresh();
  }

  /** The player's own choice holds again. */
  private giveBack() {
    this.isOwed = !skipFights(this.ground.isQuick);
  }

  /** Says whether what the server tells of that is the player's choice. */
  isChoiceKnown() {
    if (!this.isOwed) return true;
    this.giveBack();
    return false;
  }

  private showRewards() {
    const { rewards } = this;
    this.rewards = [];
    if (!rewards.length) return;
    const panel = RewardCommonPanel.instance;
    PopupQueue.push(panel, PopupQueue.GAIN, () => panel.show(rewards));
  }
}
