/*
 * Finds exported constants made with `entry` or `entries` on which no line of the client's code
 * calls `fill`. It reads the code as text, without running it, and goes by names alone: a constant
 * counts as filled if its name is filled in whatever file.
 */
import { readFileSync } from 'node:fs';
import type { Missing } from '../../missing';
import { filesEnding, inProject } from '../../project';

export const missing: Missing = () => {
  const files = filesEnding('.ts', 'src').filter((file) => !/\.(test|shots|bench)\.ts$/.test(file));
  const code = files.map((file) => ({ file, text: readFileSync(file, 'utf8') }));
  // This has to be gathered from all files before the first constant is judged, because one file
  // may fill what another declares. A call counts only where it begins its line, after spaces at
  // most.
  const filled = new Set(code.flatMap(({ text }) => [...text.matchAll(/^ *(\w+)\.fill\(/gm)].map(([, name]) => name)));
  return {
    'Ways into features that nobody fills': code.flatMap(({ file, text }) =>
      [...text.matchAll(/^export const (\w+) = (entry|entries)\b/gm)].flatMap(([, name]) =>
        filled.has(name) ? [] : [`${name} (${inProject(file)})`],
      ),
    ),
  };
};
