import { smallButton } from '../../../../gamekit/kit';
import { playersScene } from './playersScene';

export const JJTeamInvatePanelScene = playersScene(
  'jingji/team/JJTeamInvatePanel',
  { title: '可邀请玩家', empty: '现在没有人可以邀请', room: 264 },
  [smallButton({ name: 'btnInvite', label: '邀请', x: 390, y: 23 })],
  { height: 0, parts: () => [] },
);
