import { Msg } from '../../net/Msg';
import { opened, passed, shots } from '../../uikit/shots';
import { FriendBossDialog } from './FriendBossDialog';
import { FriendDamageRankDialog } from './FriendDamageRankDialog';
import { FriendJifenRewardDialog } from './FriendJifenRewardDialog';
import { FriendPanel } from './FriendPanel';

const ANSWER = 400;
const page = (tab: number) => () => opened(FriendPanel.instance, (panel) => panel.show(tab), ANSWER);

shots({
  friends: page(FriendPanel.TYPE_FRIEND),
  friendsToAdd: page(FriendPanel.TYPE_ADD),
  friendRequests: page(FriendPanel.TYPE_SHENQING),
  friendSearch: page(FriendPanel.TYPE_SEARCH),
  async friendBossFound() {
    Msg.CG_FRIEND_BOSS_SEARCH();
    await passed(ANSWER);
    await page(FriendPanel.TYPE_SEARCH)();
  },
  friendBoss: () => opened(FriendBossDialog.instance, (dialog) => dialog.show('neighbour3')),
  friendBossRanking: () => opened(FriendDamageRankDialog.instance, (dialog) => dialog.show(0)),
  async friendBossDamage() {
    Msg.CG_FRIEND_BOSS_SEARCH();
    await passed(ANSWER);
    await opened(FriendDamageRankDialog.instance, (dialog) => dialog.show(1));
  },
  friendBossRewards: () => opened(FriendJifenRewardDialog.instance, (dialog) => dialog.open()),
});
