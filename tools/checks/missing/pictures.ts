import { isGuess } from '../../../art';
import { brought } from '../../../art/features';
import type { Part } from '../../../src/engine/scene';
import { allScenes } from '../../client/scenes';
import type { Missing } from '../../missing';
import { picturesInCode } from '../picturesInCode';

/** Whoever packs an app puts it in. */
const PACKED = 'images/sample.png';

export const missing: Missing = async () => {
  const places = new Map(picturesInCode());
  const look = (part: Part, path: string) => {
    for (const value of Object.values(part.props)) {
      if (typeof value === 'string' && /\.(png|jpg)$/.test(value)) places.set(value, `the scene ${path}`);
    }
    for (const child of part.child) look(child, path);
  };
  for (const [path, file] of (await allScenes()).files) look(file, path);
  // Code may leave out the folder: that of the player's language, or of the look that a small game wears.
  const drawn = brought.pictures.names();
  const undrawn = [...places].filter(
    ([skin]) => skin !== PACKED && isGuess(skin) && !drawn.some((name) => name.endsWith(`/${skin}`)),
  );
  return {
    'Pictures that nobody has drawn, so that their names decide what they show': undrawn.map(
      ([skin, place]) => `${skin} (${place})`,
    ),
  };
};
