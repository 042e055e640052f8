import { SLIDE } from '../../uikit/openEffects';
import { BasePanel, type BuyItemInfo, type ItemInfo, Lang } from '../../uikit/panel';
import { byClaim, Claim, setDot } from '../../uikit/rewards';
import { PurchaseFlow } from '../purchase/PurchaseFlow';
import { showRewardRow } from '../widgets/showRewardRow';
import type { passDialog } from './passDialog';

/** The tabs. */
export const FREE = 0;
export const BOUGHT = 1;

/** What a tab is called above, which picture it has, and what it asks the server. */
interface Page {
  title: string;
  banner: string;
  query(): boolean;
  claim(id: number): boolean;
}

interface Reward {
  id: number;
  /** 2 when it was taken. */
  status: number;
  /** How much of it all has to be done. */
  of: number;
  reward: readonly ItemInfo[];
}

interface Pass {
  isBought: boolean;
  product: BuyItemInfo;
  vipExp: number;
}

/**
 * What the player does brings rewards, and once more as many to whoever buys the pass: the scene is a `passDialog`. Its
 * messages go to `tell` and `tellPass`, its dots to `showDots`.
 */
export abstract class PassPanel extends BasePanel<ReturnType<typeof passDialog>> {
  protected abstract readonly pages: readonly [free: Page, bought: Page];
  /** What has to be done for a reward: '累计获得{1}星' */
  protected abstract readonly task: string;
  private readonly tab = this.subject<typeof FREE | typeof BOUGHT>(FREE);
  private rewards: readonly (Reward & { state: number })[] = [];
  private done = 0;
  private pass?: Pass;
  private dots = { free: false, bought: false };

  protected override query() {
    return this.pages[this.tab.wanted].query();
  }

  /** The rewards of the first tab, and how much the player has done. */
  protected tell(done: number, rewards: readonly Reward[]) {
    this.done = done;
    this.take(FREE, rewards);
  }

  /** Those of the pass. */
  protected tellPass(pass: Pass, rewards: readonly Reward[], done = this.done) {
    this.pass = pass;
    this.done = done;
    this.take(BOUGHT, rewards);
  }

  private take(tab: number, rewards: readonly Reward[]) {
    if (tab !== this.tab.wanted) return;
    const isOpen = tab === FREE || this.pass?.isBought;
    this.rewards = rewards
      .map((reward) => ({
        ...reward,
        state: reward.status === Claim.TAKEN ? Claim.TAKEN : Number(isOpen && this.done >= reward.of),
      }))
      .toSorted(byClaim(({ state }) => state));
    this.answered();
  }

  protected showDots(free: boolean, bought: boolean) {
    this.dots = { free, bought };
    this.refresh();
  }

  protected priceOf(product: BuyItemInfo): string {
    return PurchaseFlow.getPrice(product);
  }

  protected override onFirst() {
    const { tabs } = this.ui;
    this.setDialog(true, 0.8, SLIDE);
    this.press('tabs', () => {
      this.tab.wanted = tabs.selected === BOUGHT ? BOUGHT : FREE;
      this.present();
    });
    this.press('btnBuy', () => this.buy());
  }

  override onShow() {
    const { ui, pages, dots, pass } = this;
    const tab = this.tab.shown;
    const { title, banner, claim } = pages[tab];
    ui.tabs.selected = tab;
    ui.txtTitle.text = title;
    ui.banner.skin = banner;
    ui.slogans.forEach((lines, i) => {
      lines.visible = i === tab;
    });
    setDot(ui.tabs.item(FREE)!, dots.free);
    setDot(ui.tabs.item(BOUGHT)!, dots.bought);
    ui.boxPass.visible = tab === BOUGHT;
    ui.btnBuy.visible = !!pass && !pass.isBought;
    ui.stamp.visible = !!pass?.isBought;
    if (pass) {
      ui.btnBuy.label = this.priceOf(pass.product);
      ui.txtVip.label = Lang.fill('+{1}VIP经验', [pass.vipExp]);
    }
    ui.list.show(this.rewards, (row, { id, of, state, reward: rewards }) => {
      const canBuy = tab === BOUGHT && !pass?.isBought && this.done >= of;
      const task = Lang.getLangArg(this.task, [of]);
      showRewardRow(row, { task, rewards, state, done: this.done, of, way: canBuy ? '购买可领取' : '' });
      if (canBuy) this.press(row.claim.take, () => this.buy());
      else this.askAnew(row.claim.take, () => claim(id));
    });
  }

  private buy() {
    if (this.pass) PurchaseFlow.payItem(this.pass.product);
  }
}
