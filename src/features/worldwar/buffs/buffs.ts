import type { WorldWarBuffInfo } from '../../../net/records';
import { momentIn } from '../../../uikit/countdown';

const ATTACK = 1;

/** Something that makes the player's heroes stronger for some time. */
export interface Buff {
  isAttack: boolean;
  /** In percent. */
  value: number;
  endsAt: number;
}

/** As it has just been told. */
export const buffOf = ({ icon, value, leftTime }: WorldWarBuffInfo): Buff => ({
  isAttack: icon === ATTACK,
  value: value / 100,
  endsAt: momentIn(leftTime),
});
