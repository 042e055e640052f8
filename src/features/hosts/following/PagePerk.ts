import { PopupQueue } from '../../../data/PopupQueue';
import type { Wording } from '../../../engine/text/written';
import { type HostIcon, hostIcon } from '../../../gamekit/hostIcon';
import { BasePanel, type ItemInfo, type Panel } from '../../../uikit/panel';
import type { perkDialog } from '../perkDialog';
import { showPerks } from '../showPerks';

interface Perk {
  isGet: number;
  rewards: readonly ItemInfo[];
}

const DONE = 1;

/**
 * A reward for what the player does on the publisher's page. The page knows whether it is done, the game server whether it
 * was rewarded: the panel comes by itself, once, when both have said that there is something left to do or to take.
 */
export abstract class PagePerk extends BasePanel<ReturnType<typeof perkDialog>> {
  /** What the page says; -1 until it has said anything. */
  private state = -1;
  private perk?: Perk;

  protected abstract readonly panel: Panel;
  protected abstract readonly icon: HostIcon;
  protected abstract readonly toDo: Wording;
  /** The page helps the player to do it. */
  protected abstract doOnPage(): void;
  protected abstract claim(): boolean;

  show() {
    this.present();
  }

  /** The page has told how it stands. */
  onPage(state: number) {
    this.state = state;
    if (!this.perk) {
      this.query();
      return;
    }
    this.showWay();
    this.refresh();
  }

  protected tell(perk: Perk) {
    const isFirst = !this.perk;
    this.perk = perk;
    this.showWay();
    if (this.inStage() || (this.isOpened && this.isOffered)) this.answered();
    else if (this.isOpened) this.close();
    else if (isFirst && this.isOffered) PopupQueue.push(this, PopupQueue.OFFER);
  }

  private get isTaken() {
    return this.perk?.isGet === 1;
  }
  private get isOffered() {
    return this.state >= 0 && !(this.state === DONE && this.isTaken);
  }
  private showWay() {
    const isRed = this.state === DONE && !this.isTaken;
    hostIcon(this.panel, this.isOffered ? { ...this.icon, isRed } : undefined);
  }

  protected override onFirst() {
    this.ask('btnDo', () => {
      if (this.state === DONE) return this.claim();
      this.doOnPage();
      return false;
    });
  }

  override onShow() {
    const { btnDo } = this.ui;
    showPerks(this.ui, this.perk?.rewards ?? [], this.isTaken);
    btnDo.visible = !this.isTaken;
    btnDo.label = this.state === DONE ? '领取奖励' : this.toDo;
  }
}
