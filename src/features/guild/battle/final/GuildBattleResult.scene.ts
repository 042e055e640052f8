import {
  at,
  box,
  dialog,
  group,
  image,
  inset,
  mark,
  middle,
  piece,
  rays,
  resultMark,
  ribbon,
  rows,
  scene,
  several,
  signButton,
  smallButton,
  storyTitle,
} from '../../../../gamekit/kit';
import { guildPlace } from '../guildPlace';
import { BRACKET, CHAMPION, HEIGHT, WIDTH } from './places';

/** A winner above the two who have met. */
const bracket = () =>
  box(
    { ...BRACKET },
    piece('common/row.png', BRACKET),
    piece('common/row_gold.png', at(46, 14, BRACKET.width - 92, 156)),
    guildPlace('winner', { x: 56, y: 24, width: BRACKET.width - 112, flag: 'above' }),
    mark({ name: 'unknown', text: '?', ...at(46, 14, BRACKET.width - 92, 150), ...middle, fontSize: 70 }),
    image({ skin: 'guildBattle/lines.png', ...at(40, 168, BRACKET.width - 80, 42) }),
    guildPlace('first', { x: 8, y: 210, width: BRACKET.width / 2 - 16, flag: 'above' }),
    guildPlace('second', { x: BRACKET.width / 2 + 8, y: 210, width: BRACKET.width / 2 - 16, flag: 'above' }),
    smallButton({ name: 'btnDetail', label: '查看', x: (BRACKET.width - 132) / 2, y: BRACKET.height - 72 }),
  );

/** Two who have met, and how that has ended. */
const duel = [
  guildPlace('own', { x: 10, y: 19, width: 186, flag: 'left' }),
  resultMark('ownResult', { x: 202, y: 21 }),
  signButton('play', { name: 'btnVideo', x: 274, y: 24, width: 60, height: 60 }),
  resultMark('rivalResult', { x: 350, y: 21 }),
  guildPlace('rival', { x: 412, y: 19, width: 186, flag: 'right' }),
] as const;

/** The whole arena looks at the guild that is left. */
const champion = group(
  'type4Box',
  { x: (WIDTH - CHAMPION.width) / 2, y: 72, ...CHAMPION },
  image({ skin: 'guildBattle/champion.jpg', ...CHAMPION }),
  rays(560, { name: 'rays', x: CHAMPION.width / 2, y: 290, alpha: 0.75 }),
  image({ name: 'flag', ...at((CHAMPION.width - 192) / 2, 184, 192, 224) }),
  mark({ name: 'unknown', text: '?', ...at(0, 190, CHAMPION.width, 200), ...middle, fontSize: 150, stroke: 12 }),
  image({ skin: 'guildBattle/ghz_guanjun.png', ...at((CHAMPION.width - 224) / 2, 24, 224, 182) }),
  ribbon({ label: '冠军', tone: 'gold', ...at((CHAMPION.width - 200) / 2, 404, 200, 54) }),
  storyTitle({ name: 'txtName', ...at(16, 462, CHAMPION.width - 32, 62), ...middle, fontSize: 48, stroke: 8 }),
  mark({ name: 'txtServer', ...at(16, 522, CHAMPION.width - 32, 34), ...middle, color: '#ffe08a' }),
  group(
    'duel',
    { ...at((CHAMPION.width - 612) / 2, 582, 612, 108) },
    piece('common/row.png', { width: 612, height: 108 }),
    ...duel,
  ),
  piece('common/vs.png', { name: 'vs', ...at((CHAMPION.width - 100) / 2, 596, 100, 80) }),
);

export const GuildBattleResultScene = scene(
  'guildBattle/GuildBattleResult',
  dialog(
    '16进8',
    WIDTH,
    HEIGHT,
    group(
      'type1Box',
      { width: WIDTH, height: HEIGHT, through: true },
      inset(34, 70, WIDTH - 68, HEIGHT - 118),
      rows('list', { x: 44, y: 80, width: WIDTH - 88, height: HEIGHT - 138, rowHeight: 108 }, ...duel),
    ),
    several('brackets', 4, bracket),
    champion,
  ),
);
