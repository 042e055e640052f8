import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path/posix';
import { filesEnding, remembered, root } from '../project';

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
export const codeUntil = (stage: Stage) => codeOf(...stages.slice(0, stages.indexOf(stage) + 1));

const codeOf = remembered((...parts: Stage[]): ReadonlyMap<string, string> => {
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
});

/** Data is written down where the workshop draws, beside the code that loads it. What small games load comes with them. */
function dataBeside(code: ReadonlyMap<string, string>, stage: Stage) {
  const folders = new Set([...code.keys()].map((file) => dirname(file)));
  return [...folders]
    .filter((folder) => existsSync(join(folder, 'begin.ts')) === (stage === 'games'))
    .flatMap((folder) => readdirSync(folder).map((name) => join(folder, name)))
    .filter((file) => file.endsWith('.art.ts'))
    .map((file) => readFileSync(file, 'utf8'))
    .filter((text) => text.includes('export const files'));
}

/** Whom the player hears by then, besides the code: the login's services, and the game server. */
const servers: Partial<Record<Stage, string>> = { first: 'practice/servers', more: 'practice' };
const saidByServers = (folder: string) =>
  filesEnding('.ts', folder)
    .filter((file) => !file.endsWith('.test.ts'))
    .map((file) => readFileSync(file, 'utf8'));

const chinese = /'[^'\n]*\p{Script=Han}[^'\n]*'|`[^`]*\p{Script=Han}[^`]*`/gu;
/** Long texts stand on several lines. */
const seam = /'\s*\+\s*'/g;

/** All Chinese texts in the code, without their line breaks ... */
export const textsUntil = remembered((stage: Stage) => textsIn([...codeUntil(stage).values()]));
/** ... and those that the player may read from one stage on, whoever says them. */
export const textsOf = remembered((stage: Stage) => {
  const code = codeOf(stage);
  const folder = servers[stage];
  return textsIn([...code.values(), ...dataBeside(code, stage), ...(folder ? saidByServers(folder) : [])]);
});

const textsIn = (code: readonly string[]) =>
  code
    .flatMap((text) => text.replace(seam, '').match(chinese) ?? [])
    .map((text) => text.replace(/\\[rn]|[\r\n]/g, ''))
    .join('\n');
