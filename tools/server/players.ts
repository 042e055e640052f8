import { existsSync, readFileSync, renameSync, writeFileSync } from 'node:fs';

/** Players' states by account. A player may be called like something that every object has. */
export type Players = Map<string, Record<string, unknown>>;

const isState = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

function read(file: string): Players {
  if (!existsSync(file)) return new Map();
  try {
    const players: unknown = JSON.parse(readFileSync(file, 'utf8'));
    if (isState(players) && Object.values(players).every(isState)) return new Map(Object.entries(players)) as Players;
  } catch (error) {
    // A file that nobody may read is not a damaged one.
    if (!(error instanceof SyntaxError)) throw error;
  }
  const aside = `${file}.${Date.now()}.damaged`;
  renameSync(file, aside);
  console.error(`${file} is damaged. It is kept as ${aside}, and all players begin anew.`);
  return new Map();
}

/** The players in a file, and how they get there. What can't be written is said once, and the game goes on. */
export function openPlayers(file?: string) {
  const players: Players = file ? read(file) : new Map();
  let written = '';
  let isFailing = false;
  return {
    players,
    write() {
      if (!file) return;
      const text = JSON.stringify(Object.fromEntries(players), null, 2);
      if (text === written) return;
      try {
        writeFileSync(`${file}.part`, text);
        renameSync(`${file}.part`, file);
        written = text;
        isFailing = false;
      } catch (error) {
        if (!isFailing) console.error(`The players are not saved: ${error}`);
        isFailing = true;
      }
    },
  };
}
