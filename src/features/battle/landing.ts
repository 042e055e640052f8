import { clock, randomInt } from '../../engine/clock';
import { BattleRole } from '../../gamekit/fighters/BattleRole';
import { BattleTime } from '../../gamekit/fighters/BattleTime';
import { BattleUnitList } from '../../gamekit/fighters/BattleUnitList';
import { type Firing, Look } from '../../gamekit/fighters/firing';
import type { Piece } from '../../gamekit/fighters/hits';
import type { Script } from '../../gamekit/fighters/Timeline';
import type { CombatSkillActionInfo, CombatSkillConfigInfo } from '../../net/records';
import { playSound } from './buffs';
import { initCam } from './camera';
import { lifeChange, showNumber } from './numbers';
import { addMagicToUI, quake } from './screenEffects';

/** One skill action while it is shown. */
export interface Attack {
  attacker: BattleRole;
  skill: CombatSkillConfigInfo;
  action: CombatSkillActionInfo;
  firing: Firing;
  /** Whom each hit is for; places without a unit have none. */
  targets: readonly (BattleRole | undefined)[];
  isCritical: boolean;
  frame: number;
}

const { STATE_NORMAL, STATE_XUANYUN } = BattleRole;

/** One piece of a hit: number, sound, light, and what the target does. */
export function land(one: Attack, i: number, { effect, animation }: Piece, index: number, pieces: number) {
  const { skill, action, attacker } = one;
  const target = one.targets[i]!;
  const hit = action.hitList[i];
  const isLast = index === pieces - 1;
  showNumber(target, hit, { pieces, index, frame: one.frame });
  if (isLast) target.mp = hit.mpNow;
  playHitSound(skill.hitSound);
  if (effect)
    addMagicToUI(effect, target.x, target.y - target.height / 2, {
      layer: 3,
      facing: attacker.side,
      longest: Look.HIT_EFFECT,
    });
  const isHurt = lifeChange(hit) < 0;
  if (hit.cmd < 0) {
    target.isNumEnd = true;
    target.dieIfBeaten();
  } else if (isHurt) {
    react(target, animation, isLast, skill.hitBack);
  }
  // Some don't flinch, but all blows are felt.
  if (isHurt && (i === 0 || target.isDead)) feel(one, target, isLast);
}

/** The last blow that was heard. Of those that land together, one is enough, and none is heard twice in a row. */
const heard = { sound: 0, time: 0 };

function playHitSound(sounds: readonly number[]) {
  if (Math.abs(clock.time - heard.time) < Look.NEXT_SOUND) return;
  const others = sounds.length > 1 ? sounds.filter((sound) => sound !== heard.sound) : sounds;
  if (!others.length) return;
  heard.sound = others[randomInt(0, others.length - 1)];
  heard.time = clock.time;
  playSound(heard.sound);
}

/** The ground feels a blow, and time itself: both stand still for a moment, at the farthest point of the swing. */
function feel({ attacker, skill, isCritical }: Attack, target: BattleRole, isLast: boolean) {
  const isDown = isLast && target.hp <= 0;
  const isHeavy = isLast && isCritical;
  quake(skill.quake, isDown || isHeavy ? Look.HEAVY_QUAKE : undefined);
  if (isDown && isLastOfSide(target)) {
    initCam(Look.LAST_CAMERA, attacker, target);
    BattleTime.slowDown(Look.LAST_BLOW.ratio, Look.LAST_BLOW.time);
  }
  const { KILL, HEAVY, BLOW, GRAZE } = Look.STOP;
  const ms = isDown ? KILL : isHeavy ? HEAVY : isLast ? BLOW : GRAZE;
  BattleTime.after(Look.CONTACT, () => BattleTime.slowDown(0, ms));
}

const isLastOfSide = ({ side }: BattleRole) =>
  BattleUnitList.sortList.every((role) => !role.unit || role.side !== side || role.hp <= 0);

/** A blow that hurts. */
function react(target: BattleRole, animation: string, isLast: boolean, hitBack: number) {
  if (target.hp <= 0 && target.state !== STATE_NORMAL) {
    target.state = STATE_NORMAL;
    target.unfreeze();
  }
  target.flash(150);
  target.isNumEnd = isLast;
  if (target.state !== STATE_NORMAL && target.state !== STATE_XUANYUN) return;
  // Whoever is thrown through the air dies when he comes down.
  if (!target.isThrown && target.dieIfBeaten()) {
    BattleTime.glide(target, { x: target.x - target.side * Look.KNOCK_DOWN }, 300, 'quadOut');
    return;
  }
  target.play(animation, false, BattleTime.speed * (isLast ? 1 : 2));
  if (target.isHome && isLast && hitBack) BattleTime.run(pushBack(target, hitBack));
}

const PUSH_TIME = 50;
const PUSH_STAY = 250;
const PUSHES: Readonly<Record<number, number>> = { 1: 20, 2: 50 };

function* pushBack(target: BattleRole, mode: number): Script {
  const { initX, initY } = target;
  const back = initX - target.side * (PUSHES[mode] ?? 0);
  yield BattleTime.glide(target, { x: back }, PUSH_TIME, 'quadOut');
  yield PUSH_STAY;
  if (mode === 2 && !target.isDead) yield target.runTo(initX, initY);
  else yield target.moveTo(initX, initY, PUSH_TIME);
}

/** How long a target needs after its last hit before something else may move it. */
export const restTime = (hitBack: number) =>
  [250, PUSH_TIME * 2 + PUSH_STAY, PUSH_TIME + PUSH_STAY + 100][hitBack] ?? 250;
