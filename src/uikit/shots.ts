/** Makes something to be seen; the picture is taken when it is done and the stage has come to rest. */
type Show = () => unknown;

const all = new Map<string, Show>();

/**
 * Names what `npm run shot -- NAME` can show besides single panels: `shots({ fight: () => BattlePlayer.play(sample) })`.
 * Call it only in files that end with `.shots.ts`: they are no part of the game.
 */
export function shots(entries: Record<string, Show>) {
  for (const [name, show] of Object.entries(entries)) all.set(name, show);
}

export const shotNamed = (name: string) => all.get(name);
export const shotNames = () => [...all.keys()];
