import { Panel } from '../../data/Panel';
import { System } from '../../data/System';

/** Legal, but nothing opens: their panels are only ever pages of others. */
export const silentIds: readonly number[] = [101, 104, 106, 163, 194, 235, 238, 243, 244, 245, 1001];

/** The system that has to be open before the player comes to a panel. */
export const gates: Readonly<Record<number, number>> = {
  [Panel.RECRUITING]: System.RECRUITING,
  [Panel.SHOP]: System.SHOP,
  [Panel.BOUNTIES]: System.BOUNTIES,
  [Panel.SMITHY]: System.SMITHY,
  [Panel.WISHING_POOL]: System.WISHING_POOL,
  [Panel.ADVANCED_WISHING]: System.ADVANCED_WISHING,
  [Panel.FIEF]: System.FIEF,
  [Panel.ARENA]: System.ARENA,
  [Panel.ILLUSION_TOWER]: System.TOWERS,
  [Panel.GUILD]: System.GUILD,
  [Panel.HERO_PROMOTION]: System.HERO_PROMOTION,
  [Panel.THRONES]: System.THRONES,
  [Panel.LEAGUE]: System.ARENA,
  [Panel.ORIGIN_SUMMONS]: System.ORIGIN_SUMMONS,
  [Panel.TOWERS]: System.TOWERS,
  [Panel.HALL_OF_HEROES]: System.HALL_OF_HEROES,
  [Panel.DIVINE_WEAPONS]: System.DIVINE_WEAPONS,
  [Panel.TRIAL_TOWER]: System.TRIAL_TOWER,
  [Panel.TACTICS_SHOP]: System.TACTICS,
};
