import { ItemConst } from '../../../data/ItemConst';
import type { Grid } from '../../../gamekit/cells/Grid';
import { playMagicOnce } from '../../../uikit/figures/playMagic';
import { turnForever } from '../../../uikit/motion';
import { BasePanel, ItemInfo, only, set } from '../../../uikit/panel';
import { UnionTaskDoneTipScene } from './UnionTaskDoneTip.scene';

const ARRIVAL = 10210;

/** What an order has brought: money and guild coins, each in one heap. */
export class UnionTaskDoneTip extends BasePanel<typeof UnionTaskDoneTipScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = UnionTaskDoneTipScene;
  private items: readonly ItemInfo[] = [];

  show(items: readonly ItemInfo[]) {
    this.items = items;
    this.present();
  }

  protected override onFirst() {
    this.setDialog(true, 0.9);
    this.closeOnTap();
  }

  override onShow() {
    const { rays, box, grid1, grid2 } = this.ui;
    turnForever(this.shown, rays);
    playMagicOnce(box, 360, 90, ARRIVAL);
    this.fill(grid1, ItemConst.ITEM_GOLD);
    this.fill(grid2, ItemConst.ITEM_UNION_COIN);
  }

  private fill(cell: Grid, id: number) {
    const all = this.items.filter((item) => item.id === id);
    const cnt = all.reduce((sum, item) => sum + item.cnt, 0);
    cell.visible = cnt > 0;
    if (cnt) cell.setItemData(set(new ItemInfo(), { ...all[0], cnt }));
  }
}
