import { isGuess } from '../../../art';
import type { Part } from '../../../src/engine/scene';
import { allScenes } from '../../client/scenes';
import type { Missing } from '../../missing';
import { picturesInCode } from '../picturesInCode';

export const missing: Missing = async () => {
  const places = new Map(picturesInCode());
  const look = (part: Part, path: string) => {
    for (const value of Object.values(part.props)) {
      if (typeof value === 'string' && /\.(png|jpg)$/.test(value)) places.set(value, `the scene ${path}`);
    }
    for (const child of part.child) look(child, path);
  };
  for (const [path, file] of (await allScenes()).files) look(file, path);
  // Code may name a picture with words on it without its folder, which is that of the player's language.
  const undrawn = [...places].filter(([skin]) => isGuess(skin) && isGuess(`cn/${skin}`));
  return {
    'Pictures that nobody has drawn, so that their names decide what they show': undrawn.map(
      ([skin, place]) => `${skin} (${place})`,
    ),
  };
};
