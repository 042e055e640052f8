import type { Part, SceneFile } from '../../src/engine/scene';

/** Every picture that scenes name, as they name it: "common/panel.png". */
export function skinsIn(files: Iterable<SceneFile>): string[] {
  const skins = new Set<string>();
  const look = (part: Part) => {
    for (const value of Object.values(part.props)) {
      if (typeof value === 'string' && /\.(png|jpg)$/.test(value)) skins.add(value);
    }
    part.child.forEach(look);
  };
  for (const file of files) look(file);
  return [...skins].sort();
}
