import { heroes } from '../../art/people';
import { BasePanel, only, Toast } from '../uikit/panel';
import { itemPicture } from '../uikit/pictures';
import { GalleryListsScene } from './GalleryLists.scene';

const goods = Array.from({ length: 1000 }, (_, i) => ({
  icon: 101 + (i % 90),
  rare: (i * 5) % 7,
  count: (i * 37) % 120,
}));

export class GalleryLists extends BasePanel<typeof GalleryListsScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = GalleryListsScene;

  protected override onFirst() {
    this.ui.bag.selected = 7;
  }

  override onShow() {
    const { heads, bag, ranks } = this.ui;
    heads.show(heroes, ({ head }, { body }, i) => {
      head.setHead(body);
      head.setHeadBg(-1);
      head.setLv(-1);
      head.select = i === 2;
    });
    bag.show(goods, (cell, { icon, rare, count }, i) => {
      cell.imgFrame.skin = `common/cell_${rare}.png`;
      cell.imgIcon.skin = itemPicture(icon);
      cell.imgChosen.visible = i === bag.selected;
      cell.txtCount.text = count > 1 ? count : '';
      cell.dot.visible = i % 11 === 3;
    });
    ranks.show(heroes, (row, { body, name }, i) => {
      row.txtPlace.text = i + 1;
      row.head.setHead(body);
      row.head.setHeadBg(i % 8);
      row.head.setLv(-1);
      row.txtName.text = name;
      row.bar.value = 1 / (1 + i / 8);
      row.txtPower.text = Math.round(98_000 / (1 + i / 8));
      this.press(row.btnFight, () => Toast.show(name));
    });
  }
}
