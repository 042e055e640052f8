import type { GridData } from '../../../gamekit/cells/GridData';

const RED = 6;
/** What is beyond red counts as red. */
const SUPREME = 7;

/** What stays in a list when the player looks for something: `datas.filter((item) => BagFilter.filter1(6, item))` */
export const BagFilter = {
  /** By the colour of its rarity. */
  filter1: (colour: number, entry: Pick<GridData, 'getColor'>) =>
    entry.getColor() === colour || (colour === RED && entry.getColor() === SUPREME),
  /** By camp. What belongs to none is not looked for. */
  filter2: (camp: number, entry: Pick<GridData, 'camp'>) => entry.camp !== 0 && entry.camp === camp,
};
