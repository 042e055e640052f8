/*
 * Describes the dialog for following the official account through `perkDialog`.
 */
import { perkDialog } from '../perkDialog';

export const FocusPanelScene = perkDialog('platform/tornveil/FocusPanel', '关注有礼', {
  picture: 'platform/tornveil/focus/bg.png',
  label: '立刻关注',
  note: '关注官方账号，第一时间得知福利',
});
