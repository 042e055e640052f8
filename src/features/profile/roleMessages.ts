import { PlatformManager } from '../../boot/PlatformManager';
import { AttrId } from '../../data/attributes';
import { store } from '../../engine/store';
import { isLed } from '../../uikit/guided';
import { Alert, EventBus, Msg, RoleData, receive, Toast, type Written } from '../../uikit/panel';
import { HeroHeadPanel } from './HeroHeadPanel';

declare module '../../data/EventBus' {
  interface GameEvents {
    /** The player's level, power, money or things have changed. */
    role_change: [];
  }
}

/** What the player's messages are compared with. */
const Last = store(
  class {
    power = 0;
    /** The name that the player has asked for. */
    wantedName: Written = '';
  },
);

/** Asks for another name. The player has it when the server agrees. */
export function changeName(name: Written) {
  Last.wantedName = name;
  return Msg.CG_ROLE_CHANGE_NAME(name);
}

const changed = () => EventBus.event('role_change');

receive({
  GC_ROLE_ATTR() {
    changed();
    const power = RoleData.getAttr(AttrId.ZHANDOULI);
    if (power === Last.power) return;
    Last.power = power;
    PlatformManager.reportPowerChange();
  },
  GC_BAG_LIST: changed,
  GC_ITEM_BAG_CHANGE: changed,
  GC_VIP_INFO: () => HeroHeadPanel.instance.refresh(),

  GC_ROLE_HEAD_SET: () => EventBus.event('refresh_head'),
  GC_ROLE_FRAME_SET: () => EventBus.event('refresh_head'),
  GC_ROLE_CHANGE_NAME({ result, message }) {
    if (!result) {
      Toast.show(message);
      return;
    }
    RoleData.roleBase.name = Last.wantedName;
    EventBus.event('refresh_name');
    Toast.show('修改成功！');
    PlatformManager.reportChangeName();
  },
  GC_ROLE_SECOND_QUERY({ question }) {
    // The guide has led the player to it, and nothing else can be pressed.
    if (isLed()) {
      Msg.CG_ROLE_SECOND_SURE();
      return;
    }
    Alert.show(question, (answer) => {
      if (answer === Alert.CONFIRM) Msg.CG_ROLE_SECOND_SURE();
    });
  },
});
