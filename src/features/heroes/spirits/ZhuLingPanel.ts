/*
 * Feeds a spirit from the bag to raise its level. show() sets the place and the spirit, query()
 * asks for the levels ahead, and the answer fills lvList and the food before anything can be
 * chosen. Choices gather in one map, by touch or by the automatic button, and each change redraws
 * the list and the gains. The answer to the feeding replaces the spirit and calls renew().
 */
import { ItemConst } from '../../../data/ItemConst';
import { after } from '../../../engine/timers';
import { type SpiritFood, WeaponSpiritBag } from '../../../gamekit/bags/WeaponSpiritBag';
import { DataQiling } from '../../../gamekit/cells/GridData';
import { RewardCommonPanel } from '../../../gamekit/dialogs/RewardCommonPanel';
import { attributeGrowth, showGrowth } from '../../../gamekit/growth/showGrowth';
import type { QiLingInfo, QiLingLevelInfo } from '../../../net/records';
import { playMagicOnce } from '../../../uikit/figures/playMagic';
import { gain, ink } from '../../../uikit/kit/colours';
import { numberFix } from '../../../uikit/numbers';
import { BasePanel, Lang, Msg, only, type ReceivedFields, Toast } from '../../../uikit/panel';
import { BaoWuChoosePanel } from '../equip/BaoWuChoosePanel';
import { enoughOf, MOST_KINDS, MOST_RARE, reachedWith } from './feeding';
import { isSamePlace, type SpiritPlace } from './SpiritPlace';
import { ZhuLingPanelScene } from './ZhuLingPanel.scene';

const FIRE = 10484;
/**
 * So many attributes, from the first on, are compared between now and the level reached.
 */
const ATTRIBUTES = 2;

