import { PerHero } from '../../../gamekit/bags/PerHero';
import type { Ability } from '../../../gamekit/growth/showSkillCard';
import type { TianfuSubInfo } from '../../../net/records';

/** Whether something waits in the talents of a hero. The server tells of those who have any. */
export const talentNews = new PerHero<{ isRed: boolean }>();

/** How a slot stands. */
export const Slot = { TOO_FEW_STARS: 0, UNLOCKED: 1, READY: 2 } as const;

export const abilityOf = ({ icon, name, desc, lv }: TianfuSubInfo): Ability => ({
  skin: `res/image/com/ui/talent/${icon}.png`,
  name,
  desc,
  lv,
});
