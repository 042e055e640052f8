import { Panel, panels, receive, receiver } from '../../../uikit/panel';
import { BattlePassRewardPanel } from './BattlePassRewardPanel';

panels({ [Panel.STAGE_REWARDS]: () => BattlePassRewardPanel.instance });
receive(receiver(() => BattlePassRewardPanel.instance, 'GC_BATTLE_TONGGUAN_REWARD_QUERY'));
