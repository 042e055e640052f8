import { CAMPS } from '../../data/camps';
import { after } from '../../engine/timers';
import { HeroBag } from '../../gamekit/bags/HeroBag';
import type { DataHero } from '../../gamekit/cells/GridData';
import { RewardCommonPanel } from '../../gamekit/dialogs/RewardCommonPanel';
import { MaterialSlots } from '../../gamekit/growth/MaterialSlots';
import { countMaterials, Materials } from '../../gamekit/growth/materialRules';
import { playMagicOnce } from '../../uikit/figures/playMagic';
import { ifSure } from '../../uikit/ifSure';
import { BasePanel, type HechengHeroInfo, Msg, only, type ReceivedFields, Toast } from '../../uikit/panel';
import { centerRow } from '../../uikit/places';
import { Question } from '../../uikit/Question';
import { setDot } from '../../uikit/rewards';
import { DianJiangTaiPanel } from './DianJiangTaiPanel';
import { DianJiangTaiUpPanelScene } from './DianJiangTaiUpPanel.scene';

const MELTING = 10182;
const MADE = 10183;
const SHOWN_AFTER = 1000;

const isSame = (one: HechengHeroInfo, other?: HechengHeroInfo) =>
  one.heroSimple.id === other?.heroSimple.id && one.heroSimple.star === other.heroSimple.star;

