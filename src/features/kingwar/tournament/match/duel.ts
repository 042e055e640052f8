/*
 * Builds the picture of a match as a part that scenes can place under a name of their own. Both
 * sides come from one function that mirrors everything for the right one, and a single row of tabs
 * chooses the team for both. It holds no data; a `DuelView` fills it.
 */
import { GridPreset } from '../../../../data/GridPreset';
import type { Node } from '../../../../engine/Node';
import {
  at,
  box,
  grid,
  group,
  head,
  middle,
  note,
  type Props,
  piece,
  resultMark,
  several,
  tabRow,
  text,
} from '../../../../gamekit/kit';

/**
 * The sides stand at 16 and 364, which leaves 8 between them and 16 at either edge of the 720.
 */
const CARD = 340;
const CELL = 110;
/**
 * A cell of 110 takes up 90.2 on screen.
 */
const SIZE = 0.82;

/** Where they stand in the left team, from the middle outwards; the right one mirrors it. */
const places = [
  [124, 264],
  [124, 62],
  [6, 320],
  [6, 215],
  [6, 110],
  [6, 5],
] as const;
/**
 * The dark ground reaches 12 beyond this at the sides and 14 above and below.
 */
const TEAM = { width: 222, height: 416 };

/**
 * Index 0 is the left side. `DUEL` is declared further down, which works because this runs only
 * once `duel` is called.
 */
const side = (i: number) =>
  box(
    { x: i ? 364 : 16, width: CARD, height: DUEL.height, through: true },
    piece('common/panel_slim.png', { width: CARD, height: 176 }),
    head({ name: 'head', x: i ? CARD - 122 : 18, y: 20, scale: 0.94 }),
    text({ name: 'txtName', ...at(i ? 20 : 144, 18, 176, 34), valign: 'middle', fontSize: 24 }),
    note({ name: 'txtServer', ...at(i ? 20 : 144, 52, 176, 28), valign: 'middle', fontSize: 20 }),
    piece('common/icon_power.png', at(i ? 18 : 142, 84, 28, 28)),
    text({ name: 'txtPower', ...at(i ? 50 : 174, 82, 146, 32), valign: 'middle' }),
    text({ name: 'txtCheers', ...at(24, 126, CARD - 48, 32), ...middle, fontSize: 20 }),
    group(
      'team',
      { x: i ? CARD - 12 - TEAM.width : 12, y: 256, ...TEAM, through: true },
      piece('common/inset_dark.png', { ...at(-12, -14, TEAM.width + 24, TEAM.height + 28), alpha: 0.8 }),
      several('cells', 6, (place) => {
        // Mirroring subtracts the scaled width too: x 124 becomes 222 - 124 - 90.2 = 7.8, and x 6
        // becomes 125.8.
        const [x, y] = places[place];
        return box(
          { x: i ? TEAM.width - x - CELL * SIZE : x, y, scale: SIZE, width: CELL, height: CELL },
          grid({ name: 'hero', type: GridPreset.HERO2 }),
        );
      }),
    ),
    resultMark('win', { x: i ? CARD - 140 : 84, y: 70 }),
  );

export const DUEL = { width: 720, height: 690 };

/** Both players of a match, with one of their teams at a time: `new DuelView(ui.duel).show(players, win)`. 720 by 690. */
export const duel = <const N extends string>(name: N, props: Props<Node>) =>
  group(
    name,
    { ...DUEL, through: true, ...props },
    several('sides', 2, side),
    tabRow('teams', { x: 80, y: 182, width: 560 }, '队伍1', '队伍2', '队伍3'),
    piece('common/vs.png', at(290, 400, 140, 112)),
  );
