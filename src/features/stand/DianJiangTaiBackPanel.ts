import { HeroBag } from '../../gamekit/bags/HeroBag';
import { ItemBag } from '../../gamekit/bags/ItemBag';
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
import { lock } from '../../uikit/waiting';
import { BagUsePanel } from '../bag/BagUsePanel';
import { DianJiangTaiBackPanelScene } from './DianJiangTaiBackPanel.scene';
import { DianJiangTaiPanel } from './DianJiangTaiPanel';
import { fightsSomewhere } from './questions';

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
  /** Whom the player has chosen. */
  private selectHero?: DataHero;
  /** What the server has told of him. Only that is shown, and done. */
  private told?: ReceivedFields['GC_HERO_REBORN_QUERY'] & { hero: DataHero };

  protected override onHosted() {
    this.selectHero = this.told = undefined;
  }

  /** Nobody is asked about before somebody is chosen. */
  protected override query() {
    const { selectHero: hero } = this;
    return hero && Msg.CG_HERO_REBORN_QUERY(hero.id, hero.index);
  }

  GC_HERO_REBORN_QUERY(told: ReceivedFields['GC_HERO_REBORN_QUERY']) {
    const { selectHero: hero } = this;
    if (!this.inStage() || hero?.index !== told.heroIndex || hero.id !== told.heroId) return;
    this.told = { ...told, hero };
    this.answered();
  }

  protected override onFirst() {
    const { ui } = this;
    ui.btnAdd.setClick(() => this.choose());
    this.press('boxCost', () => {
      if (this.told) BagUsePanel.instance.show(GridDataFactory.getGridData(this.told.cost));
    });
    this.press('btnCancel', () => this.begin());
    this.press('btnBack', () => this.goBack());
  }

  private begin() {
    this.selectHero = this.told = undefined;
    this.refresh();
  }

  private choose() {
    const heroes = HeroBag.getActiveHeros(false).filter(({ star, camp }) => star >= FEWEST_STARS && camp !== MIXED);
    CailiaoChoosePanel.instance.show({ cnt: 1, heroes }, ([hero]) => {
      if (!hero) Toast.show('请先选择材料英雄');
      else if (this.inStage()) this.select(hero);
    });
  }

  /** Shows what comes back with this hero. */
  select(hero: DataHero) {
    this.selectHero = hero;
    this.present();
  }

  override onShow() {
    const { ui, told } = this;
    // The server has said no to the hero who was chosen.
    this.selectHero = told?.hero;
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
    ui.list.show([...told.heros, ...told.items], (row, reward) => showReward(row.grid, reward), 'top');
  }

  private goBack() {
    const { told } = this;
    if (!told) return;
    const { hero, cost } = told;
    if (ItemBag.getCountByID(cost.id) < cost.cnt) {
      Toast.show('材料不足');
      return;
    }
    ifSure([...fightsSomewhere(hero), '武将回退不可逆，确定要回退这个武将？'], () => {
      // Somebody else may be shown by now.
      if (this.told === told && HeroBag.isStillHere(hero) && Msg.CG_HERO_REBORN(hero.id, hero.index)) {
        lock(this.ui.btnBack, this);
      }
    });
  }

  GC_HERO_REBORN({ heroIndex, heros, items }: ReceivedFields['GC_HERO_REBORN']) {
    RewardCommonPanel.instance.show([...heros, ...items]);
    if (this.told?.heroIndex === heroIndex) this.begin();
  }
}