/** Heroes of many stars are made of others. */
export class DianJiangTaiUpPanel extends BasePanel<typeof DianJiangTaiUpPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = DianJiangTaiUpPanelScene;
  private readonly camp = this.subject(CAMPS[0]);
  private allUpHero: readonly HechengHeroInfo[] = [];
  /** Who shall be made. */
  private nowHeCheng?: HechengHeroInfo;
  private reds?: ReceivedFields['GC_HECHENG_REDS'];
  /** The first one remains, the others are given for him. */
  private readonly making = new Question(([main, ...others]: readonly DataHero[]) =>
    Msg.CG_HERO_JUEXING_DO(
      main.id,
      main.index,
      others.map(({ id }) => id),
      others.map(({ index }) => index),
    ),
  );
  private readonly materials = new MaterialSlots(
    Materials.SYNTHESIS,
    () => this.ui.slots,
    () => this.showTargets(),
  );

  /** It always begins with the first camp. */
  protected override onHosted() {
    this.camp.wanted = CAMPS[0];
    this.nowHeCheng = undefined;
  }

  protected override query() {
    return Msg.CG_HECHENG_QUERY(this.camp.wanted);
  }

  GC_HECHENG_QUERY({ camp, heros }: ReceivedFields['GC_HECHENG_QUERY']) {
    if (camp !== this.camp.wanted) return;
    this.allUpHero = heros.toSorted((a, b) => b.heroSimple.star - a.heroSimple.star);
    const { nowHeCheng, allUpHero } = this;
    // The same one again, with the choice made anew.
    this.nowHeCheng = allUpHero.find((one) => isSame(one, nowHeCheng)) ?? allUpHero[0];
    this.answered();
  }
  GC_HECHENG_REDS(reds: ReceivedFields['GC_HECHENG_REDS']) {
    this.reds = reds;
    if (this.inStage()) this.showReds();
  }

  protected override onFirst() {
    const { camps } = this.ui;
    camps.on('choose', this, () => {
      this.camp.wanted = CAMPS[camps.selected];
      this.present();
    });
    this.ask('btnUp', () => this.make());
    this.ask('btnOneKey', () => Msg.CG_HERO_JUEXING_ONEKEY_QUERY());
  }

  override onShow() {
    const { ui, nowHeCheng, allUpHero } = this;
    ui.camps.selected = CAMPS.indexOf(this.camp.shown);
    ui.empty.visible = !allUpHero.length;
    ui.boxNeeds.visible = ui.btnUp.visible = !!nowHeCheng;
    this.showTargets();
    this.showReds();
    DianJiangTaiPanel.instance.updateStaticData(nowHeCheng?.heroSimple);
    if (!nowHeCheng) return;
    this.materials.show(nowHeCheng.conditionList);
    centerRow(ui.slots, ui.boxNeeds.width, 56);
  }

  private showTargets() {
    const heroes = HeroBag.getActiveHeros(false).filter(({ isLock }) => !isLock);
    this.ui.list.about = this.camp.shown;
    this.ui.list.show(this.allUpHero, ({ cell }, target) => {
      const { heroSimple, conditionList } = target;
      const needed = conditionList.reduce((sum, { cnt }) => sum + cnt, 0);
      const has = countMaterials(Materials.SYNTHESIS, conditionList, heroes);
      cell.setItemData(heroSimple);
      cell.setExp1(has, needed, { y: 116 });
      cell.showRedPoint(has >= needed);
      cell.setSelect(target === this.nowHeCheng);
      cell.setClick(() => this.choose(target));
    });
  }

  private choose(target: HechengHeroInfo) {
    if (target === this.nowHeCheng) return;
    this.nowHeCheng = target;
    this.refresh();
  }

  private showReds() {
    const { camps, dotOneKey } = this.ui;
    const { dots = [], canOneKey = 0 } = this.reds ?? {};
    CAMPS.slice(0, camps.count).forEach((camp, i) => {
      setDot(camps.item(i)!, dots[camp - 1] === 1);
    });
    dotOneKey.visible = canOneKey === 1;
    DianJiangTaiPanel.instance.setRedVis(canOneKey === 1 || dots.includes(1));
  }

  // A hero is made

  private make() {
    const { materials } = this;
    if (!this.nowHeCheng || this.making.open) return false;
    if (!materials.isComplete) {
      Toast.show('合成材料不足');
      return false;
    }
    const { heroes } = materials;
    const [[main], [other]] = [materials.in(0), materials.in(1)];
    const isLess = !!other && main.lv < other.lv;
    let isSent = false;
    ifSure(isLess ? ['主体武将低于材料武将等级，此时进化无法继承等级，是否继续?'] : [], () => {
      isSent = heroes.every((hero) => HeroBag.isStillHere(hero)) && this.making.ask(heroes);
    });
    return isSent;
  }

  /** Whether the answer for this hero is about one who is made here. */
  makes(heroIndex: number) {
    return this.making.open?.[0].index === heroIndex;
  }

  /** The new hero is shown after the old ones have melted together, wherever the player is by then. */
  showMade({ newHero, returned }: ReceivedFields['GC_HERO_JUEXING_DO']) {
    this.making.answered();
    const rewards = [newHero, ...returned];
    if (!this.inStage()) {
      RewardCommonPanel.instance.show(rewards);
      return;
    }
    const { ui } = this;
    ui.locked = true;
    for (const { cell } of ui.slots) playMagicOnce(cell, 55, 55, MELTING);
    playMagicOnce(ui.boxNeeds, ui.boxNeeds.width / 2, 0, MADE);
    DianJiangTaiPanel.instance.celebrate();
    after(this, 'made', SHOWN_AFTER, () => {
      ui.locked = false;
      this.renew();
      RewardCommonPanel.instance.show(rewards);
    });
  }

  // All at once

  GC_HERO_JUEXING_ONEKEY_QUERY() {
    if (!this.inStage()) return;
    // The button has its answer.
    this.refresh();
    ifSure(['是否将所有可晋升的4星武将，全部晋升到5星？(晋升后返还所有培养材料)'], () => Msg.CG_HERO_JUEXING_ONEKEY());
  }
  GC_HERO_JUEXING_ONEKEY({ heros, returned }: ReceivedFields['GC_HERO_JUEXING_ONEKEY']) {
    this.renew();
    RewardCommonPanel.instance.show(heros);
    if (returned.length) RewardCommonPanel.instance.show(returned);
  }
}
