import { SoundManager } from '../../base/SoundManager';
import { store } from '../../engine/store';

const MUSIC = 1 << 0;
const EFFECT = 1 << 1;
const BAN_WORLD_MSG = 1 << 4;
const BAN_UNION_MSG = 1 << 5;
const BAN_RECRUIT_MSG = 1 << 6;
/** Set as soon as there are settings, so that all switches off is not the same as none stored. */
const STORED = 1 << 16;

/** What the player has switched on and off. The server keeps it, as one set of bits. */
export const SystemSettings = store(
  class {
    Flag = 0;

    // Channels of the chat that the player does not want to hear.
    get isBanWorldMsg() {
      return (this.Flag & BAN_WORLD_MSG) !== 0;
    }
    get isBanUnionMsg() {
      return (this.Flag & BAN_UNION_MSG) !== 0;
    }
    get isBanRecruitMsg() {
      return (this.Flag & BAN_RECRUIT_MSG) !== 0;
    }

    /** 0 or less means that nothing is stored: then everything sounds. */
    OnSettings(flag: number) {
      this.Flag = flag > 0 ? flag : this.Flag | MUSIC | EFFECT | STORED;
      SoundManager.stopMusic(!(this.Flag & MUSIC));
      SoundManager.stopSound(!(this.Flag & EFFECT));
    }
  },
);
