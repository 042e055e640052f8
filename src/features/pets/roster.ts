import { owns } from '../../gamekit/bags/owns';
import type { PetInfo } from '../../net/records';

const AWAKE = 1;
export const isAwake = ({ status }: Pick<PetInfo, 'status'>) => status === AWAKE;

/** Those who are awake come first, then the server's order holds. */
export const sorted = (pets: readonly PetInfo[]) => pets.toSorted((a, b) => b.status - a.status || a.order - b.order);

/** The one that is awake and stands last, or the first of all who sleep. */
export const firstChosen = (pets: readonly PetInfo[]): PetInfo | undefined => pets.findLast(isAwake) ?? pets[0];

/** The player has what it takes. */
export const canWake = ({ activeItem }: Pick<PetInfo, 'activeItem'>) => owns(activeItem.id, activeItem.cnt);

/** Who fights, then all others who could. */
export const fightersFirst = (pets: readonly PetInfo[], fighting: number) => {
  const rank = ({ petID, status }: PetInfo) => (petID === fighting ? 2 : status);
  return pets.toSorted((a, b) => rank(b) - rank(a));
};
