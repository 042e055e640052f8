import { SoundManager } from '../../base/SoundManager';
import { ItemConst } from '../../data/ItemConst';
import { numberFix } from '../../uikit/numbers';
import { itemPicture } from '../../uikit/pictures';
import { canPay, MoneyView } from './MoneyView';
import { knownOf } from './secretMoney';

const DIAMONDS = itemPicture(ItemConst.ITEM_ZUANSHI);

/**
 * An amount that its panel tells of: `ui.tokens.init(undefined, () => buyTokens(), path)`, `ui.tokens.updateMoney(12)`, or
 * `ui.tokens.showHeld(TOKEN)`.
 */
export class MoneyItem2 extends MoneyView {
  /** What a tap does, and one on the plus, which is there only for that. */
  init(onTap?: () => void, onPlus?: () => void, skin = DIAMONDS, color?: string) {
    const { btnAdd, txtMoney } = this.ui;
    this.hideAdd(!!onPlus);
    if (color) txtMoney.color = color;
    this.on('tap', this, () => {
      if (!onTap) return;
      onTap();
      SoundManager.playUISound('click');
    });
    btnAdd.on('tap', this, (touch) => {
      touch.stop();
      onPlus?.();
    });
    this.setIcon(skin);
  }

  /** Where nobody can pay, nothing leads to diamonds. */
  override setIcon(skin: string) {
    super.setIcon(skin);
    const isClosed = skin === DIAMONDS && !canPay();
    if (isClosed) this.hideAdd(false);
    this.locked = isClosed;
  }

  /** How many of an item the player has; a panel that shows it `followBag`s. */
  showHeld(item: number) {
    this.updateMoney(knownOf(item));
  }

  /** `raw` shows large amounts in full. */
  updateMoney(value: number, color = '', raw = false) {
    const { txtMoney } = this.ui;
    txtMoney.rawText = raw ? value : numberFix(value);
    if (color) txtMoney.color = color;
  }

  hideBg() {
    this.ui.bg.visible = false;
  }
}
