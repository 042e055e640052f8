/**
 * What can be made to happen on purpose, since nothing here happens by chance. A family declares its switches:
 *
 *     export const shop = switches('shop', {
 *       closed: { about: 'The shop has no goods', value: false },
 *       restock: { about: 'All goods are there again', run: () => ... },
 *     });
 *
 * and reads `shop.closed`. Tests set it (`shop.closed = true`), and players do on the page /practice. What stands in the
 * game's address (`?shop.closed=true`) is only for the player who has come by it.
 */
export type Value = boolean | number | string;

interface Setting<V extends Value = Value> {
  about: string;
  value: V;
  choices?: readonly V[];
}
interface Action {
  about: string;
  run(): void;
}

type Widened<V> = V extends boolean ? boolean : V extends number ? number : V extends string ? string : never;
type Switches<S> = { -readonly [K in keyof S]: S[K] extends { value: infer V } ? Widened<V> : () => void };

const settings = new Map<string, Setting>();
const actions = new Map<string, Action>();
const values = new Map<string, Value>();

/** What somebody has asked for in the address by which he has come. For him it comes before what was turned for all. */
export type OwnSwitches = ReadonlyMap<string, Value>;
let own: OwnSwitches | undefined;

export const switchesIn = (query: URLSearchParams): OwnSwitches =>
  new Map(
    [...query].flatMap(([name, text]) => {
      const value = valueIn(name, text);
      return value === undefined ? [] : [[name, value]];
    }),
  );

/** While it runs, switches stand as they do for somebody: `withSwitches(player.switches, () => ...)` */
export function withSwitches<T>(theirs: OwnSwitches | undefined, run: () => T): T {
  if (theirs === own) return run();
  const before = own;
  own = theirs;
  try {
    return run();
  } finally {
    own = before;
  }
}
/** The same for what comes later. */
export function keepingSwitches(run: () => void) {
  const mine = own;
  return () => withSwitches(mine, run);
}

export function switches<S extends Record<string, Setting | Action>>(family: string, all: S): Switches<S> {
  const result = {};
  for (const [word, one] of Object.entries(all)) {
    const name = `${family}.${word}`;
    if ('run' in one) {
      actions.set(name, one);
      Object.defineProperty(result, word, { value: one.run });
    } else {
      settings.set(name, one);
      Object.defineProperty(result, word, {
        get: () => own?.get(name) ?? values.get(name) ?? one.value,
        set: (value: Value) => values.set(name, value),
      });
    }
  }
  return result as Switches<S>;
}

export const resetSwitches = () => values.clear();

/** For the page: everything there is to switch, as it stands. */
export const listSwitches = () => [
  ...[...settings].map(([name, { about, value, choices }]) => ({
    name,
    about,
    choices,
    value: values.get(name) ?? value,
  })),
  ...[...actions].map(([name, { about }]) => ({ name, about })),
];

const turning: (() => void)[] = [];
/** Runs when a switch was turned: anything may have happened. */
export const whenTurned = (run: () => void) => {
  turning.push(run);
};

/** Sets a switch from text, or does what an action stands for. False when there is no such switch or value. */
export function turn(name: string, text: string): boolean {
  const isTurned = set(name, text);
  if (isTurned) for (const run of turning) run();
  return isTurned;
}

function set(name: string, text: string): boolean {
  if (!settings.has(name)) {
    actions.get(name)?.run();
    return actions.has(name);
  }
  const value = valueIn(name, text);
  if (value !== undefined) values.set(name, value);
  return value !== undefined;
}

/** Nothing when there is no such setting, or it can't be that. */
function valueIn(name: string, text: string): Value | undefined {
  const setting = settings.get(name);
  const value = setting && parse(text, setting.value);
  return value !== undefined && setting?.choices?.includes(value) === false ? undefined : value;
}

function parse(text: string, like: Value): Value | undefined {
  if (typeof like === 'string') return text;
  if (typeof like === 'number') return text.trim() && Number.isFinite(Number(text)) ? Number(text) : undefined;
  return text === 'true' ? true : text === 'false' ? false : undefined;
}
