import { sortQiling } from '../../../gamekit/bags/WeaponSpiritBag';
import { DataQiling } from '../../../gamekit/cells/GridData';
import { BasePanel, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { BagUsePanel } from '../../bag/item/BagUsePanel';
import { QiLingBagPanelScene } from './QiLingBagPanel.scene';

const ALL = -1;
/** Under each tab; the first one also has what is beyond. */
const RARITIES = [6, 5, 4, 3];

/** All weapon spirits that there are. */
export class QiLingBagPanel extends BasePanel<typeof QiLingBagPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = QiLingBagPanelScene;
  private list: readonly DataQiling[] = [];
  private subIndex = ALL;

  /** What the server has told once is not asked for again. */
  protected override query() {
    return this.list.length ? undefined : Msg.CG_QILING_BOOK();
  }

  GC_QILING_BOOK({ qilings, isFirst }: ReceivedFields['GC_QILING_BOOK']) {
    const added = qilings.map((spirit) => new DataQiling(spirit));
    this.list = [...(isFirst ? [] : this.list), ...added].sort(sortQiling);
    this.answered();
  }

  protected override onFirst() {
    const { btnSubTab, bagPanel } = this.ui;
    this.press(btnSubTab, () => {
      this.subIndex = btnSubTab.selected === this.subIndex ? ALL : btnSubTab.selected;
      this.refresh();
      bagPanel.toTop();
    });
  }

  protected override onLeft() {
    this.subIndex = ALL;
  }

  override onShow() {
    const { btnSubTab, bagPanel, empty } = this.ui;
    const wanted = RARITIES[this.subIndex];
    btnSubTab.selected = this.subIndex;
    const spirits = this.list.filter(({ rare }) => !wanted || Math.min(rare, RARITIES[0]) === wanted);
    empty.visible = !spirits.length;
    bagPanel.show(spirits, ({ cell }, spirit) => {
      cell.setData(spirit);
      cell.setTopText(spirit.lv ? `+${spirit.lv}` : '');
      cell.setClick(() => BagUsePanel.instance.show(spirit));
    });
  }
}
