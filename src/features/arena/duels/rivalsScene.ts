import { at, gold, head, moneyItem, note, piece, smallButton, text } from '../../../gamekit/kit';
import { opponentsScene } from '../opponentsScene';

/** Single players against whom the player can fight, `count` of them in sight. */
export const rivalsScene = (path: string, count: number) =>
  opponentsScene(
    path,
    { count, rowHeight: 126 },
    [
      head({ name: 'head', x: 14, y: 12, scale: 0.92 }),
      text({ name: 'txtName', ...at(132, 12, 250, 36), valign: 'middle', fontSize: 26 }),
      piece('common/icon_power.png', at(130, 51, 28, 28)),
      text({ name: 'txtZDL', ...at(164, 50, 210, 32), valign: 'middle', color: gold }),
      note({ name: 'txtJiFen', ...at(132, 84, 250, 30), valign: 'middle', fontSize: 20 }),
      smallButton({ name: 'btnFight', label: '战斗', x: 400, y: 34 }),
    ],
    (end) => [
      moneyItem({ name: 'daoju', x: 420, y: 64 }),
      note({ name: 'txtFree', ...at(46, end, 250, 76), valign: 'middle', fontSize: 20, wrap: true }),
    ],
  );
