import { ItemConst } from '../../../data/ItemConst';
import { gain } from '../../../uikit/kit/colours';
import { font } from '../../../uikit/markup';
import { BasePanel, type ItemInfo, Lang, only, type ReceivedFields } from '../../../uikit/panel';
import { centerRow } from '../../../uikit/places';
import { Question } from '../../../uikit/Question';
import { HeroBag } from '../../bags/HeroBag';
import type { DataHero } from '../../cells/GridData';
import { showOnCard } from '../../cells/showOnCard';
import { showRewards } from '../../dialogs/reward';
import { HeroResetPanelScene } from './HeroResetPanel.scene';
import { resets, type Wish } from './resets';

type Received<K extends keyof ReceivedFields> = ReceivedFields[K];

/** What comes back, and what that costs. */
interface Terms {
  returned: readonly ItemInfo[];
  price: number;
  /** What that is paid with, if not with diamonds. */
  money?: number;
  /** How often it can be done today. */
  today?: string;
}

const WIDTH = 620;
const MOST_ROWS = 2;

const countOf = ({ leftFreeCnt, maxFreeCnt }: { leftFreeCnt: number; maxFreeCnt: number }) =>
  Lang.getLang('今日重置次数：') + font(`${leftFreeCnt}/${maxFreeCnt}`, gain, 24);

/**
 * Sets back what a hero has grown, and says before what comes back. It comes with the server's answer, and does exactly
 * what that was about: `HeroResetPanel.instance.showSoul(hero, place)`
 */
export class HeroResetPanel extends BasePanel<typeof HeroResetPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = HeroResetPanelScene;
  private wanted!: Wish;
  private offer!: Wish & Terms;
  private readonly question = new Question((wish: Wish) => wish.reset.ask(wish));

  /** The hero begins anew, with all stars. */
  show(hero: DataHero) {
    this.want({ reset: resets.hero, hero, place: 0 });
  }
  /** The soul of a piece of equipment. */
  showSoul(hero: DataHero, place: number) {
    this.want({ reset: resets.soul, hero, place });
  }
  shuijingResetQuery(hero: DataHero) {
    this.want({ reset: resets.crystal, hero, place: 0 });
  }
  /** The pendants. */
  peishiResetQuery(hero: DataHero) {
    this.want({ reset: resets.pendant, hero, place: 0 });
  }

  showTalents(hero: DataHero) {
    this.want({ reset: resets.talents, hero, place: 0 });
  }
  /** The hero forgets the tactic in a slot. */
  showTactic(hero: DataHero, place: number) {
    this.want({ reset: resets.tactic, hero, place });
  }

  private want(wish: Wish) {
    this.wanted = wish;
    this.present();
  }
  protected override query() {
    return this.question.ask(this.wanted);
  }

  GC_HERO_RESET_QUERY({ returned, price, inOpenSvr, tips, ...counts }: Received<'GC_HERO_RESET_QUERY'>) {
    this.told('hero', { returned, price, today: inOpenSvr ? tips : countOf(counts) });
  }
  GC_HERO_EQUIP_ZHUHUN_RESET_QUERY({ returned, cost }: Received<'GC_HERO_EQUIP_ZHUHUN_RESET_QUERY'>) {
    this.told('soul', { returned, price: cost.cnt });
  }
  GC_SHUIJING_RESET_QUERY({ returned, price, ...counts }: Received<'GC_SHUIJING_RESET_QUERY'>) {
    this.told('crystal', { returned, price, today: countOf(counts) });
  }
  GC_PEISHI_REMAKE_QUERY({ returned, cost }: Received<'GC_PEISHI_REMAKE_QUERY'>) {
    this.told('pendant', { returned, price: cost.cnt });
  }
  GC_TIANFU_RESET_QUERY({ returned, price }: Received<'GC_TIANFU_RESET_QUERY'>) {
    this.told('talents', { returned, price });
  }
  GC_ZHANFA_RESET_QUERY({ returned, costs: [cost] }: Received<'GC_ZHANFA_RESET_QUERY'>) {
    this.told('tactic', { returned, price: cost?.cnt ?? 0, money: cost?.id });
  }

  /** Each kind has an answer of its own, but none says whose it is. */
  private told(kind: keyof typeof resets, terms: Terms) {
    const wish = this.question.answered();
    if (wish?.reset !== resets[kind]) return;
    this.offer = { ...wish, ...terms };
    this.answered();
  }

  /** The server has done it. */
  done(kind: keyof typeof resets) {
    if (this.isOpened && !this.isAwaited && this.offer.reset === resets[kind]) this.close();
  }

  protected override onFirst() {
    this.ask('btnReset', () => {
      const { offer } = this;
      const isSent = HeroBag.isStillHere(offer.hero) && offer.reset.send(offer);
      const waits = isSent && !!offer.reset.isConfirmed;
      if (!waits) this.close();
      return waits;
    });
  }

  override onShow() {
    const { ui } = this;
    const { hero, reset, returned, price, money = ItemConst.ITEM_ZUANSHI, today = '' } = this.offer;
    ui.txtTitle.text = reset.title ?? '重置';
    ui.btnReset.label = reset === resets.tactic ? '遗忘' : '重置';
    showOnCard(ui, hero);
    ui.txtDesc.text = reset.about;
    ui.txtToday.text = today;
    ui.price.setCost(money, price);
    ui.txtPrice.width = ui.txtPrice.textWidth;
    centerRow([ui.txtPrice, ui.price], WIDTH, 10);
    showRewards(ui.box, ui.items, returned, MOST_ROWS);
  }
}
