import { Combat } from '../../../data/Combat';
import { fights } from '../../../gamekit/fights/fights';
import { Panel, panel, receive } from '../../../uikit/panel';
import { TrailDialog } from './TrailDialog';
import { TrailRankPanel } from './TrailRankPanel';
import { TrailTaskPanel } from './TrailTaskPanel';

panel(TrailDialog, { [Panel.TRIAL_EVENT]: (trial) => trial.show() });
receive(TrailRankPanel);
receive(TrailTaskPanel);

fights({
  [Combat.TRIAL_EVENT]: {
    outcome: ({ isWon, values: [best, hurt, place] }) => ({
      shows: 'nothing',
      lines: isWon
        ? [
            { text: '当前排名：', value: place },
            { text: '最高伤害：', value: best, tone: 'gain' },
            { text: '本次伤害', value: hurt },
          ]
        : [],
      isRecord: isWon && hurt >= best,
    }),
  },
});
