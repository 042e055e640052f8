import { PLACES } from '../../gamekit/fights/teams';

export interface Standing {
  /** Who was drafted and fights. */
  heroes: number;
  pets: number;
  /** Somebody can be chosen now. */
  isOffered: boolean;
  isOver: boolean;
  canReset: boolean;
}

export const isWhole = ({ heroes, pets }: Pick<Standing, 'heroes' | 'pets'>) => heroes === PLACES && pets > 0;

/** What the battlefield shows, and whether there may be more to choose from: the server answers only if there is. */
export function phaseOf(standing: Standing) {
  const { heroes, pets, isOffered, isOver, canReset } = standing;
  const isNew = !heroes && !pets;
  const isReady = isWhole(standing);
  const drafts = !isReady && (isOffered || (!isNew && heroes < PLACES));
  return {
    drafts,
    tellsTotals: !drafts && (isNew || isReady),
    begins: isNew && !drafts,
    fights: isReady && !(isOver && canReset),
    resets: isReady && isOver && canReset,
    asks: !isNew,
  };
}
