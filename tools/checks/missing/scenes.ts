/*
 * Walks the tree of each scene and reports the classes that its parts name as their `runtime` but
 * that are not among the engine's known widgets.
 */
import type { Part } from '../../../src/engine/scene';
import { knownWidgets } from '../../../src/engine/view';
import { allScenes } from '../../client/scenes';
import type { Missing } from '../../missing';

export const missing: Missing = async () => {
  const known = new Set(knownWidgets());
  const classes = new Map<string, string>();
  const look = (part: Part, path: string) => {
    // A class that several scenes place is reported once, with the last of them, since a later
    // `set` replaces the path. Parts without a `runtime` need no class.
    if (part.runtime && !known.has(part.runtime)) classes.set(part.runtime, path);
    for (const child of part.child) look(child, path);
  };
  for (const [path, file] of (await allScenes()).files) look(file, path);
  return {
    'Classes that scenes place and nobody has defined': [...classes].map(([name, path]) => `${name} (${path})`),
  };
};
