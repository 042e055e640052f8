import { GridPreset } from '../../../data/GridPreset';
import { at, box, button, image, lineGrids, mark, middle, scene } from '../../../gamekit/kit';

export const ShenmoEndScene = scene(
  'shenmo/ShenmoEnd',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    image({ name: 'bg', centerX: 0, centerY: 0 }),
    box(
      { width: 720, height: 1280, centerX: 0, centerY: 0 },
      box({ name: 'banner', x: 360, y: 460 }),
      box(
        { name: 'boxWin', y: 640, width: 720, height: 260 },
        mark({ text: '获得奖励', ...at(160, 0, 400, 50), fontSize: 30, color: '#ffe08a', ...middle }),
        lineGrids({ name: 'rewards', x: 110, y: 76, room: 500, type: GridPreset.ITEM1 }),
      ),
      mark({ name: 'txtLost', text: '失败了，莫要气馁~', ...at(60, 680, 600, 60), fontSize: 30, ...middle }),
      button({ name: 'btnOk', label: '确定', x: 240, y: 960, width: 240 }),
    ),
  ),
);
