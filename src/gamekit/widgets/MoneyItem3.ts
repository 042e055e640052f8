import { ink, lack } from '../../uikit/kit/colours';
import { numberFix } from '../../uikit/numbers';
import { itemPicture } from '../../uikit/pictures';
import { SceneWidget } from '../../uikit/SceneWidget';
import { heldCounts } from '../cells/heldCounts';
import { MoneyItem3Scene } from './MoneyItem3.scene';
import { knownOf } from './secretMoney';

/** What something costs of one item or of money, red for as long as the player has less. */
export class MoneyItem3 extends SceneWidget<typeof MoneyItem3Scene> {
  /** Says before the price how many the player has. */
  showsHeld = false;
  private item = 0;
  private needed = 0;

  constructor() {
    super(MoneyItem3Scene);
    this.height = 40;
  }

  /** `ui.gold.setCost(ItemConst.ITEM_GOLD, 300)` */
  setCost(item: number, needed: number) {
    this.setIcon(item);
    this.setCount(item, needed);
  }
  setIcon(icon: number) {
    this.ui.iconItem.skin = itemPicture(icon);
  }
  setCount(item: number, needed: number) {
    this.item = item;
    this.needed = needed;
    this.updateNeedNum();
  }

  updateNeedNum() {
    const { txtNeedItemCnt } = this.ui;
    const held = knownOf(this.item);
    txtNeedItemCnt.rawText = (this.showsHeld ? `${numberFix(held)}/` : '') + numberFix(this.needed);
    txtNeedItemCnt.color = held < this.needed ? lack : ink;
    this.width = txtNeedItemCnt.x + txtNeedItemCnt.textWidth;
  }

  protected override onEnable() {
    heldCounts.add(this);
    this.updateNeedNum();
  }
  protected override onDisable() {
    heldCounts.delete(this);
  }
}
