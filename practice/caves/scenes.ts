// What players see between the fights. Each step waits until the client says that the last one is over.
import { now, type Player } from '../kit';
import { idOf, placeOf } from './objects';
import { adventure, storyHere } from './progress';
import type { Line, Step } from './story';

interface Running {
  steps: readonly (Step | (() => void))[];
  /** What the player sees at the moment. */
  shown?: Step;
  /** What the client is to answer. */
  awaited: number;
  /** What the player wants to do when he has seen everything. */
  next?: () => void;
  /** Whoever walks is seen first, and has arrived later. */
  isWalk?: boolean;
  since: number;
}
const running = new WeakMap<Player, Running>();

/** Somebody whose phone has stopped in the middle of a scene is not held for ever. */
const LONGEST = 20_000;
const GLIDE = 700;
const PACE = 260;
const DIALOGUE = 0;
const TOAST = 1;
const Camera = { HERO: 1, PLACE: 2, GLIDE: 3 } as const;
const WALK = 1;
const JUMP = 2;
const ONCE = 1;

let lastId = 0;

const isPlaying = (player: Player) => {
  const scene = running.get(player);
  return !!scene && now() - scene.since < LONGEST;
};
export const endScene = (player: Player) => running.delete(player);

/** Begins when all has been seen; of several, only the last. */
export function afterScene(player: Player, run: () => void) {
  if (isPlaying(player)) running.get(player)!.next = run;
  else run();
}

/** Whoever comes back sees the rest of it, beginning with what was cut off. */
export function resumeScene(player: Player) {
  const scene = running.get(player);
  if (!scene) return;
  if (scene.shown) scene.steps = [scene.shown, ...scene.steps];
  goOn(player);
}

/** Adds to what is to be seen; what is a function is done in its turn. */
export function playScene(player: Player, ...steps: Running['steps']) {
  const scene = isPlaying(player) ? running.get(player) : undefined;
  if (scene) {
    scene.steps = [...scene.steps, ...steps];
    return;
  }
  running.set(player, { steps, awaited: 0, since: now() });
  goOn(player);
}

/** The camera is where it was to go. */
export function seen(player: Player, id: number) {
  if (!running.get(player)?.isWalk) ended(player, id);
}

/** The client says that something is over. */
export function ended(player: Player, id: number) {
  if (running.get(player)?.awaited === id) goOn(player);
}

function goOn(player: Player) {
  const scene = running.get(player);
  const [step, ...others] = scene?.steps ?? [];
  if (!scene || !step) {
    running.delete(player);
    scene?.next?.();
    return;
  }
  const id = ++lastId;
  const shown = typeof step === 'function' ? undefined : step;
  Object.assign(scene, { steps: others, shown, awaited: id, isWalk: 'walk' in step, since: now() });
  if (typeof step !== 'function') show(player, step, id);
  else {
    step();
    ended(player, id);
  }
}

function show(player: Player, step: Step, id: number) {
  const { send } = player;
  if ('say' in step) send.GC_CAVE_TALK_LIST({ talkId: id, type: DIALOGUE, talks: step.say.map(talkOf) });
  else if ('hint' in step) {
    send.GC_CAVE_TALK_LIST({ talkId: id, type: TOAST, toastTime: 2500, talks: [{ content: step.hint }] });
  } else if ('look' in step) {
    const { col, row } = heroAt(player);
    const { col: col2, row: row2 } = placeOf(player, step.look);
    send.GC_CAVE_CAMERA_SET({ cameraId: id, type: Camera.GLIDE, col, row, col2, row2, speed: GLIDE });
  } else if ('back' in step) send.GC_CAVE_CAMERA_SET({ cameraId: id, type: Camera.HERO });
  else if ('walk' in step) {
    const { walk, to, speed = PACE } = step;
    send.GC_CAVE_OBJ_MOVE({ moveId: id, objId: idOf(walk), type: WALK, ...placeOf(player, to), speed });
  } else if ('jump' in step) {
    send.GC_CAVE_OBJ_MOVE({ moveId: id, objId: idOf(step.jump), type: JUMP, ...placeOf(player, step.to) });
  } else if ('act' in step) {
    const { act, does: action, way = 0 } = step;
    send.GC_CVAE_ACTICON_PLAY({ actionId: id, objId: idOf(act), action, way });
  } else {
    const { effect: body, at } = step;
    send.GC_CAVE_EFFECT_PLAY({ effectId: id, body, type: ONCE, ...placeOf(player, at) });
  }
}

const talkOf = ([{ name, body, isOwn }, content]: Line) => ({ name, body, position: isOwn ? 1 : 2, content });

const heroAt = (player: Player) => adventure(player).at ?? placeOf(player, storyHere(player)!.start);
