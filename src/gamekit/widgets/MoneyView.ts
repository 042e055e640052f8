import { Global } from '../../base/Global';
import { PlatformManager } from '../../boot/PlatformManager';
import { set } from '../../engine/set';
import { SceneWidget } from '../../uikit/SceneWidget';
import { MoneyItemScene } from './MoneyItem.scene';

/** Whether the player can pay here. */
export const canPay = () => !Global.noCharge || PlatformManager.isIOS();

const ROOM = { withPlus: 42, alone: 18 };

/** An amount with its picture, and a plus that leads to more of it. Set its `width` where there is less room or more. */
export abstract class MoneyView extends SceneWidget<typeof MoneyItemScene> {
  constructor() {
    super(MoneyItemScene);
    this.width = 170;
    this.height = 60;
    set(this.ui, { left: 0, right: 0, top: 0, bottom: 0 });
    // Fingers are larger than its parts.
    this.solid = true;
    this.ui.btnAdd.hitArea = { x: -14, y: -10, width: 60, height: 60 };
  }

  /** Shows the plus, or takes it away. */
  hideAdd(isShown: boolean) {
    this.ui.btnAdd.visible = isShown;
    this.ui.txtMoney.right = isShown ? ROOM.withPlus : ROOM.alone;
  }

  setIcon(skin: string) {
    this.ui.icon.skin = skin;
  }
}
