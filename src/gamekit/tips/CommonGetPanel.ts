/*
 * Shows an item with the ways to get it, each with a button that leads there. `show` keeps the
 * item's data and presents the panel; `onShow` then fills the card and the list from it.
 */
import { BasePanel, type ItemInfo, only } from '../../uikit/panel';
import { GridDataFactory, type ItemData } from '../cells/GridDataFactory';
import { showOnCard } from '../cells/showOnCard';
import { CommonGetPanelScene } from './CommonGetPanel.scene';
import { followWays, leadsTo, wayName } from './getWays';

/** Where an item comes from, and the way there. */
export class CommonGetPanel extends BasePanel<typeof CommonGetPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = CommonGetPanelScene;
  private _data?: ItemData;

  show(item: ItemInfo) {
    // Must be set before the panel is presented, as `onShow` reads it and leaves everything
    // unfilled without it.
    this._data = GridDataFactory.getGridData(item);
    this.present();
  }

  override onShow() {
    const { _data: data, ui } = this;
    if (!data) return;
    showOnCard(ui, data, data.cnt);
    ui.list.show(
      data.getway,
      (row, way) => {
        row.txtDesc.text = wayName(way);
        leadsTo(row.btnGoto, way);
      },
      'top',
    );
    followWays(this.shown, () => this.close());
  }
}
