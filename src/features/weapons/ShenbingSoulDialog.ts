import { ItemBag } from '../../gamekit/bags/ItemBag';
import { followBag } from '../../gamekit/cells/heldCounts';
import { burst } from '../../gamekit/growth/celebrate';
import { attributeGrowth, showGrowth } from '../../gamekit/growth/showGrowth';
import { turnForever } from '../../uikit/motion';
import { BasePanel, Msg, only, type ReceivedFields, Toast } from '../../uikit/panel';
import { ShenbingSoulDialogScene } from './ShenbingSoulDialog.scene';

const MOST = 3;

/** Souls make all divine weapons stronger, up to a limit that grows with them. */
export class ShenbingSoulDialog extends BasePanel<typeof ShenbingSoulDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ShenbingSoulDialogScene;
  private told!: ReceivedFields['GC_SHENBING_SOUL_QUERY'];

  protected override query() {
    return Msg.CG_SHENBING_SOUL_QUERY();
  }
  GC_SHENBING_SOUL_QUERY(told: ReceivedFields['GC_SHENBING_SOUL_QUERY']) {
    this.told = told;
    this.answered();
  }
  GC_SHENBING_SOUL_USE() {
    if (!this.inStage()) return;
    Toast.show('使用成功');
    burst(this.ui.soul, { isGolden: true });
  }

  protected override onFirst() {
    followBag(this);
    this.ask('btnUse', () => Msg.CG_SHENBING_SOUL_USE());
  }
  protected override onAppear() {
    turnForever(this.shown, this.ui.rays);
  }

  /** Souls have come or gone. */
  updateNeedNum() {
    this.refreshSoon();
  }

  override onShow() {
    const { ui } = this;
    const { cnt, maxCnt, attrs, nextAttrs, cost } = this.told;
    const held = ItemBag.getCountByID(cost.id);
    const isFull = cnt >= maxCnt;
    ui.soul.setItemData(cost);
    ui.soul.setBottomText(held);
    ui.soul.setGray(!held);
    ui.rays.visible = held > 0;
    showGrowth(ui.growth, attributeGrowth(attrs, held ? nextAttrs : []).slice(0, MOST));
    ui.bar.value = maxCnt ? cnt / maxCnt : 0;
    ui.txtCnt.rawText = `${cnt}/${maxCnt}`;
    ui.txtLimit.visible = isFull;
    ui.btnUse.disabled = !held || isFull;
  }
}
