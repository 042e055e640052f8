import { Combat } from '../../../data/Combat';
import { fights } from '../../../gamekit/fights/fights';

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
