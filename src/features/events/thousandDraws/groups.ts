import { thingOf } from '../../../gamekit/draws/drawnThing';
import { type DrawResultInfo, HeroBriefInfo } from '../../../net/records';

export const GROUPS = 3;
/** Drawn at once, and kept together. */
export const MEMBERS = 10;

const worth = (result: DrawResultInfo) => {
  const thing = thingOf(result);
  return thing instanceof HeroBriefInfo ? thing : { star: 0, zhandouli: 0 };
};

/** Who has more stars comes first, and among those who is stronger. */
export const bestFirst = (results: readonly DrawResultInfo[]) =>
  results.toSorted((a, b) => worth(b).star - worth(a).star || worth(b).zhandouli - worth(a).zhandouli);
