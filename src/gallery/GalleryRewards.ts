import { heroes } from '../../art/people';
import { BasePanel, only } from '../uikit/panel';
import { headPicture } from '../uikit/pictures';
import { byClaim, setDot, showClaim, showPlace, showPrice } from '../uikit/rewards';
import { GalleryRewardsScene } from './GalleryRewards.scene';

const pages = ['冲榜', '七日', '礼包', '特惠', '限时', '返利'];
const tasks = [0, 2, 1, 0, 1].map((state, i) => ({ state, done: state ? 5 : i }));

export class GalleryRewards extends BasePanel<typeof GalleryRewardsScene> {
  static get instance() {
    return only(GalleryRewards);
  }
  readonly scene = GalleryRewardsScene;

  protected override onFirst() {
    const { ui } = this;
    ui.pages.selected = 1;
    ui.days.selected = 2;
    setDot(ui.days.item(3)!, true);
  }

  override onShow() {
    const { ui } = this;
    ui.pages.show(pages, (row, name, i) => {
      row.tab.label = name;
      row.tab.selected = i === ui.pages.selected;
      row.dot.visible = i === 2;
    });
    ui.ranks.show(heroes, (row, hero, i) => this.fill(row, hero, i + 1));
    this.fill(ui.own, heroes[20], 0);
    ui.gifts.show(tasks.toSorted(byClaim(({ state }) => state)), (row, { state, done }) => {
      row.txtTask.text = '强化装备';
      row.bar.value = done / 5;
      showClaim(row.claim, state, done === 3 ? '前往' : '');
    });
    showPrice(ui.buy, 300, 'common/icon_ingot.png');
    showPrice(ui.pay, '￥6');
  }

  private fill(row: typeof this.ui.own, { body, name }: { body: number; name: string }, rank: number) {
    showPlace(row.place, rank, rank < 6 ? rank : rank * 2);
    row.imgHead.skin = headPicture(body);
    row.txtName.text = name;
    row.txtPower.text = Math.round(98_000 / (1 + rank / 8));
  }
}
