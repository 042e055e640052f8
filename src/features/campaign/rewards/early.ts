import { Panel, panel } from '../../../uikit/panel';
import { BattlePassRewardPanel } from './BattlePassRewardPanel';

panel(BattlePassRewardPanel, { [Panel.STAGE_REWARDS]: (rewards) => rewards.open() });
