import { SoundManager } from '../../../base/SoundManager';
import { heldCounts } from '../../../gamekit/cells/heldCounts';
import { burst } from '../../../gamekit/growth/celebrate';
import { changesOf, riseText } from '../../../gamekit/growth/gains';
import { attributeGrowth, showGrowth } from '../../../gamekit/growth/showGrowth';
import { Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { RuneWatch } from '../RuneWatch';
import { isNamed, named } from '../runePlace';
import { FuWenLvPanelScene } from './FuWenLvPanel.scene';
import { FuWenPanel } from './FuWenPanel';
import { RunePage } from './RunePage';
import { showRunePrice } from './showRunePrice';

type Told = ReceivedFields['GC_FUWEN_LV_UP_QUERY'];

const Status = { LEVEL: 1, BREAK: 2, TOP: 3 };
const MOST = 2;

/** Levels a rune. At the end of a stage it has to break through first. */
export class FuWenLvPanel extends RunePage<Told, typeof FuWenLvPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FuWenLvPanelScene;

  protected override query() {
    const { place } = RuneWatch;
    return !!place && Msg.CG_FUWEN_LV_UP_QUERY(...named(place));
  }
  GC_FUWEN_LV_UP_QUERY(told: Told) {
    const { place } = RuneWatch;
    if (!place || !isNamed(place, told)) return;
    const before = this.told;
    this.learn(place, told);
    if (before && this.inStage() && (told.lv > before.lv || told.status !== before.status))
      this.celebrate(before, told);
  }

  private celebrate(before: Told, told: Told) {
    SoundManager.playUISound('heroUp');
    burst(FuWenPanel.instance.cell, { isGolden: before.status === Status.BREAK });
    riseText(this.ui.gains, changesOf(before.attrs, told.attrs));
  }

  protected override onFirst() {
    this.ask('btnUp', () => this.deed((place) => Msg.CG_FUWEN_LV_UP(...named(place))));
    this.ask('btnTu', () => this.deed((place) => Msg.CG_FUWEN_TUPO(...named(place))));
  }
  protected override onAppear() {
    heldCounts.add(this);
  }
  protected override onHide() {
    heldCounts.delete(this);
  }

  override onShow() {
    const { ui, told } = this;
    const { rune } = RuneWatch;
    if (!rune) return;
    const isTop = told?.status === Status.TOP;
    ui.txtCurLv.rawText = `Lv.${told?.lv ?? rune.lv}`;
    if (isTop) ui.txtNextLv.text = '已满级';
    else ui.txtNextLv.rawText = told ? `Lv.${told.lv + 1}` : '';
    const growth = attributeGrowth(told?.attrs ?? rune.attrs, told?.nextAttrs);
    showGrowth(ui.growth, growth.slice(0, MOST));
    this.updateNeedNum();
  }

  /** Money or the bag has changed. */
  updateNeedNum() {
    const { boxCost, btnUp, redUp, btnTu, redTu } = this.ui;
    const { status = 0, costs = [] } = this.told ?? {};
    const canPay = showRunePrice(boxCost, costs);
    boxCost.visible = costs.length > 0;
    btnUp.visible = costs.length > 0 && status === Status.LEVEL;
    btnTu.visible = costs.length > 0 && status === Status.BREAK;
    redUp.visible = btnUp.visible && canPay;
    redTu.visible = btnTu.visible && canPay;
  }
}
