/*
 * Shows what a chest holds as soon as the server's reply arrives. The items are stored first,
 * since onShow fills the list from them.
 */
import type { Grid } from '../../../gamekit/cells/Grid';
import { BasePanel, type CaveBoxItemInfo, only, type ReceivedFields } from '../../../uikit/panel';
import { CavePanel } from '../scene/CavePanel';
import { CaveDoorDetailDialog } from './CaveDoorDetailDialog';
import { CaveRewardReviewDialogScene } from './CaveRewardReviewDialog.scene';

/** What a chest of a campaign holds, and what of it the player has had. */
export class CaveRewardReviewDialog extends BasePanel<typeof CaveRewardReviewDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = CaveRewardReviewDialogScene;
  private items: readonly CaveBoxItemInfo[] = [];

  GC_CAVE_COPY_BOX_SHOW({ items }: ReceivedFields['GC_CAVE_COPY_BOX_SHOW']) {
    this.items = items;
    // Either the cave itself or the campaign's dialog must be on stage. Anywhere else the items
    // are kept, but nothing pops up over the other screen.
    if (CavePanel.instance.inStage() || CaveDoorDetailDialog.instance.inStage()) this.present();
  }

  override onShow() {
    const fill = ({ grid }: { grid: Grid }, { item, isGet }: CaveBoxItemInfo) => {
      grid.setItemData(item);
      // Set to true or false for each item, so a grid that is filled again does not keep an old
      // mark.
      grid.setChoose(isGet === 1);
    };
    this.ui.list.show(this.items, fill);
  }
}
