import {
  box,
  entryButton,
  image,
  mark,
  middle,
  piece,
  press,
  scene,
  several,
  signButton,
  skillGrid,
} from '../../../gamekit/kit';

const WIDTH = 188;

const slot = () =>
  box(
    { y: 26, width: WIDTH, height: 280, solid: true },
    press(),
    image({ skin: 'tactics/scroll.png', width: WIDTH, height: 280 }),
    skillGrid({ name: 'skill', x: 37, y: 66, scale: 1.3 }),
    piece('common/btn_plus.png', { name: 'plus', x: 64, y: 92, width: 60, height: 60 }),
    piece('common/lock.png', { name: 'lock', x: 66, y: 92, width: 56, height: 56 }),
    mark({ name: 'txtName', x: 30, y: 202, width: WIDTH - 60, height: 40, ...middle, fontSize: 24 }),
  );

export const HeroTacticsPanelScene = scene(
  'heroSystem/tactics/HeroTacticsPanel',
  box(
    { width: 720, height: 424, through: true },
    several('slots', 3, slot),
    entryButton('btnView', 'book', '查看战法', { x: 246, y: 314 }),
    entryButton('btnShop', 'shop', '战法店', { x: 390, y: 314 }),
    signButton('help', { name: 'btnHelp', x: 628, y: 334 }),
  ),
);
