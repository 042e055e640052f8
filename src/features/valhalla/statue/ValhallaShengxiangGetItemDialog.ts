import { BasePanel, only, type ReceivedFields } from '../../../uikit/panel';
import { itemPicture } from '../../../uikit/pictures';
import { ValhallaShengxiangGetItemDialogScene } from './ValhallaShengxiangGetItemDialog.scene';

/** What heroes have left for the statue when they gained a star. */
export class ValhallaShengxiangGetItemDialog extends BasePanel<typeof ValhallaShengxiangGetItemDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ValhallaShengxiangGetItemDialogScene;
  private left!: ReceivedFields['GC_VALHALLA_SHENGXIANG_ITEM_GET'];

  show(left: ReceivedFields['GC_VALHALLA_SHENGXIANG_ITEM_GET']) {
    this.left = left;
    this.present();
  }

  protected override onFirst() {
    this.press('btnYes', () => this.close());
  }

  override onShow() {
    const { ui } = this;
    const { heros, counts, item } = this.left;
    const skin = itemPicture(item.icon);
    ui.list.show(
      heros,
      (row, hero, i) => {
        row.hero.setItemData(hero);
        row.icon.skin = skin;
        row.count.rawText = counts[i] ?? 0;
      },
      'top',
    );
    ui.iconTotal.skin = skin;
    ui.total.rawText = item.cnt;
  }
}
