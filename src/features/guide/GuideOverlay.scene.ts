import { at, backdrop, box, cream, figure, mark, middle, piece, scene, story, strokeDark } from '../../gamekit/kit';
import { BESIDE, BOTTOM } from './talkSizes';

const GUIDE = '405010';

export const GuideOverlayScene = scene(
  'guide/GuidePanel',
  box(
    { name: 'boxContent', left: 0, right: 0, top: 0, bottom: 0, solid: true },
    backdrop('#000000', { name: 'bg' }),
    box(
      { name: 'boxTalk', width: 720, height: BOTTOM, visible: false, ghost: true },
      piece('common/tip.png', { x: 16, y: 130, width: 688, height: 190 }),
      figure({ name: 'boxHero', x: 118, y: 316, body: GUIDE }),
      piece('common/plate_red.png', { x: 236, y: 108, width: 190, height: 46 }),
      mark({ name: 'txtName', text: '指引使者', ...at(236, 108, 190, 46), ...middle, fontSize: 24, color: cream }),
      story({
        name: 'txtContent',
        ...at(236, 162, 420, 132),
        valign: 'middle',
        fontSize: 26,
        color: cream,
        stroke: 4,
        strokeColor: strokeDark,
        leading: 8,
      }),
      piece('common/arrow_right.png', { name: 'boxContinue', x: 654, y: 272, width: 26, height: 24 }),
    ),
    box(
      { name: 'boxTalk2', x: 40, width: 640, height: BESIDE, visible: false, ghost: true },
      piece('common/tip.png', { y: 20, width: 640, height: BESIDE - 20 }),
      figure({ name: 'boxHero2', x: 88, y: BESIDE - 4, scale: 0.74, body: GUIDE }),
      story({
        name: 'txtContent2',
        ...at(186, 30, 430, BESIDE - 40),
        valign: 'middle',
        fontSize: 24,
        color: cream,
        stroke: 4,
        strokeColor: strokeDark,
      }),
    ),
  ),
);
