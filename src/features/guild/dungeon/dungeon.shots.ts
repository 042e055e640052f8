import { Msg } from '../../../net/Msg';
import type { BasePanel } from '../../../uikit/BasePanel';
import { opened, passed, shots, until } from '../../../uikit/shots';
import { inHall } from '../hall/hall.shots';
import { CopyBuyUnionPanel } from './CopyBuyUnionPanel';
import { FamilyDamageRankDialog } from './FamilyDamageRankDialog';
import { FamilyFubenPanel } from './FamilyFubenPanel';
import { FamilyFubenRewardDialog } from './FamilyFubenRewardDialog';

async function lair() {
  await inHall();
  await opened(FamilyFubenPanel.instance, (one) => one.show(), 600);
}
const over = (button: 'btnRank' | 'btnReward', dialog: { readonly instance: BasePanel }) => async () => {
  await lair();
  await opened(dialog.instance, () => FamilyFubenPanel.instance.ui[button].emit('tap', {} as never), 300);
};

shots({
  guildDungeon: lair,
  guildDungeonRanking: over('btnRank', FamilyDamageRankDialog),
  guildDungeonRewards: over('btnReward', FamilyFubenRewardDialog),
  async guildDungeonBuying() {
    await lair();
    Msg.CG_UNION_COPY_BUY_QUERY();
    await until(() => CopyBuyUnionPanel.instance.inStage());
    await passed(300);
  },
});
