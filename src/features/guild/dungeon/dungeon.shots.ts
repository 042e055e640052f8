import type { BasePanel } from '../../../uikit/BasePanel';
import { opened, shots } from '../../../uikit/shots';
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
    await opened(CopyBuyUnionPanel.instance, (dialog) => dialog.open(), 300);
  },
});
