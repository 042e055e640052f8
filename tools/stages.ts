import { existsSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { filesEnding, root } from './project';

/**
 * The parts in which the client's code comes: for the login, for the first quarter of an hour, the rest, and the small games,
 * which come only when they are chosen.
 */
export const stages = ['first', 'more', 'rest', 'games'] as const;
export type Stage = (typeof stages)[number];

/** Where each begins. What their imports lead to belongs to them as well. */
const beginnings: Record<Stage, () => string[]> = {
  first: () => [
    join(root, 'src/page.ts'),
    ...filesEnding('/index.ts', 'src/boot'),
    ...filesEnding('/adapter.ts', 'src/features/hosts'),
  ],
  more: () => [
    join(root, 'src/game.ts'),
    ...filesEnding('/index.ts', 'src/gamekit'),
    ...filesEnding('/early.ts', 'src/features'),
  ],
  // Apps with mini-games are there before the login, and say nothing until the player buys, shares or writes.
  rest: () => [...filesEnding('/index.ts', 'src/features'), ...filesEnding('/install.ts', 'src/features/hosts')],
  games: () => filesEnding('/begin.ts', 'src/features/minigames'),
};

/** What is surely there before each of them. Small games are played while nobody needs the rest. */
export const earlier: Record<Stage, readonly Stage[]> = {
  first: [],
  more: ['first'],
  rest: ['first', 'more'],
  games: ['first', 'more'],
};

const imported = /^(?:import|export) (?!type )(?:[^'"()]*? from )?'(\.[^']+)'/gm;

/** The code that is there when a stage and all above it have come, as text by its files. */
export const codeUntil = (stage: Stage) => codeOf(stages.slice(0, stages.indexOf(stage) + 1));

function codeOf(parts: readonly Stage[]): ReadonlyMap<string, string> {
  const code = new Map<string, string>();
  const files = parts.flatMap((one) => beginnings[one]());
  for (let file = files.pop(); file; file = files.pop()) {
    if (code.has(file)) continue;
    const text = readFileSync(file, 'utf8');
    code.set(file, text);
    for (const [, path] of text.matchAll(imported)) {
      const module = join(dirname(file), path);
      files.push(...[`${module}.ts`, `${module}/index.ts`].filter(existsSync));
    }
  }
  return code;
}

const chinese = /'[^'\n]*\p{Script=Han}[^'\n]*'|`[^`]*\p{Script=Han}[^`]*`/gu;

/** All Chinese texts in it, without their line breaks ... */
export const textsUntil = (stage: Stage) => textsIn(codeUntil(stage));
/** ... and those that one stage needs by itself. */
export const textsOf = (stage: Stage) => textsIn(codeOf([stage]));

const textsIn = (code: ReadonlyMap<string, string>) =>
  [...code.values()]
    .flatMap((text) => text.match(chinese) ?? [])
    .map((text) => text.replace(/\\[rn]|[\r\n]/g, ''))
    .join('\n');
