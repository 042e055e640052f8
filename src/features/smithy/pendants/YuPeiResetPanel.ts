import type { DataYuPei } from '../../../gamekit/cells/GridData';
import { RewardCommonPanel } from '../../../gamekit/dialogs/RewardCommonPanel';
import { turnForever } from '../../../uikit/motion';
import { BasePanel, type ItemInfo, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { centerRow } from '../../../uikit/places';
import { Question } from '../../../uikit/Question';
import { YuPeiResetPanelScene } from './YuPeiResetPanel.scene';
import { YuPeiSelectPanel } from './YuPeiSelectPanel';

const PREVIEW = 1;
const DEED = 0;
const WIDTH = 720;

/** Makes a strengthened pendant as it once was. */
export class YuPeiResetPanel extends BasePanel<typeof YuPeiResetPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = YuPeiResetPanelScene;
  /** Which pendant, with what it gives back and what that costs. */
  private offer?: { data: DataYuPei; items: readonly ItemInfo[]; cost: ItemInfo };
  /** The answer does not say which pendant it is about. */
  private readonly preview = new Question((pendant: DataYuPei) => Msg.CG_YUPEI_REMAKE(PREVIEW, pendant.index));

  protected override onFirst() {
    this.press('addBackHero', () => YuPeiSelectPanel.instance.show((pendant) => this.preview.ask(pendant)));
    this.press('btnCancelBack', () => this.offerFor());
    this.ask('btnReset', () => !!this.offer && Msg.CG_YUPEI_REMAKE(DEED, this.offer.data.index));
  }
  protected override onAppear() {
    turnForever(this.shown, this.ui.rays);
  }
  protected override onLeft() {
    this.offer = undefined;
  }

  private offerFor(offer?: typeof this.offer) {
    this.offer = offer;
    this.refresh();
  }

  override onShow() {
    const { ui, offer } = this;
    ui.boxNull.visible = !offer;
    ui.boxReset.visible = ui.cost.visible = !!offer;
    ui.btnReset.disabled = !offer;
    ui.list.about = offer;
    ui.list.show(offer?.items ?? [], (row, item) => row.item.setItemData(item));
    if (!offer) return;
    const { data, cost } = offer;
    ui.imgIcon.skin = data.getIconUrl();
    ui.txtName.text = data.name;
    ui.nowLV.rawText = `Lv.${data.lv}`;
    ui.cost.setCost(cost.id, cost.cnt);
    centerRow([ui.cost], WIDTH);
  }

  GC_YUPEI_REMAKE({ isPreview, cost, items }: ReceivedFields['GC_YUPEI_REMAKE']) {
    if (isPreview) {
      const data = this.preview.answered();
      if (data && this.inStage()) this.offerFor({ data, items, cost });
      return;
    }
    RewardCommonPanel.instance.show(items);
    this.offerFor();
  }
}
