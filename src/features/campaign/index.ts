import { condition } from '../../base/registers';
import { Combat } from '../../data/Combat';
import { opens, Panel } from '../../uikit/panel';
import { fights } from '../lineup/fights';
import { LineupPanel } from '../lineup/LineupPanel';

const GOES_ON = '0';
const CHAPTER_DONE = '2';

/** A won stage leads back to the city, not on to the next one: `isAdvanceHeld.when(() => Guide.isRunning)` */
export const isAdvanceHeld = condition();

fights({
  [Combat.CAMPAIGN]: {
    outcome({ isWon, record: { param } }) {
      const goesOn = isWon && !isAdvanceHeld();
      return {
        canShare: true,
        next: goesOn && param === GOES_ON ? '下一关' : undefined,
        confirm: goesOn && param === CHAPTER_DONE ? '下一章' : undefined,
      };
    },
  },
});

// The campaign has no map yet: its tab leads straight to the next stage.
opens({ [Panel.CAMPAIGN]: () => LineupPanel.instance.show(Combat.CAMPAIGN) });
