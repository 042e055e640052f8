import { set } from './set';

const resets: (() => void)[] = [];

/** Makes the one object of a class that everybody reads: `export const Settings = store(class { volume = 1; });` */
export function store<T extends object>(type: new () => T): T {
  const one = new type();
  resets.push(() => set(one, new type()));
  return one;
}

/** Whatever a module keeps besides its stores is dropped with them. */
export const onReset = (run: () => void) => {
  resets.push(run);
};

/** Every store is as it was when the code loaded. For tests. */
export function resetStores() {
  for (const reset of resets) reset();
}
