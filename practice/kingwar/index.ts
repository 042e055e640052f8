// The king war's ladder, as far as fights go.
import { Combat } from '../../src/data/Combat';
import { battles } from '../fight/kinds';
import { playNext } from '../fight/play';

battles({
  [Combat.PEAK]: {
    teams: 3,
    matched(player, { fights }) {
      player.send.GC_KINGBATTLE_AFTER_FIGHT_TEAM({ videoUuid: 'ladder', fightCnt: fights.length });
      playNext(player, 1);
    },
  },
});
