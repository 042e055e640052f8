import { Combat } from '../../../data/Combat';
import { ReceiveOrder } from '../../../net/receive';
import { receive } from '../../../uikit/panel';
import { fights } from '../../lineup/fights';
import { BattleEndPanel } from '../../lineup/result/BattleEndPanel';

fights({
  [Combat.GUILD_DUNGEON]: {
    outcome: ({ isWon, values: [hurt] }) => ({
      isAlwaysWon: true,
      shows: 'rewards',
      lines: [{ text: '伤害：{1}', value: hurt, tone: 'lack' }],
      isBossKilled: isWon,
    }),
  },
});

receive(
  {
    GC_UNION_ECTYPE_REWARD: ({ result: ret, hurt, items }) =>
      BattleEndPanel.instance.tell(Combat.GUILD_DUNGEON, { ret, items, param: String(hurt) }),
  },
  ReceiveOrder.STORES,
);
