import { ItemConst } from '../../../data/ItemConst';
import { ItemBag } from '../../../gamekit/bags/ItemBag';
import { followBag } from '../../../gamekit/cells/heldCounts';
import { numberFix } from '../../../uikit/numbers';
import { BasePanel, Global, type ItemInfo, Lang, Msg, only } from '../../../uikit/panel';
import { itemPicture } from '../../../uikit/pictures';
import { ValhallaOpenGridScene } from './ValhallaOpenGrid.scene';

const { ITEM_ZUANSHI } = ItemConst;

/** What another slot costs: stones or, when there are too few, ingots. */
export class ValhallaOpenGrid extends BasePanel<typeof ValhallaOpenGridScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ValhallaOpenGridScene;
  private cost!: ItemInfo;
  private price = 0;

  show(cost: ItemInfo, price: number) {
    this.cost = cost;
    this.price = price;
    this.present();
  }

  protected override onFirst() {
    followBag(this);
    this.press('icon', () => Msg.CG_ITEM_COMMON_BUY_QUERY(this.cost.id));
    this.ask('btnYes', () => {
      Msg.CG_VALHALLA_GONGMING_UNLOCK_DO();
      this.close();
    });
  }
  updateNeedNum() {
    this.refresh();
  }

  override onShow() {
    const { icon, stones, ingots, txtContent } = this.ui;
    const { id, icon: picture, name, cnt } = this.cost;
    const held = ItemBag.getCountByID(id);
    icon.skin = itemPicture(picture);
    stones.icon.skin = itemPicture(picture);
    stones.count.rawText = numberFix(held);
    ingots.visible = held < cnt;
    ingots.icon.skin = itemPicture(ITEM_ZUANSHI);
    ingots.count.rawText = numberFix(ItemBag.getCountByID(ITEM_ZUANSHI));
    txtContent.text =
      held < cnt
        ? Lang.getLangArg(forIngots(), [name, cnt, this.price])
        : Lang.getLangArg("是否花费<span color='#42b272'>{1}</span>{2}解锁1个槽位？", [cnt, name]);
  }
}

const forIngots = () =>
  Global.isFlindor()
    ? "当前{1}不足<span color='#eb6453'>{2}</span>,是否花费<br/><span color='#42b272'>{3}</span>钻石解锁一个槽位？"
    : "当前{1}不足<span color='#eb6453'>{2}</span>,是否花费<br/><span color='#42b272'>{3}</span>元宝解锁一个槽位？";
