import {
  at,
  box,
  cells,
  cellsOf,
  dialog,
  grid,
  heading,
  ink,
  inset,
  scene,
  scrollPanel,
  several,
  showsMore,
  story,
  tabRow,
  text,
} from '../../../gamekit/kit';
import { rateSign } from '../income/rateSign';

const WIDTH = 640;

export const ZzDropPanelScene = scene(
  'zhengzhan/ZzDropPanel',
  dialog(
    '关卡',
    WIDTH,
    640,
    tabRow('tabs', { x: 50, y: 72, width: 540 }, '关卡掉落', '关卡说明'),
    inset(40, 134, 560, 460),
    box(
      { name: 'boxDrop', ...at(40, 134, 560, 460) },
      text({ name: 'txtLevel', ...at(20, 14, 520, 40), align: 'center', valign: 'middle', fontSize: 26 }),
      several('rates', 3, (i) => rateSign(50 + i * 170, 64, ink)),
      heading({ label: '概率掉落', x: 40, y: 122, width: 480 }),
      cells(
        'list',
        {
          ...at(18, 172, 524, 276),
          ...cellsOf(110, 110, 4),
          paddingLeft: 12,
          paddingTop: 8,
          spacingX: 20,
          spacingY: 20,
        },
        grid({ name: 'cell' }),
      ),
    ),
    scrollPanel(
      { name: 'boxHelp', ...at(60, 154, 520, 420), ...showsMore },
      story({ name: 'txtHelp', width: 516, fontSize: 22 }),
    ),
  ),
);
