/*
 * Fills the shared perk dialog, whose btnDo and rewards JoinShequnPanel uses.
 */
import { perkDialog } from '../perkDialog';

export const JoinShequnPanelScene = perkDialog('platform/kr/JoinShequnPanel', '加入社区', {
  picture: 'platform/kr/community.png',
  label: '立即加入',
  note: '和其他主公一起聊阵容、领福利',
});
