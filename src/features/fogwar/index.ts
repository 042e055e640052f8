import { Combat } from '../../data/Combat';
import { Panel, PanelManager } from '../../uikit/panel';
import { fights } from '../lineup/fights';
import { bestHero } from '../lineup/result/best';

fights({
  [Combat.FOG_WAR]: {
    outcome: ({ isWon, record, values: [count, of] }) => ({
      series: isWon ? { won: count, of } : { lost: count },
      best: bestHero(record),
    }),
    left: () => PanelManager.open(Panel.FOG_WAR),
  },
});
