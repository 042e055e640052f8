import {
  at,
  BEYOND,
  box,
  freesPicture,
  group,
  image,
  mark,
  middle,
  piece,
  rect,
  scene,
  signButton,
  storyTitle,
  tabRow,
} from '../../../gamekit/kit';
import { FOOT, HEAD } from './sizes';

export const KWDFMainPanelScene = scene(
  'jingji/kingWar/KWDFMainPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    // Until its picture has come.
    rect({ left: 0, right: 0, top: -BEYOND, bottom: -BEYOND, fill: '#1b1030' }),
    image({ name: 'bg', bottom: 0, width: 720, height: 1575 }, freesPicture()),
    piece('common/title_page.png', { width: 720, y: -BEYOND, height: 92 + BEYOND }),
    storyTitle({ text: '巅峰之战', ...at(160, 14, 400, 60), ...middle, fontSize: 40 }),
    signButton('help', { name: 'btnTips', x: 18, y: 12 }),
    group(
      'titleBox',
      { y: 96, width: 720, height: HEAD - 96 },
      piece('common/dim.png', at(110, 0, 500, 76)),
      mark({ name: 'txtState', ...at(110, 2, 500, 40), ...middle, fontSize: 28, font: 'title' }),
      mark({ name: 'txtTime', ...at(110, 42, 500, 30), ...middle, fontSize: 20, color: '#fff283' }),
    ),
    box({ name: 'panel', left: 0, right: 0, top: HEAD, bottom: FOOT, through: true }),
    piece('common/bar_bottom.png', { left: 0, right: 0, bottom: -BEYOND, height: FOOT + BEYOND }),
    signButton('back', { name: 'btnBack', x: 20, bottom: 10 }),
    box(
      { bottom: 12, width: 720, height: 62, through: true },
      tabRow('tab', { x: 120, width: 584 }, '我的比赛', '互动竞猜', '当前赛程'),
    ),
  ),
);
