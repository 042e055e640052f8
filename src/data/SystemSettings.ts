import { SoundManager } from '../base/SoundManager';
import { store } from '../engine/store';
import type { ReceivedFields } from '../net/generated/received';
import { Msg } from '../net/Msg';
import { receive } from '../net/receive';

/** What can be switched, by its bit. */
export const Setting = {
  MUSIC: 1 << 0,
  EFFECT: 1 << 1,
  HIDE_VIP: 1 << 3,
  // Channels of the chat that the player does not want to hear.
  BAN_WORLD_MSG: 1 << 4,
  BAN_UNION_MSG: 1 << 5,
  BAN_RECRUIT_MSG: 1 << 6,
} as const;
type Setting = (typeof Setting)[keyof typeof Setting];

/** Set as soon as there are settings, so that all switches off is not the same as none stored. */
const STORED = 1 << 16;
const AT_FIRST = Setting.MUSIC | Setting.EFFECT | STORED;

/** What the player has switched on and off. The server keeps it, as one set of bits. */
export const SystemSettings = store(
  class SystemSettings {
    /** Also before the server has told it, so that a switch changes nothing else. */
    Flag: number = AT_FIRST;

    get isBanWorldMsg() {
      return this.isOn(Setting.BAN_WORLD_MSG);
    }
    get isBanUnionMsg() {
      return this.isOn(Setting.BAN_UNION_MSG);
    }
    get isBanRecruitMsg() {
      return this.isOn(Setting.BAN_RECRUIT_MSG);
    }

    isOn(setting: Setting) {
      return (this.Flag & setting) !== 0;
    }

    /** It holds at once, and the server keeps it. */
    flip(setting: Setting) {
      this.Flag ^= setting;
      this.applySounds();
      Msg.CG_SETTING_SYSTEM(this.Flag);
    }

    /** 0 or less means that nothing is stored: then everything sounds. */
    GC_SETTING_SYSTEM({ flags }: ReceivedFields['GC_SETTING_SYSTEM']) {
      this.Flag = flags > 0 ? flags : this.Flag | AT_FIRST;
      this.applySounds();
    }

    private applySounds() {
      SoundManager.stopMusic(!this.isOn(Setting.MUSIC));
      SoundManager.stopSound(!this.isOn(Setting.EFFECT));
    }
  },
);

receive(SystemSettings);
