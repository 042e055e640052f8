/*
 * Lays out the rewards of the invitation ranking as a list of tiers, with a note on their
 * delivery.
 */
import { at, dialog, inset, middle, note, rewardTiers, scene } from '../../../gamekit/kit';

export const WxRankRewardPanelScene = scene(
  'platform/wx/share/WxRankRewardPanel',
  dialog(
    '奖励',
    620,
    806,
    inset(34, 60, 552, 656),
    rewardTiers('tiers', { ...at(42, 68, 536, 640) }),
    note({ text: '排行奖励每周日24点邮件发送', ...at(40, 724, 540, 36), ...middle }),
  ),
);
