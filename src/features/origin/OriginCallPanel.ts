import { Help } from '../../data/Help';
import { ItemConst } from '../../data/ItemConst';
import { after } from '../../engine/timers';
import { owns } from '../../gamekit/bags/owns';
import { followBag } from '../../gamekit/cells/heldCounts';
import { LuckyDraw } from '../../gamekit/draws/LuckyDraw';
import { showDrawPrice } from '../../gamekit/draws/showDrawPrice';
import { CommonHelpPanel } from '../../gamekit/tips/CommonHelpPanel';
import type { DrawResultInfo, ItemInfo } from '../../net/records';
import { turnForever } from '../../uikit/motion';
import { BasePanel, Msg, only, Panel, type ReceivedFields, Toast } from '../../uikit/panel';
import { itemPicture } from '../../uikit/pictures';
import { RewardSuccessPanel } from '../draws/RewardSuccessPanel';
import { CampStrip } from './CampStrip';
import { Gate } from './Gate';
import { OriginCallPanelScene } from './OriginCallPanel.scene';
import { OriginRewardPanel } from './OriginRewardPanel';
import { OriginZhihuanPanel } from './OriginZhihuanPanel';
import { bestHero, mergedResults, presented, starOfFragments } from './prayers';

const { ITEM_SHENGLINGJZ, ITEM_SHENGLINGTM } = ItemConst;

interface Answer {
  results: readonly DrawResultInfo[];
  items: readonly ItemInfo[];
}
interface Prayer {
  camp: number;
  count: number;
}

/** A gate before which players pray to a camp: its doors open, and heroes come. */
export class OriginCallPanel extends BasePanel<typeof OriginCallPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = OriginCallPanelScene;
  private strip!: CampStrip;
  private gate!: Gate;
  private readonly prayer = new LuckyDraw<Answer>(this, { pause: 0, show: (answer) => this.showCards(answer) });
  private asked?: Prayer;
  /** It was answered: the same can be prayed for again. */
  private last?: Prayer;

  protected override onFirst() {
    const { ui } = this;
    this.setFull();
    followBag(this);
    this.gate = new Gate(ui);
    this.strip = new CampStrip(ui.strip, ui.camps, () => OriginRewardPanel.instance.inStage());
    ui.prayers.init(() => ItemConst.CG_ITEM_PATH(ITEM_SHENGLINGJZ), undefined, itemPicture(ITEM_SHENGLINGJZ));
    ui.swaps.init(() => ItemConst.CG_ITEM_PATH(ITEM_SHENGLINGTM), undefined, itemPicture(ITEM_SHENGLINGTM));
    ui.hero.setScale(0.92);
    ui.air.body = 'origin/petals';
    ui.air.play('idle');
    ui.camps.forEach(({ btnDetail }, i) => {
      btnDetail.on('tap', this, (touch) => {
        touch.stop();
        OriginRewardPanel.instance.show(i + 1);
      });
    });
    this.press(ui.one.press, () => this.pray(1));
    this.press(ui.ten.press, () => this.pray(10));
    // Impatient players touch the gate.
    this.press('boxGate', () => this.prayer.reach());
    this.press('btnSwap', () => OriginZhihuanPanel.instance.open());
    this.press('btnHelp', () => CommonHelpPanel.instance.show(Help.ORIGIN_SUMMONS));
    this.press('btnChance', () => CommonHelpPanel.instance.show(Help.ORIGIN_CHANCES));
    this.press('btnBack', () => this.close());
  }

  override onShow() {
    const { one, ten } = this.ui;
    const skin = itemPicture(ITEM_SHENGLINGJZ);
    showDrawPrice(one, skin, 1);
    showDrawPrice(ten, skin, 10);
    this.updateNeedNum();
  }
  updateNeedNum() {
    this.ui.prayers.showHeld(ITEM_SHENGLINGJZ);
    this.ui.swaps.showHeld(ITEM_SHENGLINGTM);
  }

  protected override onAppear() {
    this.strip.begin(this.shown);
    this.gate.close(this.shown, 0);
    turnForever(this.shown, this.ui.rays, 30_000);
  }
  protected override onLeft() {
    this.strip.selected = -1;
  }

  private pray(count: number) {
    const { selected } = this.strip;
    if (selected < 0) Toast.show('请先选择阵营');
    else this.send({ camp: selected + 1, count });
  }

  /** To the same camp as last time, whichever is chosen by now. */
  onBuyAgain() {
    return !!this.last && this.send(this.last);
  }

  private send(prayer: Prayer) {
    const isSent = this.prayer.ask(() => Msg.CG_XIANZHI_ZHAOHUAN_DO(prayer.camp, prayer.count));
    if (!isSent) return false;
    this.asked = prayer;
    if (this.inStage()) this.gate.close(this.shown);
    return true;
  }

  /** What has been paid for is shown wherever the player is by now. */
  GC_XIANZHI_ZHAOHUAN_DO({ results }: ReceivedFields['GC_XIANZHI_ZHAOHUAN_DO']) {
    this.last = this.asked ?? this.last;
    const answer: Answer = { results: mergedResults(results), items: results.flatMap(({ itemData }) => itemData) };
    this.prayer.begin(answer, () => this.openGate(answer));
  }

  private openGate(answer: Answer) {
    const { results } = answer;
    const best = bestHero(results);
    if (best) answer.results = presented(results, best);
    const seen = this.gate.open(this.shown, best, starOfFragments(results));
    after(this.prayer.turning, 'gate', seen, () => this.prayer.reach());
  }

  private showCards({ results }: Answer) {
    const { count = results.length } = this.last ?? {};
    const canPray = owns(ITEM_SHENGLINGJZ, count);
    const [icon, price] = canPray ? [ITEM_SHENGLINGJZ, count] : [0, 0];
    RewardSuccessPanel.instance.show(Panel.ORIGIN_SUMMONS, results, icon, price, '', count);
  }
}
