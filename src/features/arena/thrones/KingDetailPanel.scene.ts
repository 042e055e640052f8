import {
  at,
  attrItem,
  button,
  buttonRow,
  dialog,
  heading,
  piece,
  scene,
  smallButton,
  tabRow,
  text,
} from '../../../gamekit/kit';
import { seat } from './seat';

const WIDTH = 660;

export const KingDetailPanelScene = scene(
  'jingji/king/KingDetailPanel',
  dialog(
    '王者争霸',
    WIDTH,
    910,
    piece('common/inset.png', at(34, 70, WIDTH - 68, 400)),
    seat('item', 1, { x: 52, y: 80 }),
    text({ name: 'txtName', ...at(300, 96, 310, 44), valign: 'middle', fontSize: 30 }),
    text({ name: 'txtLv', ...at(300, 142, 310, 36), valign: 'middle' }),
    text({ text: '王座称号对出战英雄能力加成', ...at(300, 200, 310, 60), wrap: true, fontSize: 20 }),
    attrItem({ name: 'attr1', x: 300, y: 276 }),
    attrItem({ name: 'attr2', x: 300, y: 324 }),
    heading({ label: '难度选择', x: 90, y: 486 }),
    tabRow('diffs', { x: 34, y: 538, width: WIDTH - 68 }, '', '', ''),
    piece('common/row.png', at(34, 598, WIDTH - 68, 146)),
    text({ name: 'txtHtml', ...at(54, 614, WIDTH - 108, 40), valign: 'middle' }),
    text({ name: 'txtRank', ...at(54, 674, 300, 44), valign: 'middle' }),
    smallButton({ name: 'btnQunYing', label: '前往群英联赛>', tone: 'jade', x: 376, y: 666, width: 230 }),
    ...buttonRow(
      786,
      WIDTH,
      button({ name: 'btnRecord', label: '记录', tone: 'blue' }),
      button({ name: 'btnCombat', label: '挑战' }),
    ),
  ),
);
