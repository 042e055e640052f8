import { GridPreset } from '../../../data/GridPreset';
import {
  at,
  box,
  button,
  grid,
  heading,
  mark,
  middle,
  piece,
  scene,
  several,
  signButton,
  text,
} from '../../../gamekit/kit';
import { gemPlaces, gemRing, RING_HEIGHT } from '../gemRing';

const PAPER = 330;

const cost = (i: number) =>
  box(
    at(90 + 300 * i, 84, 290, 88),
    grid({ name: 'item', type: GridPreset.ITEM1, scale: 0.8 }),
    text({ name: 'count', ...at(100, 0, 190, 88), valign: 'middle', fontSize: 24 }),
  );

export const SGemPanelScene = scene(
  'smithy/SGemPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, through: true },
    box(
      { left: 0, right: 0, top: 0, bottom: PAPER, through: true },
      box(
        { width: 720, height: RING_HEIGHT + 50, centerY: 0, through: true },
        mark({ text: '同类宝石可合成更高一阶宝石', ...at(60, RING_HEIGHT + 6, 600, 40), ...middle }),
        ...gemRing('product'),
        mark({ name: 'txtWenHao', text: '?', ...at(277, 64, 165, 165), ...middle, fontSize: 90, font: 'title' }),
        several('gems', gemPlaces.length, (i) => grid({ type: GridPreset.ITEM2, ...gemPlaces[i] })),
        box({ name: 'boxEffectNode', x: 360, y: 146, width: 0, height: 0 }),
      ),
    ),
    box(
      { name: 'bench', left: 0, right: 0, bottom: 0, height: PAPER, solid: true },
      piece('common/page.png', { left: 0, right: 0, top: 0, bottom: -20 }),
      heading({ label: '合成材料', x: 120, y: 32 }),
      several('costs', 2, cost),
      signButton('help', { name: 'btnRule', x: 632, y: 214 }),
      button({ name: 'btnAdd', label: '一键添加', tone: 'gold', x: 110, y: 204, width: 230 }),
      button({ name: 'btnHechen', label: '合成', x: 380, y: 204, width: 230 }),
    ),
  ),
);
