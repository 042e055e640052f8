import { store } from '../../engine/store';
import { ReceiveOrder } from '../../net/receive';
import type { CampAttrInfo, CampCountBonusInfo, CombatPosDefendInfo } from '../../net/records';
import { type ReceivedFields, receive } from '../../uikit/panel';
import type { Camps } from './campBonus';

/** Whose formation: the player's, the opponent's. */
export type Side = 0 | 1;

const NOBODY: Camps = Array(6).fill(-1);

/** The camps on both sides of the line-up that is chosen or fought, and what the server grants for them. */
export const FormationBonus = store(
  class {
    camparr = NOBODY;
    targeCamparr = NOBODY;
    /** Absent until the server has told of them. */
    basicsAttr?: readonly CampCountBonusInfo[];
    expandAttr: readonly CampAttrInfo[] = [];
    /** With one of these, the seventh camp counts, too. */
    chaosAttr: readonly CampCountBonusInfo[] = [];
    /** The side that is looked at. */
    type: Side = 0;

    get shownCamps() {
      return this.type === 0 ? this.camparr : this.targeCamparr;
    }

    GC_COMBAT_POS_ATTR_QUERY({ basic, camps, chaos }: ReceivedFields['GC_COMBAT_POS_ATTR_QUERY']) {
      this.basicsAttr = basic;
      this.expandAttr = camps;
      this.chaosAttr = chaos;
    }

    /** The team that the player sees before him, or nobody. */
    face(target?: CombatPosDefendInfo) {
      this.targeCamparr = NOBODY.map((_, i) => target?.heros[i]?.camp ?? -1);
    }

    /** Whoever fights: 1 to 6 are the player's places, the others follow. */
    GC_COMBAT_BEGIN({ units }: ReceivedFields['GC_COMBAT_BEGIN']) {
      const campAt = (pos: number) => units.find((unit) => unit.pos === pos)?.camp ?? -1;
      this.camparr = NOBODY.map((_, i) => campAt(i + 1));
      this.targeCamparr = NOBODY.map((_, i) => campAt(i + 7));
    }
  },
);

// Whoever draws formations finds the new ones.
receive(FormationBonus, ReceiveOrder.STORES);
