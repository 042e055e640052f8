/*
 * Lays out the list of the player's bets, or a hint when there are none. Each row sets two players
 * side by side around a middle column with the stage, the versus sign and a ribbon for a running
 * match. Stake and outcome stand below a line at the foot of the row.
 */
import {
  at,
  box,
  dialog,
  emptyState,
  head,
  inset,
  middle,
  note,
  piece,
  resultMark,
  ribbon,
  rows,
  scene,
  several,
  text,
} from '../../../../gamekit/kit';

const WIDTH = 660;
const HEIGHT = 960;
/**
 * 660 - 84 = 576. The right-hand player starts at 576 - 220 = 356 and ends at 566, which leaves
 * the same 10 at the edge as on the left.
 */
const ROW = WIDTH - 84;

/**
 * The marks for the winner sit on the inner side of each player: at 150 in the left box, at 4 in
 * the right one.
 */
export const GodsWarMyGuessListPanelScene = scene(
  'jingji/godsWar/godsWarDetail/GodsWarMyGuessListPanel',
  dialog(
    '我的竞猜',
    WIDTH,
    HEIGHT,
    inset(32, 70, WIDTH - 64, HEIGHT - 118),
    emptyState('empty', '还没有竞猜记录', { centerX: 0, y: 360 }),
    rows(
      'listPanel',
      { x: 42, y: 80, width: ROW, height: HEIGHT - 138, rowHeight: 232 },
      several('players', 2, (i) =>
        box(
          { x: i ? ROW - 220 : 10, y: 8, width: 210, height: 164 },
          head({ name: 'head', x: 56, y: 4, scale: 0.86 }),
          text({ name: 'txtName', ...at(0, 102, 210, 32), ...middle }),
          note({ name: 'txtServer', ...at(0, 134, 210, 26), ...middle }),
          resultMark('win', { x: i ? 4 : 150, y: 0 }),
        ),
      ),
      text({ name: 'txtState', ...at(ROW / 2 - 70, 14, 140, 34), ...middle, fontSize: 24 }),
      piece('common/vs.png', at(ROW / 2 - 42, 52, 84, 67)),
      ribbon({ name: 'running', label: '比赛中', tone: 'jade', ...at(ROW / 2 - 70, 122, 140, 44) }),
      piece('common/line.png', at(20, 176, ROW - 40, 4)),
      text({ name: 'txtStake', ...at(24, 184, 230, 38), valign: 'middle' }),
      text({ name: 'txtOutcome', ...at(ROW - 314, 184, 290, 38), align: 'right', valign: 'middle' }),
    ),
  ),
);
