/*
 * Lays out the record of one match: the round on top, both players with a mark for the winner, and
 * three rows with a button each to watch a fight.
 */
import {
  at,
  box,
  dialog,
  head,
  middle,
  piece,
  resultMark,
  scene,
  several,
  smallButton,
  text,
} from '../../../../gamekit/kit';

/**
 * The players are 200 wide at 50 and 370, so both keep 50 to the edge. The rows start at 288, 366
 * and 444 and end at 514, within the height of 560.
 */
const WIDTH = 620;

export const KWDFVideoDialogScene = scene(
  'jingji/kingWar/KWDFVideoDialog',
  dialog(
    '比赛记录',
    WIDTH,
    560,
    text({ name: 'txtStateName', ...at(160, 60, 300, 40), ...middle, fontSize: 28, font: 'title' }),
    several('players', 2, (i) =>
      box(
        { x: i ? 370 : 50, y: 100, width: 200, height: 170 },
        head({ name: 'head', x: 45, y: 10 }),
        text({ name: 'txtName', ...at(0, 128, 200, 36), ...middle, fontSize: 24 }),
        resultMark('win', { x: i ? -6 : 150, y: 0 }),
      ),
    ),
    piece('common/vs.png', at(250, 126, 120, 96)),
    several('fights', 3, (i) =>
      box(
        { ...at(50, 288 + i * 78, WIDTH - 100, 70) },
        piece('common/row.png', { width: WIDTH - 100, height: 70 }),
        text({ text: `队伍${i + 1}`, ...at(30, 0, 200, 70), valign: 'middle', fontSize: 26 }),
        smallButton({ name: 'btnPlay', label: '观看', x: WIDTH - 100 - 148, y: 5 }),
      ),
    ),
  ),
);
