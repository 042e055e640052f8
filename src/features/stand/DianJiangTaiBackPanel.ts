import { HeroBag } from '../../gamekit/bags/HeroBag';
import { owns } from '../../gamekit/bags/owns';
import type { DataHero } from '../../gamekit/cells/GridData';
import { GridDataFactory } from '../../gamekit/cells/GridDataFactory';
import { showOpenSlot } from '../../gamekit/cells/gearSlots';
import { RewardCommonPanel } from '../../gamekit/dialogs/RewardCommonPanel';
import { showReward } from '../../gamekit/dialogs/reward';
import { CailiaoChoosePanel } from '../../gamekit/growth/CailiaoChoosePanel';
import { keepMagic } from '../../uikit/figures/playMagic';
import { ifSure } from '../../uikit/ifSure';
import { BasePanel, Msg, only, type ReceivedFields, Toast } from '../../uikit/panel';
import { centerRow } from '../../uikit/places';
import { BagUsePanel } from '../bag/item/BagUsePanel';
import { DianJiangTaiBackPanelScene } from './DianJiangTaiBackPanel.scene';
import { DianJiangTaiPanel } from './DianJiangTaiPanel';
import { fightsSomewhere } from './questions';

const SENT_BACK = { title: '回退', note: '武将回退100%返回材料' };
const FEWEST_STARS = 6;
/** They come from everywhere, and have nowhere to go back to. */
const MIXED = 7;
const SHINE = 10440;

/** A hero goes back to what he was, and all that was given for him comes back. */
export class DianJiangTaiBackPanel extends BasePanel<typeof DianJiangTaiBackPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = DianJiangTaiBackPanelScene;
  private readonly hero = this.subject<DataHero | undefined>();
  /** What comes back with the hero who is shown. */
  private told?: ReceivedFields['GC_HERO_REBORN_QUERY'];

  protected override onHosted() {
    this.hero.wanted = undefined;
  }

  /** Nobody is asked about before somebody is chosen. */
  protected override query() {
    const { wanted: hero } = this.hero;
    return hero && Msg.CG_HERO_REBORN_QUERY(hero.id, hero.index);
  }

  GC_HERO_REBORN_QUERY(told: ReceivedFields['GC_HERO_REBORN_QUERY']) {
    const { wanted: hero } = this.hero;
    if (!this.inStage() || hero?.index !== told.heroIndex || hero.id !== told.heroId) return;
    this.told = told;
    this.answered();
  }

  protected override onFirst() {
    const { ui } = this;
    ui.btnAdd.setClick(() => this.choose());
    this.press('boxCost', () => {
      if (this.told) BagUsePanel.instance.show(GridDataFactory.getGridData(this.told.cost));
    });
    this.press('btnCancel', () => this.select());
    this.press('btnBack', () => this.goBack());
  }

  private choose() {
    const heroes = HeroBag.getActiveHeros(false).filter(({ star, camp }) => star >= FEWEST_STARS && camp !== MIXED);
    CailiaoChoosePanel.instance.show({ ...SENT_BACK, cnt: 1, heroes }, ([hero]) => {
      if (!hero) Toast.show('请先选择材料英雄');
      else if (this.inStage()) this.select(hero);
    });
  }

  /** Shows what comes back with this hero. Without one, the player has to choose. */
  select(hero?: DataHero) {
    this.hero.wanted = hero;
    this.present();
  }

  override onShow() {
    const { ui } = this;
    const told = this.hero.shown && this.told;
    ui.boxChoose.visible = !told;
    ui.boxDetail.visible = !!told;
    DianJiangTaiPanel.instance.updateStaticData(told?.oldHero);
    if (!told) {
      showOpenSlot(ui.btnAdd);
      keepMagic(ui.btnAdd, 55, 55, SHINE);
      return;
    }
    ui.starNow.setCount(told.oldHero.star, true);
    ui.starNext.setCount(told.newHero.star, true);
    ui.boxCost.cost.setCost(told.cost.id, told.cost.cnt);
    centerRow([ui.boxCost.cost], ui.boxCost.width);
    ui.list.about = this.hero.shown;
    ui.list.show([...told.heros, ...told.items], (row, reward) => showReward(row.grid, reward));
  }

  private goBack() {
    const { told } = this;
    const { shown: hero } = this.hero;
    if (!told || !hero) return;
    const { cost } = told;
    if (!owns(cost.id, cost.cnt)) {
      Toast.show('材料不足');
      return;
    }
    ifSure([...fightsSomewhere(hero), '武将回退不可逆，确定要回退这个武将？'], () => {
      // Somebody else may be shown by now.
      if (this.told === told && HeroBag.isStillHere(hero)) Msg.CG_HERO_REBORN(hero.id, hero.index);
    });
  }

  GC_HERO_REBORN({ heroIndex, heros, items }: ReceivedFields['GC_HERO_REBORN']) {
    RewardCommonPanel.instance.show([...heros, ...items]);
    if (this.inStage() && this.hero.shown?.index === heroIndex) this.select();
  }
}
