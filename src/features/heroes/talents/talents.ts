import { store } from '../../../engine/store';
import { PerHero } from '../../../gamekit/bags/PerHero';
import type { Ability } from '../../../gamekit/growth/showSkillCard';
import type { ReceivedFields, TianfuSubInfo } from '../../../uikit/panel';

/** Whether something waits in the talents of a hero. The server tells of those who have any. */
export const TalentNews = store(
  class {
    private readonly told = new PerHero<{ isRed: boolean }>();
    of = this.told.of.bind(this.told);
    private lastHero = -1;

    GC_HERO_BAG_DYNAMIC({ heroIndex }: ReceivedFields['GC_HERO_BAG_DYNAMIC']) {
      this.lastHero = heroIndex;
    }
    /** It does not say whose they are: it follows what the server tells of a hero. */
    GC_TIANFU_BTN({ isRed }: ReceivedFields['GC_TIANFU_BTN']) {
      this.told.tell(this.lastHero, { isRed: isRed === 1 });
    }
  },
);

/** How a slot stands. */
export const Slot = { TOO_FEW_STARS: 0, UNLOCKED: 1, READY: 2 } as const;

export const abilityOf = ({ icon, name, desc, lv }: TianfuSubInfo): Ability => ({
  skin: `ui/talent/${icon}.png`,
  name,
  desc,
  lv,
});
