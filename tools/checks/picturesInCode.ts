import { readFileSync } from 'node:fs';
import { filesEnding, inProject, remembered } from '../project';

/** Sheets of figures lie elsewhere. */
const pictureName = /['"`]((?!res\/spine)(?:[\w-]+\/)+[\w-]+\.(?:png|jpg))['"`]/g;

/** Pictures that the client's code names in one piece, each with the file that does. */
export const picturesInCode = remembered((): ReadonlyMap<string, string> => {
  const files = filesEnding('.ts', 'src').filter((file) => !/\.(art|draw|test|bench|scene|shots)\.ts$/.test(file));
  return new Map(
    files.flatMap((file) =>
      [...readFileSync(file, 'utf8').matchAll(pictureName)].map(([, name]) => [name, inProject(file)] as const),
    ),
  );
});
