import type { WebGLRenderer } from 'pixi.js';
import type { Fault } from './errors';
import type { Transport } from './http';
import type { OpenSocket } from './socket';
import type { BringTune } from './sound';
import type { Source } from './source';
import type { Disk } from './storage';
import type { OpenField } from './text/Input';
import type { Tilted } from './tilt';

/** Where the stage is seen and touched. */
export interface Screen {
  /** What it is drawn on, where the library can't make that itself. */
  readonly canvas?: WebGLRenderer['canvas'];
  /** Device pixels for each pixel of the page. */
  readonly density: number;
  /** From now on the stage knows the screen's size, fingers and keys, and whether anybody looks. */
  follow(canvas: WebGLRenderer['canvas']): void;
  /** Makes room for the stage, which has another size or place now. */
  cover(renderer: WebGLRenderer): void;
}

/**
 * What the game wants of the program that it runs in, by its concerns. A page has one set of them, an app without a page
 * another; whoever starts the game chooses. Tests have none: nothing is drawn there, and nothing outlives them.
 */
export interface Surroundings {
  isPageless?: true;
  /** Where there is no page to be loaded again. */
  leave?(): void;
  openScreen(): Screen;
  /** For when nothing is drawn, and no language is known yet. */
  say(words: readonly [chinese: string, english: string]): void;
  source: Source;
  request: Transport;
  openSocket: OpenSocket;
  /** Some hosts forbid it, and throw. */
  disk(): Disk;
  openField: OpenField;
  /** Missing where nothing can sound. */
  bringTune?: BringTune;
  /** Whether the player's clipboard has taken it. */
  copy(text: string): Promise<boolean>;
  /** Whether there is anything to be told. */
  followTilt(tilted: Tilted): Promise<boolean>;
  restTilt(): void;
  /** Errors that nobody has caught. The last who asks is told. */
  followFaults(take: (fault: Fault) => void): void;
}

export const surroundings: Partial<Surroundings> = {};

export const surround = (all: Surroundings) => Object.assign(surroundings, all);
