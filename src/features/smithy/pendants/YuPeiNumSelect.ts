import type { DataYuPei } from '../../../gamekit/cells/GridData';
import { BasePanel, only } from '../../../uikit/panel';
import { YuPeiNumSelectScene } from './YuPeiNumSelect.scene';

/** How many of the same pendants shall be melted. */
export class YuPeiNumSelect extends BasePanel<typeof YuPeiNumSelectScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = YuPeiNumSelectScene;
  private data!: DataYuPei;
  private limitCnt = 0;
  private callBack: (count: number) => void = () => {};

  show(pendant: DataYuPei, limit: number, done: (count: number) => void) {
    this.data = pendant;
    this.limitCnt = limit;
    this.callBack = done;
    this.present();
  }

  protected override onFirst() {
    this.press('btnSure', () => {
      const count = this.ui.numberStep1.getCount();
      this.close();
      if (count) this.callBack(count);
    });
  }

  override onShow() {
    const { grid, numberStep1 } = this.ui;
    const most = Math.min(this.data.cnt, this.limitCnt);
    grid.setData(this.data);
    numberStep1.setMaxCount(most);
    numberStep1.setCount(most);
  }
}
