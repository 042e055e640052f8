import { box, piece } from '../../uikit/kit';
import { heroRankItem } from '../widgets/parts';

type Place = (slot: number) => { x: number; y: number };

/** Three in a row, below each other the places from 1 on. */
const inThrees: Place = (slot) => ({ x: ((slot - 1) % 3) * 167, y: Math.floor((slot - 1) / 3) * 164 });

/** As they stand in a fight: two in front, and below them the four behind. 512 wide. */
export const inRows =
  (rowHeight: number): Place =>
  (slot) =>
    slot <= 2 ? { x: 134 * slot, y: 0 } : { x: 134 * (slot - 3), y: rowHeight };

/** Where the heroes of a line-up stand, each with what shows that nobody does: hero1 and imgGrid1 to hero6 and imgGrid6. */
export const heroPlaces = (x: number, y: number, placeOf = inThrees) => {
  const slot = <const G extends string, const H extends string>(number: number, empty: G, hero: H) =>
    box(
      { x: x + placeOf(number).x, y: y + placeOf(number).y },
      piece('common/cell_empty.png', { name: empty, width: 110, height: 110 }),
      heroRankItem({ name: hero }),
    );
  return [
    slot(1, 'imgGrid1', 'hero1'),
    slot(2, 'imgGrid2', 'hero2'),
    slot(3, 'imgGrid3', 'hero3'),
    slot(4, 'imgGrid4', 'hero4'),
    slot(5, 'imgGrid5', 'hero5'),
    slot(6, 'imgGrid6', 'hero6'),
  ] as const;
};
