import { onReset } from '../engine/store';

let isLoading = true;
const backs: (() => void)[] = [];

/** What features enter while the code loads. Only tests and pictures enter more after that, until `forgetLater`. */
export class Entered<T> {
  private atLoad: T;

  constructor(private now: T) {
    this.atLoad = now;
    backs.push(() => {
      this.now = this.atLoad;
    });
  }

  get all() {
    return this.now;
  }
  set all(all: T) {
    this.now = all;
    if (isLoading) this.atLoad = all;
  }
}

/** Everything that features enter is as it was when the code had loaded. From then on a name may be filled anew. */
function forgetLater() {
  isLoading = false;
  for (const back of backs) back();
}
onReset(forgetLater);

/** More of the code is about to load, for a test that needs more of it than those before. */
export function loadMore() {
  isLoading = true;
}

/** Things by name, one for each. `kind` is what the names are, for the complaint when two take the same. */
export class Register<T> {
  private readonly entered = new Entered<ReadonlyMap<string, T>>(new Map());

  constructor(private readonly kind: string) {}

  get names() {
    return [...this.entered.all.keys()];
  }
  has(name: string | number) {
    return this.entered.all.has(String(name));
  }
  get(name: string | number) {
    return this.entered.all.get(String(name));
  }
  /** What follows from each of them, worked out again only when there are others. */
  list<R>(from: (one: T, name: string) => R): () => readonly R[] {
    let known: ReadonlyMap<string, T> | undefined;
    let list: readonly R[] = [];
    return () => {
      const { all } = this.entered;
      if (all !== known) list = [...all].map(([name, one]) => from(one, name));
      known = all;
      return list;
    };
  }

  add(more: Readonly<Record<string, T>>) {
    const taken = Object.keys(more).find((name) => this.has(name));
    if (isLoading && taken !== undefined) throw new Error(`Two features fill ${this.kind} ${taken}`);
    this.entered.all = new Map([...this.entered.all, ...Object.entries(more)]);
  }
}

type Answer<Asked extends unknown[], T> = (...asked: Asked) => T;

/** A question that several answer: `cityFiles.add(() => ['main/bg.jpg'])`. Asking gives all answers: `cityFiles().flat()` */
export function several<Asked extends unknown[], T>() {
  const answers = new Entered<readonly Answer<Asked, T>[]>([]);
  return Object.assign((...asked: Asked) => answers.all.map((answer) => answer(...asked)), {
    add(answer: Answer<Asked, T>) {
      answers.all = [...answers.all, answer];
    },
  });
}

/** True as soon as one of those who take part says so: `isCityHeld.when(() => Guide.isRunning)` */
export function condition<Asked extends unknown[] = []>() {
  const answers = several<Asked, boolean>();
  return Object.assign((...asked: Asked) => answers(...asked).includes(true), { when: answers.add });
}
