/*
 * Lays out the result of a match: room for the big word on top, a board with three rows and the
 * points below it, and a line about closing. The heights here are only a start, for the panel
 * moves the points up and shortens the board to the fights there were. Both sides take their
 * measures from `END`, so rows and points stay in step.
 */
import {
  at,
  backdrop,
  box,
  group,
  head,
  mark,
  middle,
  piece,
  resultMark,
  scene,
  several,
  smallButton,
  text,
} from '../../../gamekit/kit';
import { END } from './sizes';

const WIDTH = 680;
const TOP = 300;
/**
 * Three rows need 26 + 3 * 122 + 96 = 488, which the board's 500 can hold. More rows would need a
 * higher board here.
 */
const ROW = END.row;

/** One of the two who have fought: the player at the left. */
const side = <const N extends string>(name: N, isLeft: boolean) => {
  // The two sides mirror each other within 290: the player's text runs from 112 to 294, the
  // other's from -4 to 178, each 4 beyond the edge.
  const place = isLeft ? { head: 8, text: 112, align: 'left' } : { head: 196, text: -4, align: 'right' };
  // In `place` the type of `align` has widened to string, so it is narrowed again for `text`.
  const line = { align: place.align as 'left' | 'right', valign: 'middle' } as const;
  // The sides take 22 to 312 and 368 to 658 of the width, and the result mark begins in the gap,
  // at 312.
  return group(
    name,
    { x: isLeft ? 22 : WIDTH - 22 - 290, width: 290, height: ROW },
    head({ name: 'head', x: place.head, y: 18, scale: 0.78 }),
    text({ name: 'txtName', ...at(place.text, 16, 182, 32), ...line }),
    text({ name: 'txtLv', ...at(place.text, 46, 182, 28), ...line, fontSize: 20 }),
    text({ name: 'txtPower', ...at(place.text, 74, 182, 28), ...line, fontSize: 20 }),
  );
};

/**
 * `fights` puts a line above the second and third row only: `i` is 0 for the first, which counts
 * as false. `txtClose` starts hidden and is shown by the panel once a tap will be heard.
 */
export const KingWarEndPanelScene = scene(
  'jingji/kingWar/KingWarEndPanel',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    backdrop('#120a18', { alpha: 0.82 }),
    box(
      { name: 'column', width: 720, height: 900, centerX: 0, centerY: 0, through: true },
      box({ name: 'boxWord', width: 720, height: TOP }),
      group(
        'board',
        { ...at(20, TOP, WIDTH, 500), solid: true },
        piece('common/panel_slim.png', { name: 'paper', width: WIDTH, height: 500 }),
        several('fights', 3, (i) =>
          box(
            at(0, END.top + i * ROW, WIDTH, ROW),
            ...(i ? [piece('common/line.png', at(40, -2, WIDTH - 80, 4))] : []),
            side('own', true),
            resultMark('result', { x: WIDTH / 2 - 28, y: 26 }),
            side('other', false),
          ),
        ),
        group(
          'points',
          { width: WIDTH, height: END.foot },
          piece('common/inset.png', at(30, 6, WIDTH - 60, 56)),
          text({ name: 'txtOwn', ...at(44, 10, 230, 48), valign: 'middle', fontSize: 24 }),
          text({ name: 'txtOther', ...at(WIDTH - 274, 10, 230, 48), valign: 'middle', align: 'right', fontSize: 24 }),
          smallButton({ name: 'btnRecord', label: '录像', tone: 'blue', x: WIDTH / 2 - 56, y: 4, width: 112 }),
        ),
      ),
      mark({
        name: 'txtClose',
        text: '点击任意位置关闭',
        ...at(160, 840, 400, 40),
        ...middle,
        solid: true,
        visible: false,
      }),
    ),
  ),
);
