import type { Node } from '../../engine/Node';
import { at, box, note, type Props, piece, plate, rows, several, signButton, text } from '../../uikit/kit';
import { head } from '../cells/headPart';
import { resultMark } from './resultMark';
import { teamCells } from './teamCells';

const ROW = { width: 620, height: 284 };
const NAME = 102;

/** The second one stands as in a mirror. */
const sides = [
  { result: 8, head: 66, name: 168, align: 'left', team: 8 },
  { result: 556, head: 466, name: 452 - NAME, align: 'right', team: 358 },
] as const;

/**
 * The fights of a match, team against team, each of which can be seen again: a list of 620. `showDuel` fills a row, and
 * `this.ask(row.btnRecord, ...)` plays it.
 */
export const duelRows = <const N extends string>(name: N, props: Props<Node>) =>
  rows(
    name,
    { ...props, width: ROW.width, rowHeight: ROW.height },
    several('sides', 2, (i) => {
      const { result, head: face, name: x, align, team } = sides[i];
      const line = { x, width: NAME, align, valign: 'middle' } as const;
      return box(
        { ...ROW, through: true },
        resultMark('result', { x: result, y: 10 }),
        head({ name: 'head', x: face, y: 6, scale: 0.8 }),
        text({ name: 'txtName', ...line, y: 8, height: 80, fontSize: 19, wrap: true, overflow: 'clip' }),
        note({ name: 'txtPower', ...line, y: 64, height: 26 }),
        teamCells('team', { x: team, y: 100, scale: 0.74, perRow: 3 }),
      );
    }),
    plate({ name: 'txtNo', ...at(264, 102, 92, 36) }),
    piece('common/vs.png', at(270, 14, 80, 64)),
    signButton('play', { name: 'btnRecord', x: 275, y: 168, width: 70, height: 70 }),
  );
