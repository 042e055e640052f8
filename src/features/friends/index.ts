import { Combat } from '../../data/Combat';
import { fights } from '../lineup/fights';

fights({
  [Combat.FRIEND]: { outcome: () => ({ shows: 'sides', next: '下一场' }) },
  [Combat.FRIEND_BOSS]: {
    outcome: ({ isWon, values: [hurt, points] }) => ({
      isAlwaysWon: true,
      shows: 'rewards',
      lines: [
        { text: '伤害：{1}', value: hurt },
        { text: '积分：+{1}', value: points, tone: 'gain' },
      ],
      isBossKilled: isWon,
      next: isWon ? undefined : '下一场',
    }),
  },
});
