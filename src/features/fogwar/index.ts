import { Combat } from '../../data/Combat';
import { bestHero } from '../../gamekit/fights/best';
import { fights } from '../../gamekit/fights/fights';
import { Panel, PanelManager } from '../../uikit/panel';

fights({
  [Combat.FOG_WAR]: {
    outcome: ({ isWon, record, values: [count, of] }) => ({
      series: isWon ? { won: count, of } : { lost: count },
      best: bestHero(record),
    }),
    left: () => PanelManager.open(Panel.FOG_WAR),
  },
});
