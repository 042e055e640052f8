import { button, smallButton } from '../../../../gamekit/kit';
import { playersScene } from './playersScene';

export const TeamReceiveApplyPanelScene = playersScene(
  'jingji/team/TeamReceiveApplyPanel',
  { title: '收到的申请', empty: '还没有人申请加入', room: 130 },
  [
    smallButton({ name: 'btnYes', label: '同意', x: 390, y: 23 }),
    smallButton({ name: 'btnNo', label: '拒绝', tone: 'blue', x: 248, y: 23 }),
  ],
  {
    height: 86,
    parts: (width, y) => [button({ name: 'btnDel', label: '删除全部', tone: 'blue', x: width / 2 - 100, y })],
  },
);
