import { heroes } from '../../art/people';
import { ItemBag } from '../gamekit/bags/ItemBag';
import { showRanking } from '../gamekit/widgets/showRanking';
import { showRewardRow } from '../gamekit/widgets/showRewardRow';
import { BasePanel, Lang, only, RoleBaseInfo, set } from '../uikit/panel';
import { byClaim, setDot, showPrice } from '../uikit/rewards';
import { GalleryRewardsScene } from './GalleryRewards.scene';

const pages = ['冲榜', '七日', '礼包', '特惠', '限时', '返利'];
const tasks = [0, 2, 1, 0, 1].map((state, i) => ({ state, done: state ? 5 : i }));
const players = () =>
  heroes.slice(0, 20).map(({ body, name }, i) => ({
    rank: i + 1,
    roleBase: set(new RoleBaseInfo(), { head: body, name: Lang.getLang(name), lv: 60 - i }),
    points: Math.round(98_000 / (1 + i / 8)),
  }));

export class GalleryRewards extends BasePanel<typeof GalleryRewardsScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = GalleryRewardsScene;

  protected override onFirst() {
    const { ui } = this;
    ui.pages.selected = 1;
    ui.days[2].selected = true;
    setDot(ui.days[3], true);
  }

  override onShow() {
    const { ui } = this;
    ui.pages.show(pages, (row, name, i) => {
      row.tab.label = name;
      row.tab.selected = i === ui.pages.selected;
      row.dot.visible = i === 2;
    });
    const ranked = players();
    showRanking(ui.ranks, ranked, { ...ranked[0], rank: 0 }, { value: ({ points }) => points, note: () => 'S12' });
    const things = ItemBag.getDatasByBagMainIndex(1);
    ui.gifts.show(tasks.toSorted(byClaim(({ state }) => state)), (row, { state, done }, i) => {
      const rewards = things.slice(i * 3, i * 3 + 2 + i).map(({ source }) => source);
      showRewardRow(row, { task: '强化装备', rewards, state, done, of: 5, way: done === 3 ? '前往' : '' });
    });
    showPrice(ui.buy, 300, 'common/icon_ingot.png');
    showPrice(ui.pay, '￥6');
  }
}
