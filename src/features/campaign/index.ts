import { Combat } from '../../data/Combat';
import { opens, Panel } from '../../uikit/panel';
import { fights } from '../lineup/fights';
import { LineupPanel } from '../lineup/LineupPanel';

const GOES_ON = '0';
const CHAPTER_DONE = '2';

fights({
  [Combat.CAMPAIGN]: {
    outcome: ({ isWon, record: { param } }) => ({
      canShare: true,
      next: isWon && param === GOES_ON ? '下一关' : undefined,
      confirm: isWon && param === CHAPTER_DONE ? '下一章' : undefined,
    }),
  },
});

// The campaign has no map yet: its tab leads straight to the next stage.
opens({ [Panel.CAMPAIGN]: () => LineupPanel.instance.show(Combat.CAMPAIGN) });
