import { at, box, button, mark, piece, scene, tip } from '../../../gamekit/kit';
import { crystalCard } from './crystalCard';
import { TIP_HEIGHT } from './sizes';

const WIDTH = 640;
export const ShuiJingTipScene = scene(
  'heroSystem/ShuiJingTip',
  tip(
    WIDTH,
    TIP_HEIGHT,
    crystalCard('crystal', { x: 190, y: 52 }),
    box(
      { name: 'boxPower', x: 34, y: 50, width: 200, height: 44 },
      piece('common/icon_power.png', { width: 42, height: 42 }),
      mark({ name: 'txtPower', ...at(50, 0, 140, 42), valign: 'middle', fontSize: 30, color: '#ffe07a' }),
    ),
    button({ name: 'btnReset', label: '重置', tone: 'blue', bottom: 40, width: 176 }),
    button({ name: 'btnTrans', label: '转换', tone: 'gold', bottom: 40, width: 176 }),
    button({ name: 'btnUp', label: '进阶', tone: 'jade', bottom: 40, width: 176 }),
  ),
);
