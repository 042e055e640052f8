import { SoundManager } from '../../../base/SoundManager';
import { GridPreset } from '../../../data/GridPreset';
import { Help } from '../../../data/Help';
import { ItemBag } from '../../../gamekit/bags/ItemBag';
import type { ItemData } from '../../../gamekit/cells/GridDataFactory';
import { showOpenSlot } from '../../../gamekit/cells/gearSlots';
import { followBag } from '../../../gamekit/cells/heldCounts';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import { playMagicOnce } from '../../../uikit/figures/playMagic';
import { ink, lack } from '../../../uikit/kit/colours';
import { playFlyAnim, turnForever } from '../../../uikit/motion';
import { numberFix } from '../../../uikit/numbers';
import { BasePanel, ItemInfo, Msg, only, type ReceivedFields, set, Toast } from '../../../uikit/panel';
import { itemPicture } from '../../../uikit/pictures';
import { GemSelectPanel } from './GemSelectPanel';
import { type Chosen, fourAlike, gemsInBag, isComplete, NONE, stillThere } from './gems';
import { SGemPanelScene } from './SGemPanel.scene';

const MELTED = 10162;

/** Makes one better gem of four. */
export class SGemPanel extends BasePanel<typeof SGemPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = SGemPanelScene;
  private chosen = NONE;
  /** What may be needed, before anything is chosen. */
  private base: readonly ItemInfo[] = [];
  /** What the chosen ones cost, and become. */
  private offer?: ReceivedFields['GC_LIANBAO_GEM_HECHENG_QUERY_ITEM'];
  /** They leave the bag before the server says that it is done. */
  private melting: readonly ItemData[] = [];

  protected override query() {
    return isComplete(this.chosen)
      ? Msg.CG_LIANBAO_GEM_HECHENG_QUERY_ITEM(this.chosen)
      : Msg.CG_LIANBAO_GEM_HECHENG_QUERY_BASE();
  }
  GC_LIANBAO_GEM_HECHENG_QUERY_BASE({ costs }: ReceivedFields['GC_LIANBAO_GEM_HECHENG_QUERY_BASE']) {
    this.base = costs;
    if (!isComplete(this.chosen)) this.answered();
  }
  GC_LIANBAO_GEM_HECHENG_QUERY_ITEM(offer: ReceivedFields['GC_LIANBAO_GEM_HECHENG_QUERY_ITEM']) {
    const asked = offer.materials.map(({ id }) => id);
    if (asked.toSorted().join() !== this.chosen.toSorted().join()) return;
    this.offer = offer;
    this.answered();
  }

  protected override onFirst() {
    followBag(this);
    this.ui.gems.forEach((cell, place) => {
      cell.setClick(() => GemSelectPanel.instance.gemShow(this.chosen, place, (chosen) => this.updateSelect(chosen)));
    });
    this.press('btnRule', () => CommonHelpPanel.instance.show(Help.GEMS));
    this.press('btnAdd', () => this.chooseAll());
    this.ask('btnHechen', () => this.combine());
  }

  protected override onAppear() {
    turnForever(this.shown, this.ui.rays);
  }
  protected override onLeft() {
    this.chosen = NONE;
    this.offer = undefined;
  }

  override onShow() {
    const { gems, btnAdd, txtWenHao } = this.ui;
    const [product] = this.offer?.products ?? [];
    gems.forEach((cell, place) => {
      const gem = ItemBag.getGridDataByID(this.chosen[place]);
      if (gem) cell.setItemData(gem.source);
      else showOpenSlot(cell);
      cell.setCount(0);
    });
    btnAdd.label = isComplete(this.chosen) ? '一键卸下' : '一键添加';
    txtWenHao.visible = !this.offer;
    this.ui.product.visible = !!this.offer;
    // One by chance has no tip.
    this.ui.product.setType(product ? GridPreset.ITEM1 : GridPreset.ITEM2);
    this.ui.product.setItemData(product ?? this.someGem());
    this.showCosts();
  }

  /** It is rarer than those that it is made of. */
  private someGem() {
    const { materials: [gem] = [], randomIcons: [icon] = [] } = this.offer ?? {};
    return gem && icon ? set(new ItemInfo(), { icon, rare: gem.rare + 1 }) : undefined;
  }

  private showCosts() {
    const { base, offer } = this;
    const costs = offer?.costs ?? base;
    this.ui.costs.forEach((view, i) => {
      const { item, count } = view;
      const cost = costs[i];
      view.visible = !!cost;
      if (!cost) return;
      const held = ItemBag.getCountByID(cost.id);
      item.setItemData(cost);
      item.setCount(0);
      count.rawText = offer ? `${numberFix(held)}/${numberFix(cost.cnt)}` : numberFix(held);
      count.color = offer && held < cost.cnt ? lack : ink;
    });
  }

  /** The bag has changed. */
  updateNeedNum() {
    const left = stillThere(this.chosen);
    if (left.every((id, place) => id === this.chosen[place])) this.showCosts();
    else this.updateSelect(left);
  }

  private chooseAll() {
    const four = isComplete(this.chosen) ? NONE : fourAlike(gemsInBag());
    if (four) this.updateSelect(four);
    else Toast.show('可合成的宝石数量不足');
  }

  /** Puts gems into the places. What four of them cost the server tells. */
  private updateSelect(chosen: Chosen) {
    this.chosen = stillThere(chosen);
    this.offer = undefined;
    this.refresh();
    if (isComplete(this.chosen)) this.present();
  }

  private combine() {
    const { chosen } = this;
    if (!isComplete(chosen)) {
      Toast.show('请放置4颗同类型宝石');
      return false;
    }
    this.melting = chosen.flatMap((id) => ItemBag.getGridDataByID(id) ?? []);
    return Msg.CG_LIANBAO_GEM_HECHENG_DO(chosen);
  }

  /** The four fly into the middle and melt. */
  GC_LIANBAO_GEM_HECHENG_DO() {
    const { melting, ui } = this;
    this.melting = [];
    this.updateSelect(NONE);
    if (!this.inStage()) return;
    SoundManager.playUISound('heroUp');
    const melt = () => playMagicOnce(ui.boxEffectNode, 0, 0, MELTED, { action: 'animation_huang', scale: 0.7 });
    melting.forEach(({ icon }, place) => {
      playFlyAnim(itemPicture(icon), ui.gems[place], ui.boxEffectNode, place ? undefined : melt);
    });
  }
}
