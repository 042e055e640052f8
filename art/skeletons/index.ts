// Answers every skeleton that the client asks for. Figures come from their body's look, effects from a table of names.
import { costumes } from '../costumes';
import { brought } from '../features';
import { commoners, heroes, strangerBodies } from '../people';
import { rendered, renderedTight } from '../render';
import { beast, beasts, isBeast } from './beast';
import { barricade } from './effects/objects';
import { effectNames, effectOf } from './effects/rules';
import { hero } from './hero';
import { drawSheet, type Rig, skeletonFile } from './rig';
import { townsfolk } from './townsfolk';

function rigOf(folder: string, name: string): Rig {
  const own = brought.figures.get(folder ? `${folder}/${name}` : name);
  if (own) return own();
  const [, person] = /people(\d)$/.exec(name) ?? [];
  if (folder === 'city' && person) return townsfolk(Number(person));
  if (folder !== 'hero' && !(folder === 'miniGame' && /^\d{5,6}$/.test(name))) return effectOf(folder, name);
  if (name === '20018') return barricade();
  return isBeast(name) ? beast(name) : hero(name);
}

const townsfolkNames = [1, 2, 3, 4].map((number) => `city/mian_people${number}`);

/** The walls of the battlefield, a scout, and who else has no name. */
const nameless = [20018, 204018, ...strangerBodies, ...commoners];

/** All figures that there are, by their paths under `res/spine/`. */
export const figureNames = () => [
  ...[...[...heroes, ...costumes].map(({ body }) => body), ...beasts, ...nameless].map((body) => `hero/${body}`),
  ...townsfolkNames,
  ...effectNames(),
  ...brought.figures.names(),
];

export interface SkeletonResource {
  type: string;
  bytes(): Promise<Uint8Array> | Uint8Array;
  tight?(): Promise<Uint8Array>;
}

/** The `.sk` file and the `.png` sheet of any figure or effect. */
export function skeletonResource(path: string): SkeletonResource | undefined {
  const [, folder = '', name, ending] = /^res\/(?:spine|cg)\/(?:(.+)\/)?([^/]+)\.(sk|png)$/.exec(path) ?? [];
  if (!name) return undefined;
  const rig = () => rigOf(folder, name);
  if (ending === 'sk') {
    return {
      type: 'application/json',
      bytes: () => new TextEncoder().encode(JSON.stringify(skeletonFile(rig(), name))),
    };
  }
  const packing = /^(hero|skill|host)\b/.test(folder) ? 'moving' : 'webp';
  return {
    type: 'image/webp',
    bytes: () => rendered(drawSheet(rig()), packing),
    tight: () => renderedTight(drawSheet(rig()), packing),
  };
}
