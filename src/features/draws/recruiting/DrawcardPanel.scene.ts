import {
  at,
  box,
  drawButton,
  entryButton,
  figure,
  footBar,
  freesPicture,
  group,
  image,
  mark,
  middle,
  moneyItem2,
  pie,
  piece,
  press,
  rays,
  scene,
  signButton,
  tabRow,
} from '../../../gamekit/kit';

/** Where the tabs stand. */
const BEAM = 152;
/** The board with the draws, above it. */
const BOARD = 250;
const GROUND = 1575;
/** Of the heroes' feet on the ground's picture. */
const FLOOR = 985;

const RING = 116;

/** How near the points are to a hero. */
const pointsRing = group(
  'points',
  { right: 16, top: 210, width: RING, height: RING + 30 },
  press(),
  piece('common/glow.png', { name: 'light', ...at(-32, -32, RING + 64, RING + 64) }),
  image({ skin: 'drawcard/ring.png', width: RING, height: RING }),
  pie({ name: 'share', x: 8, y: 8, width: RING - 16, height: RING - 16, from: -180, fill: '#ffcf4a' }),
  image({ skin: 'drawcard/ring_top.png', ...at(20, 20, RING - 40, RING - 40) }),
  mark({ name: 'count', ...at(0, 40, RING, 36), ...middle, fontSize: 20 }),
  mark({ text: '积分招将', ...at(-12, RING - 6, RING + 24, 32), ...middle, fontSize: 20, even: true }),
);

export const DrawcardPanelScene = scene(
  'drawcard/DrawcardPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    box(
      { centerY: 0, width: 720, height: GROUND },
      image({ name: 'ground', width: 720, height: GROUND }, freesPicture()),
      rays(900, { name: 'rays', x: 360, y: FLOOR - 250, alpha: 0.5 }),
      figure({ name: 'heroes', type: 1, x: 360, y: FLOOR }),
      box({ name: 'light', x: 360, y: FLOOR - 220 }),
    ),
    signButton('info', { name: 'btnChance', x: 16, top: 16 }),
    signButton('help', { name: 'btnHelp', x: 88, top: 16 }),
    moneyItem2({ name: 'diamonds', x: 342, top: 16, width: 176 }),
    moneyItem2({ name: 'tokens', x: 528, top: 16, width: 176 }),
    entryButton('btnRecommend', 'team', '阵容推荐', { x: 28, y: 212 }),
    pointsRing,
    box(
      { left: 0, right: 0, bottom: BEAM - 8, height: BOARD },
      image({ name: 'board', width: 720, height: BOARD }),
      mark({ name: 'txtStars', ...at(60, 26, 600, 40), ...middle, fontSize: 26 }),
      mark({ name: 'txtSure', ...at(60, 66, 600, 40), ...middle, fontSize: 24, color: '#ffe07a' }),
      drawButton('one', { x: 44, y: 122, label: '招将1次', tone: 'gold' }),
      drawButton('ten', { x: 376, y: 122, label: '招将10次', tone: 'red' }),
    ),
    footBar(BEAM),
    signButton('back', { name: 'btnBack', x: 24, bottom: 48 }),
    tabRow('tabs', { x: 126, bottom: 66, width: 576 }, '普通招将', '高级招将', '友情招将'),
    mark({ name: 'txtFree1', x: 126, bottom: 26, width: 188, height: 34, ...middle, fontSize: 20, color: '#9dffc4' }),
    mark({ name: 'txtFree2', x: 320, bottom: 26, width: 188, height: 34, ...middle, fontSize: 20, color: '#9dffc4' }),
  ),
);
