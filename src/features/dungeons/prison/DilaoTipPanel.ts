import { rarityInk } from '../../../uikit/kit/colours';
import { BasePanel, ItemInfo, Lang, Msg, only } from '../../../uikit/panel';
import { DilaoTipPanelScene } from './DilaoTipPanel.scene';

/** What was found in the prison: a potion for the hero on the field, or what makes all of them stronger up to a maximum. */
export class DilaoTipPanel extends BasePanel<typeof DilaoTipPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = DilaoTipPanelScene;
  private item = new ItemInfo();
  private most = 0;

  show(item: ItemInfo, most = 0) {
    this.item = item;
    this.most = most;
    this.present();
  }

  protected override onFirst() {
    this.setDialog(true, 0);
    this.ask('btnUse', () => {
      Msg.CG_ITEM_USE(this.item.id, 1);
      this.close();
    });
  }

  override onShow() {
    const { ui, item, most } = this;
    ui.grid.setItemData(item);
    ui.txtName.text = item.name;
    ui.txtName.color = rarityInk[item.rare] ?? rarityInk[0];
    ui.txtCount.rawText = most ? `${item.cnt}/${most}` : Lang.getLangArg('拥有：{1}', [item.cnt]);
    ui.txtDesc.text = item.desc2;
    ui.btnUse.visible = !most && item.cnt > 0;
    ui.txtNone.visible = !most && !item.cnt;
    ui.box.height = most ? 300 : 350;
  }
}
