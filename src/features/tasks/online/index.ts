import { Panel, panel } from '../../../uikit/panel';
import { OnlineRewardPanel } from './OnlineRewardPanel';

panel(OnlineRewardPanel, { [Panel.ONLINE_REWARDS]: (rewards) => rewards.open() });
