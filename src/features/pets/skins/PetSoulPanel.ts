import { SoundManager } from '../../../base/SoundManager';
import { ItemBag } from '../../../gamekit/bags/ItemBag';
import { followBag } from '../../../gamekit/cells/heldCounts';
import { burst } from '../../../gamekit/growth/celebrate';
import { attributeGrowth, showGrowth } from '../../../gamekit/growth/showGrowth';
import { lack } from '../../../uikit/kit/colours';
import { font } from '../../../uikit/markup';
import { turnForever } from '../../../uikit/motion';
import { BasePanel, Lang, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { inEditionColour } from './editionColour';
import { PetSoulPanelScene } from './PetSoulPanel.scene';

/** Crystals strengthen the whole team for good, up to a limit. */
export class PetSoulPanel extends BasePanel<typeof PetSoulPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = PetSoulPanelScene;
  private told?: ReceivedFields['GC_PET_SOUL_QUERY'];

  protected override query() {
    return Msg.CG_PET_SOUL_QUERY();
  }

  protected override onFirst() {
    followBag(this);
    this.ask('btnUse', () => Msg.CG_PET_SOUL_USE());
  }

  override onShow() {
    const { ui, told } = this;
    if (!told) return;
    ui.txtPathHead.text = Lang.getLangArg('（来源：{1}）', [font(Lang.getLang('活动获取'), lack, 24)]);
    ui.txtCount.rawText = `${told.cnt}/${told.maxCnt}`;
    this.updateNeedNum();
  }
  protected override onAppear() {
    turnForever(this.shown, this.ui.rays);
  }

  /** The bag has changed. What one more would bring is only shown to those who have one. */
  updateNeedNum() {
    const { ui, told } = this;
    if (!told) return;
    const held = ItemBag.getCountByID(told.item.id);
    ui.crystal.setItemData(told.item);
    ui.crystal.setBottomText(held);
    ui.crystal.showCountBg(true);
    ui.crystal.setGray(!held);
    showGrowth(ui.attrs, attributeGrowth(told.attrs, held ? told.nextAttrs : []));
    inEditionColour(...ui.attrs.rows.flatMap((row) => [row.txtKey, row.txtNow, row.txtNext]));
  }

  GC_PET_SOUL_QUERY(told: ReceivedFields['GC_PET_SOUL_QUERY']) {
    const before = this.told;
    this.told = told;
    this.answered();
    if (!this.inStage() || !before || told.cnt <= before.cnt) return;
    SoundManager.playUISound('heroUp');
    burst(this.ui.crystal, { isGolden: true, scale: 0.5 });
  }
}
