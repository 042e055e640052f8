import { store } from '../../../engine/store';
import type { CampAttrInfo, CampCountBonusInfo } from '../../../net/records';
import { LoadingOverlay } from '../../../uikit/LoadingOverlay';
import { Msg, type ReceivedFields } from '../../../uikit/panel';
import { awaitServer, unlockOf } from '../../../uikit/waiting';
import type { Camps } from './campBonus';
import { ZhenFaPanel } from './ZhenFaPanel';
import { ZhenFaSevenPanel } from './ZhenFaSevenPanel';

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

    openZhenFa(type: Side) {
      this.type = type;
      if (this.basicsAttr) this.dialog.present();
      else if (Msg.CG_COMBAT_POS_ATTR_QUERY()) {
        LoadingOverlay.instance.open();
        awaitServer(this, this, (isAnswered) => {
          LoadingOverlay.instance.close();
          if (isAnswered) this.dialog.present();
        });
      }
    }

    GC_COMBAT_POS_ATTR_QUERY({ basic, camps, chaos }: ReceivedFields['GC_COMBAT_POS_ATTR_QUERY']) {
      this.basicsAttr = basic;
      this.expandAttr = camps;
      this.chaosAttr = chaos;
      this.dialog.refresh();
      unlockOf(this);
    }

    GC_COMBAT_POS_DEFEND_QUERY({ lineups: [first] }: ReceivedFields['GC_COMBAT_POS_DEFEND_QUERY']) {
      this.targeCamparr = NOBODY.map((_, i) => first?.heros[i]?.camp ?? -1);
    }

    /** Whoever fights: 1 to 6 are the player's places, the others follow. */
    GC_COMBAT_BEGIN({ units }: ReceivedFields['GC_COMBAT_BEGIN']) {
      const campAt = (pos: number) => units.find((unit) => unit.pos === pos)?.camp ?? -1;
      this.camparr = NOBODY.map((_, i) => campAt(i + 1));
      this.targeCamparr = NOBODY.map((_, i) => campAt(i + 7));
    }

    private get dialog() {
      return this.chaosAttr.length ? ZhenFaSevenPanel.instance : ZhenFaPanel.instance;
    }
  },
);
