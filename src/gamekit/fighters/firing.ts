import { ActionName } from '../../data/ActionName';

/** One blow of a skill that takes its targets one after another. */
export interface Pass {
  action: string;
  effect: string;
  /** When it fires, if neither skill nor animation says so. */
  fireTime: number;
  /** Has run past its target and turns about. */
  isBack?: boolean;
}

export interface Firing {
  /**
   * Where the attacker strikes from: its own place, right before its target, before the target's column, the middle of
   * the field, or the other half of it. `none` does not even play an action.
   */
  from: 'home' | 'target' | 'column' | 'middle' | 'half' | 'none';
  /** What flies to the targets before they are hit. */
  isMissile?: boolean;
  /** Lands in one piece, however many hits the animation has. */
  isOneHit?: boolean;
  /** Vanishes to strike unseen. */
  isHidden?: boolean;
  /** Slides home instead of jumping. */
  slides?: boolean;
  /** One target after another, with these blows in turn; it blinks from one to the next or rushes through them. */
  chain?: { way: 'blink' | 'rush'; passes: readonly Pass[] };
}

const inPlace: Firing = { from: 'home' };
const { SKILL1, SKILL } = ActionName;

/** How each `fireType` of a skill moves and lands. All others strike from where they stand. */
const firings: Readonly<Record<number, Firing>> = {
  0: { from: 'none' },
  1: { from: 'target' },
  2: { from: 'column' },
  6: { from: 'middle' },
  7: { from: 'half' },
  8: { from: 'home', isMissile: true },
  10: {
    from: 'target',
    chain: {
      way: 'blink',
      passes: [
        { action: SKILL1, effect: 'HuanYing_skill', fireTime: 500 },
        { action: SKILL1, effect: 'HuanYing_skill2', fireTime: 500 },
      ],
    },
  },
  11: { from: 'home', isHidden: true },
  16: {
    from: 'target',
    chain: {
      way: 'rush',
      passes: [
        { action: SKILL1, effect: 'XueRen_skill1', fireTime: 750 },
        { action: SKILL1, effect: 'XueRen_skill2', fireTime: 120, isBack: true },
        { action: SKILL, effect: 'XueRen_skill3', fireTime: 200 },
      ],
    },
  },
  17: { from: 'home', isMissile: true, isOneHit: true },
  20: { from: 'home', slides: true },
  21: { from: 'home', isOneHit: true },
};

export const firingOf = (fireType: number): Firing => firings[fireType] ?? inPlace;

/** What the display of skills leaves open is decided here; times in milliseconds, lengths in pixels. */
export const Look = {
  /** Figures run as fast as this in a second, and need not run for less than a step. */
  RUN_SPEED: 720,
  STEP: 50,
  /** From the attacker's hand to its target. */
  FLIGHT: 200,
  /** The first targets are hit one after another. */
  NEXT_TARGET: 150,
  IN_ORDER: 4,
  LATEST_TARGET: 500,
  /** Unless skill or animation says when it fires. */
  FIRE_TIME: 500,
  /** Beasts roar first. Their three effects come down on the other side so long before they hit. */
  PET_FIRE_TIME: 2000,
  PET_EFFECT_TIME: 250,
  /** What a hit leaves on its target is gone after this time. */
  HIT_EFFECT: 700,
  /** And the cloud into which somebody vanishes. */
  CLOUD: 300,
  /** Between a frame's last action and the next frame, and when there was nothing to show. */
  PAUSE: 150,
  NOTHING: 300,
  /** How dark it gets around those who take part: with a `screenMask`, in a close-up, and in a `movieEffect`. */
  MASK: 0.45,
  CLOSE_UP_MASK: 0.7,
  MOVIE_MASK: 0.8,
  /** How many times faster those strike who take many targets one after another. */
  RUSH: 2,
  /** Blows that land closer together are heard as one. */
  NEXT_SOUND: 60,
  /** A blow without a `quake` of its own moves the ground when it is critical or kills, or when thrown targets come down. */
  HEAVY_QUAKE: { x: 7, y: 5, time: 180 },
  LANDING_QUAKE: { x: 0, y: 12, time: 240 },
  /**
   * A blow is felt when everything stands still for a moment, the longer the heavier it was: so long after it has landed
   * the target is at its farthest and the sparks are at their brightest.
   */
  CONTACT: 45,
  STOP: { GRAZE: 30, BLOW: 55, HEAVY: 100, KILL: 120 },
  /** Who dies is thrown back so far. */
  KNOCK_DOWN: 46,
  /** The blow that decides the battle is seen slowly, and from near. */
  LAST_BLOW: { ratio: 0.4, time: 1300 },
  LAST_CAMERA: '7,1.25,2500,200',
} as const;
