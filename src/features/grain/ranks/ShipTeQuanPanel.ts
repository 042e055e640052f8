/*
 * Shows what the privileges of the transport do and leads to where they are bought. Names, texts
 * and status all come from the server's answer.
 */
import { BasePanel, Msg, only, Panel, PanelManager, type ReceivedFields } from '../../../uikit/panel';
import { ShipTeQuanPanelScene } from './ShipTeQuanPanel.scene';

const ACTIVE = 1;

/** What can be bought for good to bring home more grain. */
export class ShipTeQuanPanel extends BasePanel<typeof ShipTeQuanPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ShipTeQuanPanelScene;
  private all: ReceivedFields['GC_CAOYUN_TEQUAN']['privileges'] = [];

  protected override query() {
    return Msg.CG_CAOYUN_TEQUAN();
  }
  GC_CAOYUN_TEQUAN({ privileges }: ReceivedFields['GC_CAOYUN_TEQUAN']) {
    this.all = privileges;
    this.answered();
  }

  protected override onFirst() {
    this.press('btnActive', () => PanelManager.open(Panel.GRAIN_PRIVILEGE));
  }

  override onShow() {
    const { privileges, btnActive } = this.ui;
    privileges.forEach((row, i) => {
      const privilege = this.all[i];
      // Rows without a privilege are hidden and emptied, should fewer than two come.
      row.visible = !!privilege;
      row.txtName.text = privilege?.name ?? '';
      row.txtDesc.text = privilege?.desc ?? '';
    });
    // The status of the first privilege speaks for all of them; without any, the label invites to
    // activate.
    btnActive.label = this.all[0]?.status === ACTIVE ? '已激活' : '去激活';
  }
}
