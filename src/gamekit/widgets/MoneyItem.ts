import { EventBus } from '../../data/EventBus';
import type { Node } from '../../engine/Node';
import { end } from '../../engine/owner';
import { tween } from '../../engine/tweens';
import { numberFix } from '../../uikit/numbers';
import { itemPicture } from '../../uikit/pictures';
import { heldCounts } from '../cells/heldCounts';
import { Gains } from '../dialogs/Gains';
import { canPay, MoneyView } from './MoneyView';
import { itemOf, Money, moneySources } from './moneySources';
import { knownOf } from './secretMoney';

/** There is more of these for whoever can't pay, too. */
const earned: readonly number[] = [Money.JINBI, Money.ZILUOLAN, Money.SHENJIANGLING, Money.TICKETS];

const RINGS = 120;

/** What the player has of one kind of money, kept current by itself. A tap leads to more of it, where there is more. */
export class MoneyItem extends MoneyView {
  private type = 0;
  /** What it has told last. */
  private told = Number.POSITIVE_INFINITY;
  /** The player has it already, but it is still on its way here. */
  private readonly way = { coming: 0 };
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
    this.told = Number.POSITIVE_INFINITY;
    this.setIcon(itemPicture(itemOf(type)));
    this.hideAdd(type in moneySources && (earned.includes(type) || canPay()));
    this.update();
  }
  getType() {
    return this.type;
  }

  update() {
    if (!this.type) return;
    const known = Math.max(0, knownOf(itemOf(this.type)) - Math.round(this.way.coming));
    this.told = Gains.isAsked ? Math.min(known, this.told) : known;
    this.ui.txtMoney.rawText = numberFix(this.told);
  }

  /** Money flies here: the number rises while it arrives, from `delay` on and for so many milliseconds. */
  take(count: number, delay: number, ms: number) {
    const { way } = this;
    way.coming += count;
    this.update();
    tween(way, way, { coming: 0 }, ms, { delay, step: () => this.update() });
  }
  /** Where it flies to. */
  get mouth() {
    const { icon } = this.ui;
    return icon.toStage(icon.width / 2, icon.height / 2);
  }
  /** A coin has fallen in. */
  ring() {
    const { icon } = this.ui;
    icon.swell = 1.25;
    tween(this, icon, { swell: 1 }, RINGS);
  }
  get isSeen() {
    for (let node: Node | null = this; node; node = node.parent) if (!node.visible) return false;
    return this.live;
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
    end(this.way);
    this.way.coming = 0;
    heldCounts.delete(this);
    this.told = Number.POSITIVE_INFINITY;
  }

  private readonly onClick = () => {
    if (this.ui.btnAdd.visible) moneySources[this.type]?.();
    else this.bgClkFn?.();
  };
}
