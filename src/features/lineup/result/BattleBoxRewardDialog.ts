import { SoundManager } from '../../../base/SoundManager';
import { randomInt } from '../../../engine/clock';
import { after, every, stop } from '../../../engine/timers';
import { stopTweens, tween } from '../../../engine/tweens';
import { playMagicOnce } from '../../../uikit/figures/playMagic';
import { timeline } from '../../../uikit/motion';
import { BasePanel, type ItemInfo, only } from '../../../uikit/panel';
import { BattleBoxRewardDialogScene } from './BattleBoxRewardDialog.scene';

const CLOSED = 'battle/icon_boxClose2.png';
const OPEN = 'battle/icon_boxOpen2.png';
const GROWTH = 250;
const WIGGLE = [15, 0, 15, 0].map((rotation) => ({ rotation }));
const BETWEEN_WIGGLES = 1000;
const BEFORE_OTHERS = 800;
const GAIN = 10190;

/**
 * Three closed boxes. The one that the player opens holds the first thing, wherever it stands; then the others show what
 * else there would have been. Nobody leaves before that.
 */
export class BattleBoxRewardDialog extends BasePanel<typeof BattleBoxRewardDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = BattleBoxRewardDialogScene;
  private rewardArr: readonly ItemInfo[] = [];
  private openBox = false;

  show(items: readonly ItemInfo[]) {
    this.rewardArr = items;
    this.open();
  }

  /** Not before a box has been opened. */
  override close() {
    if (this.openBox || !this.inStage()) super.close();
  }

  protected override onFirst() {
    this.setDialog();
    this.closeOnTap();
    this.ui.chests.forEach(({ box }, i) => {
      this.press(box, () => this.choose(i));
    });
  }

  override onShow() {
    const { boxReward, txtTitle, txtClose, chests } = this.ui;
    this.openBox = false;
    txtTitle.visible = true;
    txtClose.visible = false;
    for (const { box, grid } of chests) {
      box.skin = CLOSED;
      box.rotation = 0;
      grid.visible = false;
    }
    boxReward.scale = 0.5;
    tween(this.shown, boxReward, { scale: 1 }, GROWTH, { ease: 'backOut' });
    every(this.shown, 'wiggle', BETWEEN_WIGGLES, () => {
      for (const { box } of chests) timeline(box, WIGGLE, 100);
    });
  }

  private choose(chosen: number) {
    const { txtTitle, txtClose } = this.ui;
    if (txtClose.visible) this.close();
    if (this.openBox) return;
    this.openBox = true;
    txtTitle.visible = false;
    stop(this.shown, 'wiggle');
    const [own, ...others] = this.rewardArr;
    if (randomInt(0, 1)) others.reverse();
    this.reveal(chosen, own);
    after(this.shown, 'others', BEFORE_OTHERS, () => {
      txtClose.visible = true;
      for (const box of [0, 1, 2]) if (box !== chosen) this.reveal(box, others.shift(), false);
    });
  }

  /** A box without a thing stays closed. */
  private reveal(index: number, item: ItemInfo | undefined, isGained = true) {
    const { box, grid } = this.ui.chests[index];
    stopTweens(box);
    box.rotation = 0;
    if (!item) return;
    box.skin = OPEN;
    grid.setItemData(item);
    grid.setGray(!isGained);
    grid.visible = true;
    grid.playAni();
    if (!isGained) return;
    SoundManager.playUISound('get');
    playMagicOnce(grid, 55, 55, GAIN);
  }
}
