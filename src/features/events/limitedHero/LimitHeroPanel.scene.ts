import {
  at,
  box,
  campSign,
  drawButton,
  entryButton,
  figure,
  freesPicture,
  image,
  mark,
  middle,
  moneyItem2,
  piece,
  rays,
  scene,
  signButton,
  story,
} from '../../../gamekit/kit';

/** Of the hero's feet. */
const FLOOR = 596;

export const LimitHeroPanelScene = scene(
  'limitHero/LimitHeroPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0 },
    image({ name: 'ground', width: 720, height: 1200 }, freesPicture()),
    rays(820, { name: 'rays', x: 360, y: FLOOR - 200, alpha: 0.55 }),
    figure({ name: 'hero', x: 360, y: FLOOR, type: 2 }),
    box({ name: 'light', x: 360, y: FLOOR - 200 }),
    piece('common/toast.png', { ...at(90, FLOOR + 8, 540, 78) }),
    campSign('camp', { x: 186, y: FLOOR + 14 }),
    image({ name: 'imgName', x: 230, y: FLOOR + 2, width: 260, height: 90 }),
    mark({ name: 'txtEnd', ...at(20, 12, 340, 44), valign: 'middle', fontSize: 26, color: '#9dffc4' }),
    moneyItem2({ name: 'tokens', x: 528, y: 8, width: 176 }),
    signButton('info', { name: 'btnChance', x: 20, y: 68 }),
    signButton('help', { name: 'btnRule', x: 92, y: 68 }),
    entryButton('btnTry', 'war', '试玩体验', { x: 616, y: 84 }),
    box(
      { left: 0, right: 0, bottom: 12, height: 240 },
      image({ name: 'frame', x: 40, width: 640, height: 96 }),
      story({ name: 'txtLeft', x: 60, y: 8, width: 600, align: 'center', fontSize: 26, color: '#fff6dc' }),
      mark({ text: '必得4星及以上武将', ...at(60, 54, 600, 34), ...middle, color: '#ffe07a' }),
      mark({ name: 'txtFree', ...at(44, 98, 300, 34), ...middle, color: '#9dffc4' }),
      drawButton('one', { x: 44, y: 134, label: '招将1次', tone: 'gold' }),
      drawButton('ten', { x: 376, y: 134, label: '招将10次', tone: 'red' }),
    ),
  ),
);
