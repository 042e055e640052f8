import { Toast } from '../../uikit/panel';
import { RewardPanel } from './RewardPanel';
import type { Reward } from './reward';

/** What something would bring. Whoever asks in vain reads that it is nothing. */
export function previewRewards(rewards: readonly Reward[], none = '暂无奖励') {
  if (rewards.length) RewardPanel.instance.show(rewards);
  else Toast.show(none);
}
