import { BasePanel, Lang, only, PanelManager, type ResourcePathInfo, Toast } from '../../../uikit/panel';
import { QuickPathPanelScene } from './QuickPathPanel.scene';

/** Where a resource comes from, and the ways there. */
export class QuickPathPanel extends BasePanel<typeof QuickPathPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = QuickPathPanelScene;
  private resource?: ResourcePathInfo;

  showRes(resource: ResourcePathInfo) {
    this.resource = resource;
    this.present();
  }

  override onShow() {
    const { lisBtns, icon } = this.ui;
    const { funlist, icon: name } = this.resource!;
    icon.skin = Lang.getPath(`roleInfo/resicon/${name}.png`);
    lisBtns.show(funlist, (row, way) => {
      row.btn.label = way.name;
      this.press(row.btn, () => {
        if (PanelManager.open(way.id)) Toast.show(Lang.getLangArg('打开面板{1} id:{2}', [way.name, way.id]));
      });
    });
  }
}
