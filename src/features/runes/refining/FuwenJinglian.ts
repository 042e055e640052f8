import { Help } from '../../../data/Help';
import { ItemConst } from '../../../data/ItemConst';
import { RuneBag } from '../../../gamekit/bags/RuneBag';
import { DataFuwen } from '../../../gamekit/cells/GridData';
import { heldCounts } from '../../../gamekit/cells/heldCounts';
import { CommonHelpPanel } from '../../../gamekit/tips/CommonHelpPanel';
import { gain, lack } from '../../../uikit/kit/colours';
import { Msg, only, type ReceivedFields, Toast } from '../../../uikit/panel';
import { BagFuwenPanel } from '../../bag/runes/BagFuwenPanel';
import { RuneWatch } from '../RuneWatch';
import { isNamed, isSameSpot, named, type RunePlace } from '../runePlace';
import { FuWenPanel } from '../window/FuWenPanel';
import { RunePage } from '../window/RunePage';
import { showRunePrice } from '../window/showRunePrice';
import { canRefine, LAST_STAGE } from './canRefine';
import { FuWenJinglianSuccess } from './FuWenJinglianSuccess';
import { FuwenJinglianScene } from './FuwenJinglian.scene';
import { FuwenSelectJinglianPanel } from './FuwenSelectJinglianPanel';
import { showStages } from './showStages';

type Told = ReceivedFields['GC_FUWEN_JINGLIAN_QUERY'];
/** The rune as it is, and as it will be. */
export interface Refinement {
  from: DataFuwen;
  to: DataFuwen;
}

const { ITEM_DRAGON_RUNE } = ItemConst;
const NONE = -1;

/** Refines the dragon rune stage by stage. Each takes another one that is not refined. */
export class FuwenJinglian extends RunePage<Told & Refinement, typeof FuwenJinglianScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FuwenJinglianScene;
  /** The rune to be given, by its place in the bag. */
  private costFuwenIndex = NONE;
  /** What has been sent. By the time it is done, the rune in the bag is the new one. */
  private refining?: Refinement & { place: RunePlace };

  protected override query() {
    const { place } = RuneWatch;
    this.costFuwenIndex = NONE;
    return !!place && canRefine(place.id) && Msg.CG_FUWEN_JINGLIAN_QUERY(...named(place));
  }
  GC_FUWEN_JINGLIAN_QUERY(told: Told) {
    const { place, rune } = RuneWatch;
    if (!place || !rune || !isNamed(place, told)) return;
    this.costFuwenIndex = NONE;
    this.learn(place, { ...told, from: new DataFuwen(rune.source), to: new DataFuwen(told.fuwen) });
  }

  protected override onFirst() {
    const { grid1, grid2, costGrid1 } = this.ui;
    grid1.setClick(() => {
      if (RuneWatch.rune) BagFuwenPanel.instance.show(RuneWatch.rune);
    });
    grid2.setClick(() => {
      if (this.told) BagFuwenPanel.instance.show(this.told.to, true);
    });
    costGrid1.setClick(() => {
      const { place } = RuneWatch;
      FuwenSelectJinglianPanel.instance.show(this.costFuwenIndex, this.others(), (index) => {
        if (place === RuneWatch.place) this.setFuwenInfo(index);
      });
    });
    this.press('btnHelp', () => CommonHelpPanel.instance.show(Help.RUNE_REFINING));
    this.ask('btnJinglian', () => this.refine());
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
    ui.grid1.setData(rune);
    ui.txtName1.text = rune.name;
    ui.grid2.setData(told?.to);
    ui.txtName2.text = told?.to.name ?? '';
    ui.btnJinglian.visible = !!told;
    showStages(ui.stages, rune.id);
    this.updateNeedNum();
  }

  /** Those that could be given for it. */
  private others() {
    return RuneBag.getDatasByID(ITEM_DRAGON_RUNE).filter(({ index }) => index !== RuneWatch.place?.index);
  }

  /** Money or the bag has changed. */
  updateNeedNum() {
    const { ui } = this;
    const others = this.others();
    const chosen = others.find(({ index }) => index === this.costFuwenIndex);
    if (!chosen) this.costFuwenIndex = NONE;
    ui.costGrid1.setData(chosen ?? RuneWatch.rune);
    ui.costGrid1.setGray(!chosen);
    ui.txtCnt1.rawText = Number(!!chosen);
    ui.txtCnt1.color = chosen ? gain : lack;
    ui.redCost.visible = others.length > 0 && !chosen;
    const canPay = showRunePrice(ui, this.told?.costs ?? []);
    ui.redJinglian.visible = canPay && others.length > 0 && (this.told?.costs.length ?? 0) > 1;
  }

  private setFuwenInfo(index: number) {
    this.costFuwenIndex = index;
    if (this.inStage()) this.updateNeedNum();
  }

  private refine() {
    if (this.costFuwenIndex === NONE) {
      Toast.show('请选择一个兵符');
      return false;
    }
    return this.deed((place, { from, to }) => {
      this.refining = { from, to, place };
      return Msg.CG_FUWEN_JINGLIAN_DO(...named(place), this.costFuwenIndex);
    });
  }

  GC_FUWEN_JINGLIAN_DO() {
    const { refining } = this;
    this.refining = undefined;
    this.costFuwenIndex = NONE;
    this.answered();
    if (!refining || !FuWenPanel.instance.inStage()) return;
    const { place, to } = refining;
    // Nobody else tells what the hero wears now.
    if (place.hero) Msg.CG_HERO_EQUIP_QUERY(place.hero.id, place.hero.index);
    if (to.id === LAST_STAGE && isSameSpot(place, RuneWatch.place)) FuWenPanel.instance.close();
    FuWenJinglianSuccess.instance.show(refining);
  }
}
