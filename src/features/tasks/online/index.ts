import { Panel, panels, receive, receiver } from '../../../uikit/panel';
import { OnlineRewardPanel } from './OnlineRewardPanel';

panels({ [Panel.ONLINE_REWARDS]: () => OnlineRewardPanel.instance });
receive(receiver(() => OnlineRewardPanel.instance, 'GC_ONLINE_REWARD_DATA', 'GC_ONLINE_GET_REWARD'));
