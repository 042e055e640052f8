import { ResLoader } from '../../../base/ResLoader';
import { skeletonFiles } from '../../../base/SkeletonResource';
import { SoundManager } from '../../../base/SoundManager';
import { Help } from '../../../data/Help';
import { ItemConst } from '../../../data/ItemConst';
import { LuckyDraw, type Won } from '../../../gamekit/draws/LuckyDraw';
import { showDrawPrice } from '../../../gamekit/draws/showDrawPrice';
import { EventPage, Msg, Panel, PanelManager, type ReceivedFields } from '../../../gamekit/events/page';
import { WinsLog } from '../../../gamekit/events/WinsLog';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import { playMagicOnce } from '../../../uikit/figures/playMagic';
import { itemPicture } from '../../../uikit/pictures';
import { COLUMNS, digitsOf } from './digits';
import { Reel } from './Reel';
import type { ZSCatPanelScene } from './roll.scene';
import { WINDOW } from './sizes';

const INGOT = ItemConst.ITEM_ZUANSHI;
const BURST = 10211;
const COINS = 'zscat/coins';
const SOUNDS = ['reel', 'reelStands'];
/** To read what stands there. */
const PAUSE = 700;
/** Nobody wants to wait longer each time. */
const LONG = 3000;

interface Coins extends Won {
  amount: number;
}
type Roll = ReceivedFields['GC_ABS_ACT_ZCJB_QUERY'];

/** The player stakes ingots, and five digits roll. Until the last one stands, nothing tells what has come. */
export abstract class RollPage extends EventPage<typeof ZSCatPanelScene> {
  /** In milliseconds: from one column to the next, and how long each of them rolls. */
  protected abstract readonly pace: { next: number; rolls: number };
  private roll?: Roll;
  /** It may tell what was won. */
  private latest?: Roll;
  private reels: readonly Reel[] = [];
  private wins!: WinsLog;
  private readonly draw = new LuckyDraw<Coins>(this, {
    reach: (won) => this.land(won),
    pause: PAUSE,
    show: (won) => this.tell(won),
  });

  protected abstract showWords(roll: Roll): void;
  protected showWon(_amount: number) {}

  GC_ABS_ACT_ZCJB_QUERY(roll: Roll) {
    this.latest = roll;
    this.answered(roll.leftTime);
  }

  protected override onFirst() {
    const { ui } = this;
    ResLoader.preLoad([
      ...skeletonFiles(`res/spine/${COINS}`),
      ...SOUNDS.map((sound) => SoundManager.fileOf(`ui/${sound}`)),
    ]);
    this.reels = ui.columns.map((column) => new Reel(column, WINDOW.size.height));
    this.wins = new WinsLog(ui.wins, '*');
    this.press(ui.btnPlay.press, () => {
      const { tab } = this;
      if (tab) this.draw.ask(() => Msg.CG_ABS_ACT_ZCJB_DO(tab.id));
    });
    this.press('btnTip', () => CommonHelpPanel.instance.show(Help.WEALTH_ROLL));
    this.press('btnCharge', () => PanelManager.open(Panel.RECHARGE));
  }

  /** Whoever has left while they rolled finds them at rest. */
  protected override onAppear() {
    for (const reel of this.reels) reel.stand();
    this.ui.cat.play('idle', true);
  }

  protected override onLeft() {
    this.wins.reset();
  }

  override onShow() {
    const { ui, latest } = this;
    if (!this.draw.isSecret) this.roll = latest;
    const { roll } = this;
    if (!roll || !latest) return;
    this.showEnd(ui.txtEnd);
    showDrawPrice(ui.btnPlay, itemPicture(INGOT), roll.price);
    ui.btnPlay.press.disabled = this.draw.isSecret || !roll.price;
    ui.boxGet.visible = roll.maxReward > 0;
    ui.txtMax.visible = !ui.boxGet.visible;
    ui.txtGet.rawText = roll.maxReward;
    ui.boxCharge.visible = latest.needCharge !== 0;
    this.showWords({ ...roll, leftCnt: latest.leftCnt, needCharge: latest.needCharge });
    this.wins.show(roll.records);
  }

  GC_ABS_ACT_ZCJB_DO({ panelId, amount }: ReceivedFields['GC_ABS_ACT_ZCJB_DO']) {
    const isSeen = panelId === this.tab?.panelID;
    this.draw.begin({ amount, items: [{ id: INGOT, cnt: amount }] }, isSeen ? () => this.run(amount) : undefined);
  }

  private run(amount: number) {
    const { draw, pace } = this;
    this.refresh();
    this.ui.cat.play('roll', true);
    if (pace.rolls > LONG) draw.canBeSkipped();
    digitsOf(amount).forEach((digit, i) => {
      this.reels[i].roll(draw.turning, digit, pace.rolls, i * pace.next, () => {
        this.shine(i);
        if (i === COLUMNS - 1) draw.reach();
      });
    });
  }

  /** Each column rings higher than the one before. */
  private shine(column: number) {
    const { x, width, height } = this.ui.columns[column];
    playMagicOnce(this.ui.columns[column].parent!, x + width / 2, WINDOW.y + height / 2, BURST, { scale: 0.7 });
    SoundManager.playUISound('reelStands', undefined, 1 + column * 0.12);
  }

  private land({ amount }: Coins) {
    if (!this.inStage()) return;
    for (const reel of this.reels) reel.stand();
    this.ui.cat.play(amount ? 'win' : 'idle', !amount);
    if (amount) playMagicOnce(this.ui.shine, 0, 0, COINS);
  }

  private tell({ amount }: Coins) {
    this.refresh();
    if (this.inStage()) this.ui.cat.play('idle', true);
    this.showWon(amount);
  }
}
