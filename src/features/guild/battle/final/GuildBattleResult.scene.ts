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
  resultMark,
  rows,
  scene,
  several,
  signButton,
  smallButton,
} from '../../../../gamekit/kit';
import { guildPlace } from '../guildPlace';
import { BRACKET, HEIGHT, WIDTH } from './places';

/** A winner above the two who have met. */
const bracket = () =>
  box(
    { ...BRACKET },
    piece('common/row.png', BRACKET),
    image({ name: 'crown', skin: 'guildBattle/ghz_guanjun.png', ...at((BRACKET.width - 160) / 2, -112, 160, 130) }),
    piece('common/row_gold.png', at(46, 14, BRACKET.width - 92, 156)),
    guildPlace('winner', { x: 56, y: 24, width: BRACKET.width - 112, flag: 'above' }),
    mark({ name: 'unknown', text: '?', ...at(46, 14, BRACKET.width - 92, 150), ...middle, fontSize: 70 }),
    image({ skin: 'guildBattle/lines.png', ...at(40, 168, BRACKET.width - 80, 42) }),
    guildPlace('first', { x: 8, y: 210, width: BRACKET.width / 2 - 16, flag: 'above' }),
    guildPlace('second', { x: BRACKET.width / 2 + 8, y: 210, width: BRACKET.width / 2 - 16, flag: 'above' }),
    smallButton({ name: 'btnDetail', label: '查看', x: (BRACKET.width - 132) / 2, y: BRACKET.height - 72 }),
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
      rows(
        'list',
        { x: 44, y: 80, width: WIDTH - 88, height: HEIGHT - 138, rowHeight: 108 },
        guildPlace('own', { x: 10, y: 19, width: 186, flag: 'left' }),
        resultMark('ownResult', { x: 202, y: 21 }),
        signButton('play', { name: 'btnVideo', x: 274, y: 24, width: 60, height: 60 }),
        resultMark('rivalResult', { x: 350, y: 21 }),
        guildPlace('rival', { x: 412, y: 19, width: 186, flag: 'right' }),
      ),
    ),
    several('brackets', 4, bracket),
  ),
);
