import { several } from '../../engine/scene';
import { box, piece } from '../../uikit/kit';
import { heroRankItem } from '../widgets/parts';

type Place = (i: number) => { x: number; y: number };

const inThrees: Place = (i) => ({ x: (i % 3) * 167, y: Math.floor(i / 3) * 164 });

/** As they stand in a fight: two in front, and below them the four behind. 512 wide. */
export const inRows =
  (rowHeight: number): Place =>
  (i) =>
    i < 2 ? { x: 134 * (i + 1), y: 0 } : { x: 134 * (i - 2), y: rowHeight };

/** Where the six heroes of a line-up stand: `ui.places[0].hero`, or in his place `ui.places[0].empty`. */
export const heroPlaces = (x: number, y: number, placeOf = inThrees) =>
  several('places', 6, (i) =>
    box(
      { x: x + placeOf(i).x, y: y + placeOf(i).y },
      piece('common/cell_empty.png', { name: 'empty', width: 110, height: 110 }),
      heroRankItem({ name: 'hero' }),
    ),
  );
