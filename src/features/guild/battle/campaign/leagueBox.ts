import {
  at,
  button,
  figure,
  gold,
  group,
  image,
  inset,
  mark,
  middle,
  note,
  piece,
  rows,
  teamCells,
  text,
} from '../../../../gamekit/kit';
import { FOOT, ROOM, TOP } from '../sizes';

const BAND = 78;
const ROW = 94;
const MIDDLE = 66;
const SIDE = Math.floor((FOOT - TOP - MIDDLE - 16) / 2);

/** One guild with its teams. */
const side = <const N extends string>(name: N, y: number, skin: string) =>
  group(
    name,
    { x: ROOM.x, y, width: ROOM.width, height: SIDE },
    image({ skin, width: ROOM.width, height: BAND }),
    image({ name: 'imgFlag', ...at(14, 4, 60, 70) }),
    mark({ name: 'txtName', ...at(86, 4, 300, 40), valign: 'middle', fontSize: 27 }),
    mark({ name: 'txtDesc', ...at(86, 42, 200, 30), valign: 'middle', fontSize: 20, color: '#ffe6b8' }),
    mark({
      name: 'txtRank',
      ...at(410, 18, 206, 42),
      align: 'right',
      valign: 'middle',
      fontSize: 24,
      color: '#ffe07a',
    }),
    inset(0, BAND + 2, ROOM.width, SIDE - BAND - 2),
    rows(
      'list',
      { x: 10, y: BAND + 10, width: ROOM.width - 20, height: SIDE - BAND - 18, rowHeight: ROW, spacingY: 6 },
      text({ name: 'txtDui', ...at(6, 8, 76, 40), ...middle, fontSize: 28 }),
      text({ name: 'txtZhanLi', ...at(4, 50, 82, 32), ...middle, fontSize: 18, color: gold }),
      teamCells('team', { x: 88, y: 6, scale: 0.74 }),
      note({ name: 'hidden', text: '敌方隐藏了这支队伍', ...at(88, 0, 516, ROW), ...middle, fontSize: 22 }),
    ),
  );

/** The guild looks for rivals and fights them. */
export const leagueBox = group(
  'searchBox',
  { width: 700, height: 1190, through: true },
  side('myTeam', TOP, 'guildBattle/wofang_hong.png'),
  piece('common/vs.png', at(304, TOP + SIDE + 4, 92, 66)),
  image({ name: 'imgTili', ...at(48, TOP + SIDE + 10, 50, 50) }),
  text({ name: 'txtTili', ...at(104, TOP + SIDE + 10, 110, 50), valign: 'middle', fontSize: 26 }),
  text({
    name: 'coolDownTime',
    ...at(470, TOP + SIDE + 10, 180, 50),
    align: 'right',
    valign: 'middle',
    fontSize: 24,
    color: gold,
  }),
  side('targetTeam', TOP + SIDE + MIDDLE + 8, 'guildBattle/duishou_lan.png'),
  group(
    'boxNo',
    { x: ROOM.x, y: TOP + SIDE + MIDDLE + 8, width: ROOM.width, height: SIDE },
    image({ skin: 'guildBattle/nobody.jpg', width: ROOM.width, height: SIDE }),
    figure({ name: 'guide', x: 170, y: SIDE - 36, scale: 1.05 }),
    piece('common/bubble.png', at(280, 70, 310, 130)),
    text({ text: '请主公快快匹配对手吧！', ...at(300, 78, 270, 84), ...middle, fontSize: 24, wrap: true }),
  ),
  button({ name: 'btnSearch', label: '匹配', tone: 'gold', x: 110, y: FOOT + 10, width: 220 }),
  button({ name: 'btnBattle', label: '战斗', x: 370, y: FOOT + 10, width: 220 }),
);