/** A spirit grows by what it is fed with: things made for it, and other spirits. */
export class ZhuLingPanel extends BasePanel<typeof ZhuLingPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ZhuLingPanelScene;
  private place!: SpiritPlace;
  private curQiLing!: QiLingInfo;
  /** From the next one up. */
  private lvList: readonly QiLingLevelInfo[] = [];
  private allDatas: readonly SpiritFood[] = [];
  /** How many of each, in the order in which they were chosen. */
  private readonly chosen = new Map<SpiritFood, number>();

  show(place: SpiritPlace, spirit: QiLingInfo) {
    this.place = place;
    this.curQiLing = spirit;
    this.present();
  }

  protected override query() {
    const { heroId, heroIndex, subType, slot } = this.place;
    return Msg.CG_QILING_UP_QUERY(heroId, heroIndex, subType, slot);
  }

  GC_QILING_UP_QUERY(told: ReceivedFields['GC_QILING_UP_QUERY']) {
    if (!isSamePlace(this.place, told)) return;
    // No levels means that there is nothing left to reach. Leaving here also keeps lvList from
    // becoming empty, as showGains and chooseForOneLevel read its first entry unchecked.
    if (!told.levels.length) {
      Toast.show('当前器灵已满级');
      this.close();
      return;
    }
    this.lvList = told.levels;
    this.allDatas = WeaponSpiritBag.food;
    // The keys are the food objects themselves, not their ids. A key left over from the former
    // list would still count as experience and be sent along.
    this.chosen.clear();
    this.answered();
  }

  GC_QILING_UP_DO(done: ReceivedFields['GC_QILING_UP_DO']) {
    if (!isSamePlace(this.place, done)) return;
    const { returned, qiling } = done;
    if (returned.length) after(this, 'returned', 500, () => RewardCommonPanel.instance.show(returned));
    // Kept even when the panel is off the stage; only the effect and the renewal are skipped then.
    this.curQiLing = qiling;
    if (!this.inStage()) return;
    playMagicOnce(this.ui.banner, 324, 140, FIRE, { action: 'animation1', scale: 0.9 });
    this.renew();
  }

  protected override onFirst() {
    this.press('btnAuto', () => this.chooseForOneLevel());
    this.ask('btnFeed', () => {
      const { heroId, heroIndex, subType, slot } = this.place;
      // A Map gives its keys and values in the same order, so the id and the count at one index
      // belong together.
      const ids = [...this.chosen.keys()].map(({ id }) => id);
      return Msg.CG_QILING_UP_DO(heroId, heroIndex, subType, slot, ids, [...this.chosen.values()]);
    });
  }

  override onShow() {
    const { ui, curQiLing: spirit, allDatas } = this;
    ui.spirit.setItemData(spirit);
    ui.spirit.setTopText(spirit.lv ? `+${spirit.lv}` : '');
    ui.txtName.text = spirit.name;
    ui.txtLv.rawText = spirit.lv;
    ui.empty.visible = !allDatas.length;
    ui.list.show(allDatas, ({ cell, txtCount }, food) => {
      const count = this.chosen.get(food) ?? 0;
      cell.setData(food);
      // The number goes to txtCount instead, as chosen and held: 2/9 for two out of nine.
      cell.setCount(0);
      if (food instanceof DataQiling && food.lv) cell.setTopText(`+${food.lv}`);
      cell.setChoose(count > 0);
      txtCount.rawText = `${count}/${numberFix(food.cnt)}`;
      txtCount.color = count ? gain : ink;
      cell.setClick(() => this.touch(food));
    });
    this.showGains();
  }

  /** What has been chosen, and what the spirit becomes with it. */
  private showGains() {
    const { ui, lvList, curQiLing } = this;
    const [{ exp: needed }] = lvList;
    const exp = [...this.chosen].reduce((sum, [food, count]) => sum + WeaponSpiritBag.expOf(food) * count, 0);
    const reached = reachedWith(lvList, exp);
    // The bar measures the next level alone: with 300 needed, 150 fills half, and 450 fills it to
    // 1 while the text reads 450/300. The check for 0 avoids a division by zero.
    ui.bar.value = needed ? Math.min(1, exp / needed) : 0;
    ui.txtExp.rawText = `${exp}/${needed}`;
    ui.btnFeed.disabled = !this.chosen.size;
    ui.arrow.visible = ui.txtNextLv.visible = ui.gold.visible = !!reached;
    const now = curQiLing.attrs.slice(0, ATTRIBUTES);
    showGrowth(ui.growth, attributeGrowth(now, reached?.level.attrs.slice(0, ATTRIBUTES)));
    if (!reached) return;
    // Comparing by identity works because reachedWith returns an entry of lvList, not a copy.
    const isFull = reached.level === lvList.at(-1);
    ui.txtNextLv.rawText = isFull ? `${reached.level.lv} (${Lang.getLang('满级')})` : reached.level.lv;
    ui.gold.setCost(ItemConst.ITEM_GOLD, reached.gold);
  }

  // Choosing

  private touch(food: SpiritFood) {
    // delete() tells whether the food was chosen, so a second touch takes it back whatever its
    // count. The limit on kinds concerns additions alone.
    if (this.chosen.delete(food)) this.onShow();
    else if (this.chosen.size >= MOST_KINDS) Toast.show(Lang.fill('选定数量超出上限{1}', [MOST_KINDS]));
    else {
      const { allDatas } = this;
      BaoWuChoosePanel.instance.show(food, allDatas.indexOf(food), (_food, count) => {
        // Another answer may have come meanwhile.
        if (allDatas !== this.allDatas) return;
        this.chosen.set(food, count);
        this.onShow();
      });
    }
  }

  private chooseForOneLevel() {
    // Keeps the order and length of allDatas, so count i belongs to allDatas[i]. If 40 is missing
    // and the first food gives 30 apiece, two of it are taken and the rest get 0. Zeros are not
    // stored, since the size of the map enables the feed button. Spirits with a rare of 5 or more
    // are passed over here but can still be touched by hand.
    const foods = this.allDatas.map((food) => ({
      cnt: food.cnt,
      exp: WeaponSpiritBag.expOf(food),
      isPrecious: food instanceof DataQiling && food.rare > MOST_RARE,
    }));
    this.chosen.clear();
    enoughOf(foods, this.lvList[0].exp).forEach((count, i) => {
      if (count) this.chosen.set(this.allDatas[i], count);
    });
    this.ui.list.toTop();
    this.onShow();
  }
}
