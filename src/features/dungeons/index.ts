import { Combat } from '../../data/Combat';
import { ReceiveOrder } from '../../net/receive';
import { receive } from '../../uikit/panel';
import { fights } from '../lineup/fights';
import { BattleEndPanel } from '../lineup/result/BattleEndPanel';

fights({
  [Combat.DAILY_DUNGEON]: { outcome: ({ isWon, values: [left] }) => ({ confirm: isWon && left > 0 ? null : '确定' }) },
  [Combat.PRISON]: { outcome: () => ({ canShare: true, hasNoStatistics: true }) },
  [Combat.XIULUO_DUNGEON]: { outcome: ({ isWon }) => ({ isAlwaysWon: true, isBossKilled: isWon }) },
  [Combat.DRILL]: { showsLife: 'bar' },
  [Combat.WORLD_WAR]: { staysOpen: true },
});

// Results know of their fights before any page of the dungeons does.
receive(
  {
    GC_DILAO_FIGHT_RESULT: ({ result: ret, rewards: items }) =>
      BattleEndPanel.instance.tell(Combat.PRISON, { ret, items }),
    GC_DRILL_ITEM_BOX: ({ items }) => BattleEndPanel.instance.setBoxDatas(items),
  },
  ReceiveOrder.STORES,
);
