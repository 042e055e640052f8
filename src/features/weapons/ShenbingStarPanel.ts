import { SoundManager } from '../../base/SoundManager';
import { followBag } from '../../gamekit/cells/heldCounts';
import { canAfford, showCosts } from '../../gamekit/growth/showCosts';
import { attributeGrowth, showGrowth } from '../../gamekit/growth/showGrowth';
import { keepMagic, playMagicOnce } from '../../uikit/figures/playMagic';
import { BasePanel, Lang, Msg, only, type ReceivedFields, type ShenbingInfo, Toast } from '../../uikit/panel';
import { centerRow } from '../../uikit/places';
import { ShenbingStarPanelScene } from './ShenbingStarPanel.scene';
import { ShenbingStarSuccessDialog } from './ShenbingStarSuccessDialog';
import { opensAt } from './weapons';

type Told = ReceivedFields['GC_SHENBING_STAR_UP_QUERY'];

const IS_LAST = 3;
const MOST = 6;
const OPENED = 'whjihuo';

/** One star more for a divine weapon: what it brings, and what it costs. */
export class ShenbingStarPanel extends BasePanel<typeof ShenbingStarPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ShenbingStarPanelScene;
  private data!: ShenbingInfo;
  private told!: Told;

  show(weapon: ShenbingInfo) {
    this.data = weapon;
    this.present();
  }

  protected override query() {
    return Msg.CG_SHENBING_STAR_UP_QUERY(this.data.shenBingID);
  }
  GC_SHENBING_STAR_UP_QUERY(told: Told) {
    if (told.shenbingId !== this.data?.shenBingID) return;
    const before = this.inStage() ? this.told : undefined;
    this.told = told;
    this.answered();
    if (before && told.star > before.star) this.celebrate(before, told);
  }

  protected override onFirst() {
    followBag(this);
    this.ask(this.ui.boxCost.btnStarUp, () => {
      const { shenbingId, costs } = this.told;
      if (canAfford(costs)) return Msg.CG_SHENBING_STAR_UP(shenbingId);
      Toast.show('材料不足');
      return false;
    });
  }

  override onShow() {
    const { ui, data, told } = this;
    const isLast = told.status === IS_LAST;
    ui.imgShenbing.skin = `shenbing/${data.shenBingID}.png`;
    keepMagic(ui.imgCenter, 0, 0, data.body, { scale: 0.52 });
    ui.txtName.text = data.name;
    ui.txtLv.rawText = `Lv.${data.lv}`;
    ui.starNow.setCount(told.star, true);
    ui.starNext.setCount(told.star + 1, true);
    ui.starNext.visible = ui.arrow.visible = ui.boxCost.visible = !isLast;
    ui.fontMax.visible = isLast;
    showGrowth(ui.growth, attributeGrowth(told.attrs, isLast ? [] : told.nextAttrs).slice(0, MOST));
    this.showSkills();
    this.updateNeedNum();
  }

  private showSkills() {
    const { skills, skillStars, star } = this.told;
    const { cells, width } = this.ui.boxSkills;
    cells.forEach((cell, i) => {
      cell.visible = i in skills;
      if (!cell.visible) return;
      const opening = opensAt(skillStars[i], star);
      cell.setSource(skills[i]);
      cell.setGray(opening > 0);
      cell.setOpenStar(opening ? Lang.getLangArg('{1}星解锁', [opening]) : '');
    });
    centerRow(cells, width, 36);
  }

  /** Money or the bag has changed. */
  updateNeedNum() {
    const { costs, btnLvUpRed } = this.ui.boxCost;
    const [money, material] = this.told.costs;
    showCosts(costs, material ? [material, money] : []);
    btnLvUpRed.visible = canAfford(this.told.costs);
  }

  private celebrate(before: Told, now: Told) {
    SoundManager.playUISound('heroUp');
    const opened = now.skillStars.indexOf(now.star);
    const cell = this.ui.boxSkills.cells[opened];
    if (cell?.visible) playMagicOnce(cell, 45, 45, OPENED);
    ShenbingStarSuccessDialog.instance.show(before, now, now.skills[opened]);
  }
}
