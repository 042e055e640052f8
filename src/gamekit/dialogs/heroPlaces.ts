import { box, piece } from '../../uikit/kit';
import { heroRankItem } from '../widgets/parts';

/** Three in a row, below each other the places from 1 on. */
const place = (slot: number, x: number, y: number) => ({
  x: x + ((slot - 1) % 3) * 167,
  y: y + Math.floor((slot - 1) / 3) * 164,
});

/** Where the heroes of a line-up stand, each with what shows that nobody does: hero1 and imgGrid1 to hero6 and imgGrid6. */
export const heroPlaces = (x: number, y: number) => {
  const slot = <const G extends string, const H extends string>(number: number, empty: G, hero: H) =>
    box(
      place(number, x, y),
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
