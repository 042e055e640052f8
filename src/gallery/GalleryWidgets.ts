import { heroes } from '../../art/people';
import { Attr } from '../data/Attr';
import { controlOf } from '../engine/view';
import { ItemBag } from '../gamekit/bags/ItemBag';
import type { AttrItem } from '../gamekit/widgets/AttrItem';
import type { Chenghao } from '../gamekit/widgets/Chenghao';
import type { ExchangeShopItem } from '../gamekit/widgets/ExchangeShopItem';
import { BasePanel, HeroBriefInfo, Lang, only } from '../uikit/panel';
import { GalleryWidgetsScene } from './GalleryWidgets.scene';

const heroAt = (n: number) => {
  const { body, name, camp, job } = heroes[n];
  const own = { rank: n, star: 3 + (n >> 2), lv: 20 + n, isget: n % 3, hp: 100 - n * 2, hpMax: 100 };
  return Object.assign(new HeroBriefInfo(), { id: body, icon: body, name: Lang.getLang(name), camp, job, cnt: n }, own);
};

export class GalleryWidgets extends BasePanel<typeof GalleryWidgetsScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = GalleryWidgetsScene;

  override onShow() {
    const { rewards, heroes: line, count, countFull, slide, drag, ranked, ranked2 } = this.ui;
    rewards.setSpaceX(-4);
    rewards.setDatas(ItemBag.getDatasByBagMainIndex(1).slice(3, 8));
    line.setCenterX(360);
    line.setBottomName(true);
    line.setSingleGray(true);
    line.setDatas([4, 8, 12, 16].map(heroAt));
    for (const stepper of [count, countFull, slide, drag]) stepper.setMaxCount(120);
    count.setCount(40);
    slide.setCount(1);
    drag.setCount(70);
    for (const i of [0, 1, 2]) {
      const attribute = { key: [Attr.ATK, Attr.BAOJI, Attr.HP][i], value: 1500 * (i + 1) };
      (controlOf(this.ui, `attr${i}`) as AttrItem).setData(attribute);
      (controlOf(this.ui, `title${i}`) as Chenghao).setData([91001, 7000030, 8103][i], i < 2 ? 1 : 0);
      (controlOf(this.ui, `tab${i}`) as ExchangeShopItem).setData([14, 2, 20][i], i === 1, i < 2);
    }
    for (const [i, one] of [ranked, ranked2].entries()) {
      one.ui.grid.setItemData(heroAt(3 + i));
      one.setTxtData(heroAt(3 + i), i ? 2 : 1);
    }
  }
}
