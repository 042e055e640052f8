import { at, box, dialog, moneyItem2, scene, signButton, tabRow } from '../../../gamekit/kit';

export const UnionTecMainPanelScene = scene(
  'union/UnionTecMainPanel',
  dialog(
    '公会科技',
    680,
    1120,
    moneyItem2({ name: 'gold', x: 40, y: 62 }),
    moneyItem2({ name: 'coins', x: 226, y: 62 }),
    signButton('help', { name: 'btnHelp', x: 574, y: 60 }),
    tabRow('tabs', { x: 40, y: 132, width: 600 }, '科技', '遁甲'),
    box({ name: 'boxPanel', ...at(36, 202, 608, 884), through: true }),
  ),
);
