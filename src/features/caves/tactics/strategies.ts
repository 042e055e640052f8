import type { DataHero } from '../../../gamekit/cells/GridData';
import type { CaveBufferInfo } from '../../../net/records';

/** Whom a strategy is for. */
const For = { CAMP: 1, JOB: 2, HERO: 3 } as const;

/** Of whom it is: everybody, a camp, a job, or one hero by his name. */
export function helps({ condition, buffTypeIcon, argName }: CaveBufferInfo, { camp, job, name }: DataHero) {
  if (condition === For.CAMP) return camp === buffTypeIcon;
  if (condition === For.JOB) return job === buffTypeIcon;
  return condition !== For.HERO || name === argName;
}
