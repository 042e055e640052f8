import { ItemConst } from '../../../data/ItemConst';
import { owns } from '../../../gamekit/bags/owns';
import { RewardCommonPanel } from '../../../gamekit/dialogs/RewardCommonPanel';
import { ink, lack } from '../../../uikit/kit/colours';
import { numberFix } from '../../../uikit/numbers';
import { BasePanel, Global, Lang, Msg, only, type ReceivedFields, Toast } from '../../../uikit/panel';
import { EquipHechengDialogScene } from './EquipHechengDialog.scene';
import { SEquipPanel } from './SEquipPanel';

/** Shows what one key would make of all that the player has, before it is done. */
export class EquipHechengDialog extends BasePanel<typeof EquipHechengDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = EquipHechengDialogScene;
  private type = 0;
  private offer!: ReceivedFields['GC_EQUIP_HECHENG_QUICK_QUERY'];

  show(type: number) {
    this.type = type;
    this.present();
  }

  protected override query() {
    return Msg.CG_EQUIP_HECHENG_QUICK_QUERY(this.type);
  }

  GC_EQUIP_HECHENG_QUICK_QUERY(offer: ReceivedFields['GC_EQUIP_HECHENG_QUICK_QUERY']) {
    if (offer.type !== this.type) return;
    this.offer = offer;
    if (offer.items.length) this.answered();
    else {
      this.close();
      Toast.show('没有可合成的装备');
    }
  }

  protected override onFirst() {
    this.press('btnCancel', () => this.close());
    this.ask('btnComfirm', () => this.make());
  }

  private get currency() {
    return Lang.getLang(Global.isFlindor() ? '金币' : '银两');
  }
  private get isShort() {
    return !owns(ItemConst.ITEM_GOLD, this.offer.needJinbi);
  }

  override onShow() {
    const { list, txtTip } = this.ui;
    const { items, needJinbi } = this.offer;
    list.show(items);
    const price = [numberFix(needJinbi), this.currency];
    txtTip.text = Lang.getLangArg('是否消耗{1}{2}以及材料合成以上装备？', price);
    txtTip.color = this.isShort ? lack : ink;
  }

  private make() {
    if (this.isShort) Toast.show(Lang.getLangArg('{1}不足', [this.currency]));
    else {
      Msg.CG_EQUIP_HECHENG_QUICK_DO(this.type);
      this.close();
    }
  }

  GC_EQUIP_HECHENG_QUICK_DO({ items }: ReceivedFields['GC_EQUIP_HECHENG_QUICK_DO']) {
    RewardCommonPanel.instance.show(items);
    SEquipPanel.instance.renewRecipes();
  }
}
