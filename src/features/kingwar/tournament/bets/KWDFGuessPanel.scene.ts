/*
 * Lays out three groups on the same 720 by 1000 area: the match with its odds and buttons, the
 * list of players to cheer for, and a box with a text. KWDFGuessPanel makes exactly one of them
 * visible. The names given here are the ones it reads, so they have to change together.
 */
import {
  at,
  box,
  button,
  entryButton,
  group,
  head,
  mark,
  middle,
  piece,
  place,
  rows,
  scene,
  signButton,
  smallButton,
  story,
  text,
} from '../../../../gamekit/kit';
import { DUEL, duel } from '../match/duel';
import { ODDS_WIDTH } from './odds';

const HEIGHT = 1000;
/**
 * Shared by the list and the place mark in its rows, so that the mark keeps the size of a row.
 */
const ROW = { width: 640, height: 112 };
/**
 * Centres the bar of the odds on the page of 720. With an ODDS_WIDTH of 440, for instance, this is
 * 140, and the red half of 220 ends at 360, just where the blue one starts.
 */
const LEFT = (720 - ODDS_WIDTH) / 2;

/**
 * One label on each side of the bar. With a LEFT of 140 each is 130 wide: the first runs from 4 to
 * 134, the second from 586 to 716, so both keep 6 from the bar and 4 from the edge.
 */
const odds = (i: number) =>
  mark({
    name: i ? 'txtPeiLv2' : 'txtPeiLv1',
    ...at(i ? LEFT + ODDS_WIDTH + 6 : 4, DUEL.height + 10, LEFT - 10, 36),
    ...middle,
    fontSize: 20,
  });

/**
 * The bars start as equal halves; showBets() sets their widths and moves the blue one. The two bet
 * buttons mirror each other, with 50 left at either edge, and the one for the video stands between
 * them.
 */
const battle = group(
  'boxBattle',
  { width: 720, height: HEIGHT, through: true },
  duel('duel', {}),
  odds(0),
  odds(1),
  piece('common/progress_red.png', { name: 'hong_per', ...at(LEFT, DUEL.height + 14, 220, 28) }),
  piece('common/progress_blue.png', { name: 'lan_per', ...at(360, DUEL.height + 14, 220, 28) }),
  button({ name: 'btnGuess1', label: '下注', ...at(50, 752, 220, 76) }),
  button({ name: 'btnGuess2', label: '下注', tone: 'blue', ...at(450, 752, 220, 76) }),
  entryButton('btn_video', 'report', '观看比赛', { x: 318, y: 744 }),
  piece('common/money.png', at(50, 868, 320, 48)),
  mark({ text: '我的竞猜币：', ...at(66, 868, 170, 48), valign: 'middle' }),
  mark({ name: 'txtMoney', ...at(236, 868, 124, 48), valign: 'middle', color: '#ffe08a' }),
  button({ name: 'btnGuess', label: '我的竞猜', tone: 'gold', ...at(392, 854, 200, 76) }),
  signButton('help', { name: 'btnHelpGuess', x: 610, y: 862 }),
);

/**
 * The cells count from the list at x 40, the column heads from the group. The number of cheers
 * thus starts at 40 + 354 = 394, under its head, and the level at 40 + 422 = 462, exactly where
 * its head starts.
 */
const cheering = group(
  'boxZhu',
  { width: 720, height: HEIGHT },
  piece('common/panel.png', { ...at(14, 0, 692, HEIGHT) }),
  text({ text: '赛季排名', ...at(40, 34, 110, 40), ...middle }),
  text({ text: '玩家', ...at(160, 34, 200, 40), ...middle }),
  text({ text: '助威', ...at(376, 34, 84, 40), ...middle }),
  text({ text: '助威增益', ...at(462, 34, 104, 40), ...middle }),
  piece('common/inset.png', at(32, 78, 656, 756)),
  rows(
    'listPanel',
    { ...at(40, 86, ROW.width, 740), rowHeight: ROW.height },
    place('place', ROW.width, ROW.height),
    head({ name: 'head', x: 86, y: 8, scale: 0.88 }),
    text({ name: 'txtName', ...at(196, 20, 148, 36), valign: 'middle', fontSize: 24 }),
    piece('common/icon_power.png', at(196, 60, 28, 28)),
    text({ name: 'txtPower', ...at(228, 58, 100, 32), valign: 'middle', fontSize: 20 }),
    text({ name: 'txtTimes', ...at(354, 36, 68, 40), ...middle }),
    text({ name: 'txtLevel', ...at(422, 36, 76, 40), ...middle, fontSize: 24 }),
    smallButton({ name: 'btnZhu', label: '助威', x: 500, y: 26 }),
  ),
  group(
    'txtNone',
    { ...at(110, 330, 500, 170) },
    piece('common/clouds.png', { centerX: 0, width: 300, height: 100 }),
    text({ text: '很遗憾，本服没有玩家可以助威。', y: 110, width: 500, height: 40, ...middle, fontSize: 24 }),
  ),
  story({ name: 'record1', ...at(44, 850, 490, 34), wrap: false }),
  story({ name: 'record2', ...at(44, 892, 490, 34), wrap: false }),
  button({ name: 'btn_record', label: '助威记录', tone: 'gold', ...at(530, 856, 154, 68), labelSize: 24 }),
);

/**
 * The outer box fills the page, while the inner one keeps its height and stays centred in it. The
 * text box has 60 on both sides: 60 + 600 + 60 = 720.
 */
export const KWDFGuessPanelScene = scene(
  'jingji/kingWar/KWDFGuessPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, through: true },
    box(
      { centerY: 0, width: 720, height: HEIGHT, through: true },
      battle,
      cheering,
      group(
        'boxText',
        { ...at(60, 300, 600, 260) },
        piece('common/panel_slim.png', { width: 600, height: 260 }),
        story({ name: 'txtGuess', ...at(50, 60, 500, 150), align: 'center', fontSize: 26 }),
      ),
    ),
  ),
);
