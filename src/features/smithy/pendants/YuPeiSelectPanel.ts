import type { DataYuPei } from '../../../gamekit/cells/GridData';
import { ifSure } from '../../../uikit/ifSure';
import { font } from '../../../uikit/markup';
import { BasePanel, Lang, only } from '../../../uikit/panel';
import { PendantBag } from './PendantBag';
import { YuPeiSelectPanelScene } from './YuPeiSelectPanel.scene';

const RED = 6;

/** Which of the strengthened pendants shall begin anew. */
export class YuPeiSelectPanel extends BasePanel<typeof YuPeiSelectPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = YuPeiSelectPanelScene;
  private selectGrid?: DataYuPei;
  private callback: (pendant: DataYuPei) => void = () => {};

  show(done: (pendant: DataYuPei) => void) {
    this.callback = done;
    this.selectGrid = undefined;
    this.present();
  }

  protected override onFirst() {
    this.press('btnSure', () => {
      const { selectGrid } = this;
      this.close();
      if (selectGrid) this.callback(selectGrid);
    });
  }

  override onShow() {
    const { ui, selectGrid } = this;
    const pendants = PendantBag.getDatas().filter(({ lv }) => lv > 0);
    ui.btnSure.disabled = !selectGrid;
    ui.empty.visible = !pendants.length;
    ui.list.show(pendants, ({ pendant: cell }, pendant) => {
      cell.setData(pendant);
      cell.setChoose(pendant === selectGrid);
      cell.setClick(() => this.touch(pendant));
    });
  }

  private touch(pendant: DataYuPei) {
    const choose = (one?: DataYuPei) => {
      this.selectGrid = one;
      this.refresh();
    };
    if (pendant === this.selectGrid) {
      choose();
      return;
    }
    const question = Lang.getLangArg('当前选中的是{1}佩玉，确定选中？', [
      font(Lang.getLang('红色品质'), '#ed1414', 22),
    ]);
    ifSure(pendant.rare >= RED ? [question] : [], () => choose(pendant));
  }
}
