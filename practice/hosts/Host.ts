import type { Global } from '../../src/base/Global';
import type { PlatformManager } from '../../src/boot/PlatformManager';

/** How a function of the host answers, when somebody wants to see what comes of that. */
export const moods = ['agrees', 'refuses', 'fails', 'is late', 'is silent', 'is missing'] as const;
export type Mood = (typeof moods)[number];

type Run = (...given: never[]) => unknown;
/** What a function does when it is called, and what it does instead when it refuses. */
export type Offer = Run | { agrees: Run; refuses: Run };

/** The page in which the game runs, with what the game puts into it. */
export interface GamePage {
  Global: typeof Global;
  PlatformManager: typeof PlatformManager;
  enterGame(login: string): void;
  exitGame(): void;
}

/** What a host stands on: the page around the game, or a test. */
export interface Ground {
  page: GamePage;
  /** The address of the practice server, with a slash at its end. */
  server: string;
  /** Who plays. */
  account: string;
  /** What the host knows of the player, from one visit to the next. */
  known: Record<string, number>;
  channel: string;
  app: string;
  lang: string;
  after(ms: number, run: () => void): void;
  /** Tells the practice server something, as the publisher's own server would. */
  tellServer(path: string): Promise<unknown>;
  /** Opens the cashier for a purchase, and tells whether the player has paid. */
  openCashier(purchase: Readonly<Record<string, string | number>>, done?: (isPaid: boolean) => void): void;
}

/** What a kind of host has. */
export interface Furniture {
  /** Functions that stand in the page by their names, or in an object there, as `wx.share` does ... */
  functions?: Readonly<Record<string, Offer>>;
  /** ... and methods of an object that the game makes for itself. */
  methods?: Readonly<Record<string, Offer>>;
  /** Puts whatever else there is into the page. `call` is for the methods. */
  furnish?(call: (method: string, ...given: unknown[]) => unknown): Readonly<Record<string, unknown>>;
  /** Its script has the last word before the game starts. */
  beforeGame(): void;
  /** What it tells by itself. */
  reports: Readonly<Record<string, () => void>>;
}

export interface HostPlan {
  name: string;
  /** What it calls itself, if the address of the game's page says that. */
  kind?: string;
  channels: readonly string[];
  /** The object that it gives to the game, if all that it offers is in there. */
  object?: string;
  /** Which of all quick games it has. */
  number?: number;
  open(ground: Ground): Furniture;
}

export interface Call {
  name: string;
  given: readonly unknown[];
}

/** Texts that hold JSON are easier to read as what they hold. */
function shown(value: unknown): unknown {
  try {
    return typeof value === 'string' && value.startsWith('{') ? JSON.parse(value) : value;
  } catch {
    return value;
  }
}

/** For whoever reads along. */
export const givenIn = ({ given }: Call) =>
  given.map((value) => (typeof value === 'function' ? 'ƒ' : JSON.stringify(shown(value)))).join(', ');

const LATE = 3000;

/** A host to play in. It does what the real one does, as far as the game can see, and hears all that the game calls. */
export class Host {
  private readonly furniture: Furniture;
  private readonly added: string[] = [];

  constructor(
    readonly plan: HostPlan,
    private readonly ground: Ground,
    private readonly heard: (call: Call) => void,
    /** How those functions answer that do not agree. */
    readonly moods = new Map<string, Mood>(),
  ) {
    this.furniture = plan.open(ground);
  }

  get offers() {
    return Object.keys({ ...this.furniture.functions, ...this.furniture.methods });
  }
  get reports(): Furniture['reports'] {
    const { page } = this.ground;
    return {
      'The game goes to the background': () => page.PlatformManager.onHide({}),
      'The game comes back': () => page.PlatformManager.onShow({}),
      ...this.furniture.reports,
    };
  }

  /** Everything is in the page before the game's own code. */
  enter() {
    const { functions = {}, furnish } = this.furniture;
    for (const [name, offer] of Object.entries(functions)) {
      const run = (...given: unknown[]) => this.answer(name, offer, given);
      this.add(name, { get: () => (this.moods.get(name) === 'is missing' ? undefined : run) });
    }
    const things = furnish?.((method, ...given) => this.call(method, given)) ?? {};
    for (const [name, value] of Object.entries(things)) this.add(name, { value });
    this.add('beforeGame', { value: () => this.prepare(), writable: true });
  }

  /** The game waits for it. */
  private async prepare() {
    const mood = this.moods.get('beforeGame');
    if (mood === 'is missing') return;
    if (mood === 'fails' || mood === 'refuses') throw new Error('beforeGame fails, as it was told to');
    if (mood === 'is late') await new Promise<void>((ready) => this.ground.after(LATE, ready));
    if (mood === 'is silent') await new Promise(() => {});
    this.furniture.beforeGame();
  }

  /** Nothing of it is left in the page. */
  leave() {
    for (const name of this.added.splice(0)) Reflect.deleteProperty(this.ground.page, name);
  }

  private add(path: string, property: PropertyDescriptor) {
    const names = path.split('.');
    const last = names.pop()!;
    let place: object = this.ground.page;
    for (const name of names) {
      if (!Object.hasOwn(place, name)) Object.defineProperty(place, name, { value: {}, configurable: true });
      place = Reflect.get(place, name);
    }
    Object.defineProperty(place, last, { ...property, configurable: true });
    this.added.push(names[0] ?? last);
  }

  /** iOS ends the names of methods with a colon. */
  private call(method: string, given: readonly unknown[]) {
    const name = method.replace(/:$/, '');
    const offer = this.furniture.methods?.[name];
    if (!offer || this.moods.get(name) === 'is missing') throw new Error(`There is no method ${method}`);
    return this.answer(name, offer, given);
  }

  private answer(name: string, offer: Offer, given: readonly unknown[]): unknown {
    this.heard({ name, given });
    const { agrees, refuses } = typeof offer === 'function' ? { agrees: offer, refuses: () => undefined } : offer;
    const mood = this.moods.get(name) ?? 'agrees';
    if (mood === 'fails') throw new Error(`${name} fails, as it was told to`);
    if (mood === 'refuses') return refuses(...(given as never[]));
    if (mood === 'agrees') return agrees(...(given as never[]));
    if (mood === 'is late') this.ground.after(LATE, () => agrees(...(given as never[])));
    return undefined;
  }
}
