/**
 * What can be made to happen on purpose, since nothing here happens by chance. A family declares its switches:
 *
 *     export const shop = switches('shop', {
 *       closed: { about: 'The shop has no goods', value: false },
 *       restock: { about: 'All goods are there again', run: () => ... },
 *     });
 *
 * and reads `shop.closed`. Tests set it (`shop.closed = true`), players do on the page /practice, and both can in the
 * game's address (`?shop.closed=true`).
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
        get: () => values.get(name) ?? one.value,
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
  const setting = settings.get(name);
  if (!setting) {
    actions.get(name)?.run();
    return actions.has(name);
  }
  const value = parse(text, setting.value);
  if (value === undefined || (setting.choices && !setting.choices.includes(value))) return false;
  values.set(name, value);
  return true;
}

function parse(text: string, like: Value): Value | undefined {
  if (typeof like === 'string') return text;
  if (typeof like === 'number') return text.trim() && Number.isFinite(Number(text)) ? Number(text) : undefined;
  return text === 'true' ? true : text === 'false' ? false : undefined;
}
