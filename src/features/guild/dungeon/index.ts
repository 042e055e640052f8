import { Combat } from '../../../data/Combat';
import { tellResult } from '../../../gamekit/fights/entries';
import { fights } from '../../../gamekit/fights/fights';
import { ReceiveOrder } from '../../../net/receive';
import { Panel, panel, receive } from '../../../uikit/panel';
import { enterHouse } from '../hall/houses';
import { CopyBuyUnionPanel } from './CopyBuyUnionPanel';
import { FamilyDamageRankDialog } from './FamilyDamageRankDialog';
import { FamilyFubenPanel } from './FamilyFubenPanel';

panel(FamilyFubenPanel, { [Panel.GUILD_DUNGEON]: (lair) => lair.show() });
// Who stands where is told with all the rest.
panel(FamilyDamageRankDialog, { [Panel.GUILD_DUNGEON_RANKING]: () => FamilyFubenPanel.instance.show() });
enterHouse.fill({ btnEctype: () => FamilyFubenPanel.instance.show() });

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
      tellResult(Combat.GUILD_DUNGEON, { ret, items, param: String(hurt) }),
  },
  ReceiveOrder.STORES,
);
receive(CopyBuyUnionPanel);
