import { EventBus } from '../../data/EventBus';
import { numberFix } from '../../uikit/numbers';
import { itemPicture } from '../../uikit/pictures';
import { heldCounts } from '../cells/heldCounts';
import { canPay, MoneyView } from './MoneyView';
import { amountOf, itemOf, Money, moneySources } from './moneySources';

/** There is more of these for whoever can't pay, too. */
const earned: readonly number[] = [Money.JINBI, Money.ZILUOLAN, Money.SHENJIANGLING, Money.TICKETS];

/** What the player has of one kind of money, kept current by itself. A tap leads to more of it, where there is more. */
export class MoneyItem extends MoneyView {
  private type = 0;
  /** Runs on a tap beside the plus, and anywhere if there is none. */
  bgClkFn?: () => void;

  constructor() {
    super();
    this.ui.bg.on('tap', this, () => (this.bgClkFn ?? this.onClick)());
    for (const control of [this.ui.icon, this.ui.btnAdd]) control.on('tap', this, () => this.onClick());
  }

  /** `Money.JINBI`, or the id of an item. */
  setType(type: number) {
    this.type = type;
    this.setIcon(itemPicture(itemOf(type)));
    this.hideAdd(type in moneySources && (earned.includes(type) || canPay()));
    this.update();
  }
  getType() {
    return this.type;
  }

  update() {
    if (this.type) this.ui.txtMoney.rawText = numberFix(amountOf(this.type));
  }

  /** Of items there is more or less whenever the bag changes. */
  updateNeedNum() {
    this.update();
  }

  protected override onEnable() {
    EventBus.on('role_change', this, () => this.update());
    heldCounts.add(this);
    this.update();
  }
  protected override onDisable() {
    EventBus.off('role_change', this);
    heldCounts.delete(this);
  }

  private readonly onClick = () => {
    if (this.ui.btnAdd.visible) moneySources[this.type]?.();
    else this.bgClkFn?.();
  };
}
