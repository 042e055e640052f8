/*
 * Lays out the page of the battlefield: the map over the whole screen, and over it the title,
 * tokens, times, cards of other maps and the ways to the other panels. The order of the parts is
 * their order of drawing, so ground comes first and the shade, the weather and the controls lie
 * above it. The map itself is no part of the layout; it is put into ground while the game runs.
 */
import {
  at,
  BEYOND,
  box,
  button,
  entryButton,
  group,
  image,
  mark,
  middle,
  piece,
  plate,
  press,
  scene,
  signButton,
  storyTitle,
  titleBar,
} from '../../../gamekit/kit';

/**
 * The line with the opening time hangs below this height: it begins at 108 and ends at 140. It is
 * also 40 wider than the card and grows to the left, so its right edge stays in line with that of
 * the card.
 */
const CARD = { width: 124, height: 132 };
/**
 * Where the row below the title bar begins. The tokens take 60 from here, and the countdown
 * follows directly at 146.
 */
const HEAD = 86;
const some = '#5ceaaf';
/**
 * The card on the left begins here. The two on the right lie around it, at 160 and 346; the upper
 * one ends at 300 with its opening time, which leaves 46 between them.
 */
const CARDS = 206;

/** Another map of the event: what it is called, and how far the player has come there or when it opens. */
const mapCard = <const N extends string>(name: N, place: { left?: number; right?: number; y: number }) =>
  group(
    name,
    { ...CARD, ...place },
    press(),
    image({ name: 'thumb', x: 14, width: 96, height: 96 }),
    piece('common/lock.png', { name: 'lock', ...at(40, 22, 44, 50) }),
    mark({ name: 'txtProgress', ...at(14, 30, 96, 36), ...middle, fontSize: 24 }),
    piece('common/plate.png', at(0, 76, CARD.width, 34)),
    mark({ name: 'txtName', ...at(6, 76, CARD.width - 12, 32), ...middle, fontSize: 20 }),
    plate({ name: 'txtOpens', ...at(-40, 108, CARD.width + 40, 32), labelSize: 18, labelColor: some }),
  );

/**
 * The cards are groups with names of their own, so their txtName and txtProgress do not clash with
 * those of the page. The column at the lower right is 300 high for three buttons in steps of 104:
 * the last begins at 208 and has 92 left, the height of the box for the log.
 */
export const BattlefieldMainPanelScene = scene('battlefield/BattlefieldMainPanel', {
  ...box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    box({ name: 'ground', left: 0, right: 0, top: 0, bottom: 0, through: true }),
    image({ name: 'shade', left: 0, right: 0, top: -BEYOND, bottom: -BEYOND, ghost: true }),
    box({ name: 'weather', x: 360, centerY: 0, height: 0, ghost: true }),
    titleBar(76),
    storyTitle({ name: 'txtName', ...at(210, 8, 300, 56), ...middle, fontSize: 38 }),
    mark({ name: 'txtProgress', ...at(20, 18, 190, 38), valign: 'middle', fontSize: 22 }),
    signButton('help', { name: 'btnTip', x: 646, y: 8 }),
    box(
      { ...at(14, HEAD, 216, 60), through: true },
      piece('common/tip.png', at(0, 4, 216, 52)),
      image({ name: 'imgIcon', ...at(2, 0, 60, 60) }),
      mark({ name: 'txtZCL', ...at(62, 6, 92, 48), ...middle, fontSize: 26 }),
      signButton('plus', { name: 'btnAdd', x: 156, y: 0 }),
    ),
    box(
      { name: 'imgCountDown', ...at(14, HEAD + 60, 216, 36), through: true },
      piece('common/icon_clock.png', at(14, 2, 30, 30)),
      mark({ name: 'txtCountDown', ...at(50, 0, 160, 34), valign: 'middle', fontSize: 20 }),
    ),
    box(
      { name: 'boxTime', ...at(392, HEAD + 8, 314, 42), through: true },
      piece('common/plate.png', { width: 314, height: 42 }),
      mark({ name: 'txtTime', ...at(8, 0, 298, 40), ...middle, fontSize: 20 }),
    ),
    mapCard('imgBefore', { left: 10, y: CARDS }),
    mapCard('imgIcon1', { right: 10, y: CARDS - 46 }),
    mapCard('imgIcon2', { right: 10, y: CARDS + 140 }),
    box(
      { left: 14, bottom: 118, width: 84, height: 92, through: true },
      entryButton('btnLog', 'report', '战事记录', {}),
    ),
    box(
      { right: 14, bottom: 24, width: 84, height: 300, through: true },
      entryButton('btnBillboard', 'rank', '排行', { y: 0 }),
      entryButton('btnReward', 'gift', '战场奖励', { y: 104 }),
      entryButton('btnHelp', 'team', '助战', { y: 208 }),
    ),
    button({ name: 'btnQuick', label: '一键速战', tone: 'gold', centerX: 0, bottom: 30 }),
    signButton('back', { name: 'btnClose', left: 26, bottom: 30 }),
  ),
  kind: 'page',
});
