import { storage } from '../../engine/storage';

/** A value that a game keeps on this device, and which ones it can have. */
export interface Kept<T> {
  first: T;
  isValid(value: unknown): value is T;
}

/** Whole numbers, from the first one on. */
export const between = (from: number, to: number, first = from): Kept<number> => ({
  first,
  isValid: (value): value is number => Number.isInteger(value) && Number(value) >= from && Number(value) <= to,
});

/**
 * A number that outlives the page: `const cleared = storedNumber('planeWarId', between(0, 24))`. Where none is stored, or
 * something that it can't be, it is the first one again.
 */
export const storedNumber = (key: string, { first, isValid }: Kept<number>) => ({
  get value() {
    const text = storage.get(key);
    // An empty text would count as 0.
    const value = text?.trim() ? Number(text) : undefined;
    return isValid(value) ? value : first;
  },
  set value(value) {
    storage.set(key, String(value));
  },
});

/**
 * Several values in one text: `storedRecord('Role', { chapter: between(1, 50), copper: between(0, 1e9, 500) })`. What is
 * damaged falls back by itself, and the others stay.
 */
export const storedRecord = <T extends object>(key: string, kept: { readonly [K in keyof T]: Kept<T[K]> }) => ({
  read(): T {
    const found = recordIn(storage.get(key));
    const entries = Object.entries<Kept<unknown>>(kept as Record<string, Kept<unknown>>);
    return Object.fromEntries(
      entries.map(([name, { first, isValid }]) => [name, isValid(found[name]) ? found[name] : structuredClone(first)]),
    ) as T;
  },
  write: (value: T) => storage.set(key, JSON.stringify(value)),
});

function recordIn(text = ''): Readonly<Record<string, unknown>> {
  try {
    const value = JSON.parse(text);
    // Some wrote it as a text inside a text.
    return Object(typeof value === 'string' ? JSON.parse(value) : value);
  } catch {
    return {};
  }
}
