// The game runs in a worker, and the page around it passes on what a phone does by itself: fingers, keys and sounds.
import type { Mood } from '../Host';

export interface Size {
  width: number;
  height: number;
  ratio: number;
}

export interface Start {
  canvas: OffscreenCanvas;
  size: Size;
  /** The host by its name, and who plays what there. */
  plan: string;
  account: string;
  channel: string;
  app: string;
  lang: string;
  /** The practice server, and where the game's package lies there. */
  server: string;
  /** What stands behind the address by which the player has come. */
  search: string;
  folder: string;
  known: Record<string, number>;
  moods: readonly (readonly [name: string, mood: Mood])[];
  /** How fast its line is, if it is a slow one. */
  kbps: number;
  /** What the device has kept for the game. */
  storage: Readonly<Record<string, string>>;
}

export interface Finger {
  identifier: number;
  clientX: number;
  clientY: number;
}

/** What the page tells the app. */
export interface ForApp {
  begin(start: Start): void;
  touch(event: 'onTouchStart' | 'onTouchMove' | 'onTouchEnd' | 'onTouchCancel', fingers: readonly Finger[]): void;
  resize(size: Size): void;
  write(value: string): void;
  endWriting(): void;
  soundEnded(id: number): void;
  paid(id: number, isPaid: boolean): void;
  setMood(name: string, mood: Mood): void;
  report(name: string): void;
  /** What an expression is worth, where the game runs. */
  ask(id: number, expression: string): void;
}

export interface Sound {
  /** An address, or the file itself. */
  from: string | ArrayBuffer;
  loop: boolean;
  volume: number;
  rate: number;
}

/** What the app tells the page. */
export interface ForPage {
  heard(name: string, given: string): void;
  failed(trace: string): void;
  /** What it can do, and what it can tell by itself. */
  offer(functions: readonly string[], reports: readonly string[]): void;
  /** So many bytes have come over the line. */
  receive(bytes: number): void;
  know(known: Record<string, number>): void;
  store(key: string, value: string | undefined): void;
  play(id: number, sound: Sound): void;
  hush(id: number): void;
  hushAll(): void;
  showKeyboard(value: string, isLong: boolean): void;
  setWriting(value: string): void;
  hideKeyboard(): void;
  openCashier(id: number, purchase: Readonly<Record<string, string | number>>): void;
  answer(id: number, value: unknown): void;
  exit(): void;
}

interface Port {
  postMessage(message: unknown, owned: Transferable[]): void;
  onmessage: unknown;
}
type Functions<T> = { [K in keyof T]: (...given: never[]) => void };

/** Calls functions on the other side by their names, and lets it call these. */
export function bridge<There extends Functions<There>>(port: Port, here: Functions<object>): There {
  const own = here as Record<string, (...given: unknown[]) => void>;
  port.onmessage = ({ data: [name, given] }: MessageEvent<[string, unknown[]]>) => own[name](...given);
  return new Proxy({} as There, {
    get:
      (_, name) =>
      (...given: { canvas?: Transferable }[]) =>
        port.postMessage(
          [name, given],
          given.flatMap((one) => one?.canvas ?? []),
        ),
  });
}
