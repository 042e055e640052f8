import { newDay } from '../../../base/moments';
import { Msg, Panel, panel } from '../../../uikit/panel';
import { OnlineRewardPanel } from './OnlineRewardPanel';

panel(OnlineRewardPanel, { [Panel.ONLINE_REWARDS]: (rewards) => rewards.open() });

// The city shows the next one, also while the panel is closed.
newDay.add(() => Msg.CG_ONLINE_REWARD_QUERY());
