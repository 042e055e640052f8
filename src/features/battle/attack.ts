import { Global } from '../../base/Global';
import { SoundManager } from '../../base/SoundManager';
import { ActionName } from '../../data/ActionName';
import { randomInt } from '../../engine/clock';
import { set } from '../../engine/set';
import { BattleRole } from '../../gamekit/fighters/BattleRole';
import { BattleTime } from '../../gamekit/fighters/BattleTime';
import { BattleUnitList } from '../../gamekit/fighters/BattleUnitList';
import { type Firing, firingOf, Look, type Pass } from '../../gamekit/fighters/firing';
import {
  checkAttackBJ,
  endDelayOf,
  fireTimeOf,
  getBJEffect,
  hasCloseUp,
  hitPieces,
  numbersIn,
} from '../../gamekit/fighters/hits';
import { getTeamCenterOffset, isFront, isPet, middleY, sideOf } from '../../gamekit/fighters/slots';
import type { Script } from '../../gamekit/fighters/Timeline';
import type { CombatSkillActionInfo, CombatSkillConfigInfo } from '../../net/records';
import { roleSetFlyHit } from '../../uikit/figures/flyHit';
import type { MagicEffect } from '../../uikit/figures/MagicEffect';
import { getSkeAniDuration, getSkeEvents, getSkeletonEventTime } from '../../uikit/figures/skeletonUtil';
import { getAngle } from '../../uikit/places';
import { extraStart, playSound } from './buffs';
import { cameraHome, initCam } from './camera';
import { type Attack, land, restTime } from './landing';
import { lifeChange } from './numbers';
import { SkillCloseUp } from './SkillCloseUp';
import {
  addMagicToMap,
  addMagicToUI,
  liftMask,
  openMask,
  playLargeEffects,
  quake,
  splashScreenEffect,
} from './screenEffects';

const { STATE_NORMAL, STATE_XUANYUN } = BattleRole;

/** Shows one action from its first step to the attacker's return. It ends after everything that it has set off. */
export function* attack(
  attacker: BattleRole,
  skill: CombatSkillConfigInfo,
  action: CombatSkillActionInfo,
  frame: number,
): Script {
  const targets = action.hitList.map(({ pos }) => {
    const role = BattleUnitList.find(pos);
    return role?.unit && role;
  });
  const firing = firingOf(skill.fireType);
  BattleUnitList.involve([attacker, ...targets]);
  const isCritical = checkAttackBJ(action);
  const one: Attack = { attacker, skill, action, firing, targets, isCritical, frame };

  if (isPet(attacker.id)) yield* petStrike(one);
  else if (firing.chain) yield* chain(one, firing.chain);
  else yield* simple(one);

  attacker.mp = action.mpNow;
  attacker.showBar(true);
  cameraHome();
  liftMask();
  for (const target of targets) target?.dieIfBeaten();
  extraStart(action, frame);
  yield* goHome(one);
  yield Look.PAUSE;
}

function* simple(one: Attack): Script {
  const { attacker, firing, skill, isCritical } = one;
  if (firing.from === 'none') {
    yield* fire(one, '', 0);
    return;
  }
  const name = getBJEffect(skill, 'attackAction', isCritical) || ActionName.ATTACT1;
  const isGreat = hasCloseUp(skill, name);
  // Nobody sees the camera move behind a close-up.
  if (!isGreat) follow(one);
  const { x, y } = striking(one, one.targets.find(Boolean));
  if (x !== attacker.x || y !== attacker.y) yield attacker.runTo(x, y);
  yield* prepare(one, isGreat);
  if (isGreat) follow(one);
  if (firing.isHidden) yield* vanish(attacker, 100);
  perform(one, name);
  const fireTime = fireTimeOf(skill, getSkeEvents(attacker, name));
  yield fireTime;
  yield* fire(one, name, fireTime);
  if (firing.isHidden) yield* appear(attacker, 100);
}

const follow = ({ skill, attacker, targets }: Attack) => initCam(skill.screenCam, attacker, targets.find(Boolean));

/** Where the attacker strikes from. */
function striking({ attacker, firing, action }: Attack, target: BattleRole | undefined) {
  const third = attacker.width / 3;
  const pos = target?.id ?? action.attackPos;
  /** Given for those who attack from the left. */
  const facing = (side: number, x: number) => ({ x: side > 0 ? x : Global.STAGE_WIGTH - x, y: middleY() });
  switch (firing.from) {
    case 'target':
      return target ? { x: target.x - attacker.side * (third + target.width / 3), y: target.y + 1 } : attacker;
    case 'column':
      return facing(-sideOf(pos), (isFront(pos) ? 320 : 480) - third);
    case 'middle':
      return facing(attacker.side, 320);
    case 'half':
      return facing(attacker.side, 480 - third);
    default:
      return attacker;
  }
}

/** What comes before the blow: gathering strength, and the close-up of a hero's great skill. */
function* prepare({ attacker, skill }: Attack, isGreat: boolean): Script {
  if (skill.unifyCast === 1) attacker.addMagic('tongyongshifa', false, 'middle', { scale: 0.5 });
  if (skill.readyAction) {
    attacker.play(skill.readyAction, false);
    yield getSkeAniDuration(attacker, skill.readyAction);
  }
  if (!isGreat) return;
  attacker.play(ActionName.IDLE);
  if (Global.playSpeed < 3) SoundManager.playCvSound(attacker.bodyID);
  openMask(Look.CLOSE_UP_MASK, 10_000);
  yield* SkillCloseUp.instance.show(attacker.bodyID, skill.name);
  // Where the skill itself darkens the field, it stays dark.
  if (!skill.screenMask && !skill.movieEffect) liftMask();
}

/** The action itself, with all that belongs to it. */
function perform(one: Attack, name: string) {
  const { attacker, skill, isCritical } = one;
  if (name === ActionName.SKILL1 && attacker.skeleton) throwTargets(one);
  else attacker.play(name, false);
  accompany(one, getSkeAniDuration(attacker, name));

  const [front, back] = getBJEffect(skill, 'attackEffect', isCritical).split(',');
  const { x, y, side: facing } = attacker;
  BattleTime.after(skill.effectTime, () => {
    if (front) addMagicToUI(front, x, y, { layer: 2, facing });
    if (back) addMagicToMap(back, x, y, { layer: BattleUnitList.behind(attacker), facing });
  });
}

/** What the screen and the loudspeakers have to say to it. */
function accompany({ attacker, skill }: Attack, length: number) {
  darken(skill, length);
  playLargeEffects(skill, attacker);
  BattleTime.run(splashScreenEffect(skill));
  if (skill.bullet) {
    const [delay = 0, time = 0, ratio = 1] = numbersIn(skill.bullet);
    BattleTime.after(delay, () => BattleTime.slowDown(ratio, time));
  }
  for (const sound of [skill.fireVoice, skill.fireSound, skill.flySound]) playSound(sound);
}

/** As long as the skill says, or as it takes. */
function darken({ screenMask, movieEffect }: CombatSkillConfigInfo, length: number) {
  if (screenMask) {
    const [delay = 0, , time = 0] = numbersIn(screenMask);
    BattleTime.after(delay, () => openMask(Look.MASK, time || length));
  } else if (movieEffect) {
    openMask(Look.MOVIE_MASK, length);
  }
}

/** Great blows carry their targets through the air: those whom they hurt, and who can move. */
function throwTargets({ action, targets, attacker }: Attack) {
  const thrown = targets.filter((target, i) => {
    const canMove = target?.state === STATE_NORMAL || target?.state === STATE_XUANYUN;
    return canMove && target !== attacker && lifeChange(action.hitList[i]) < 0;
  });
  // He leaps as high as his bar.
  attacker.showBar(false);
  roleSetFlyHit(attacker, thrown, BattleTime.speed);
  const landing = getSkeletonEventTime(attacker, ActionName.SKILL1, ActionName.FLY_OVER);
  if (thrown.length) BattleTime.after(landing, () => quake('', Look.LANDING_QUAKE));
}

/** The blow lands on one target after another; it is over when the last of them and the attacker have come to rest. */
function* fire(
  one: Attack,
  name: string,
  fireTime: number,
  { index, pace = 1 }: { index?: number; pace?: number } = {},
): Script {
  const { attacker, skill, targets, firing } = one;
  const events = getSkeEvents(attacker, name);
  let end = name ? endDelayOf(skill, events, getSkeAniDuration(attacker, name), fireTime) / pace : Look.PAUSE;
  for (const [i, target] of targets.entries()) {
    if (!target || (index !== undefined && i !== index)) continue;
    const place = index === undefined ? i : 0;
    const start = place < Look.IN_ORDER ? place * Look.NEXT_TARGET : randomInt(0, Look.LATEST_TARGET);
    const flight = firing.isMissile ? Look.FLIGHT : 0;
    if (flight) BattleTime.after(start, () => BattleTime.run(fly(one, target)));
    const effects = getBJEffect(skill, 'hitEffect', one.isCritical);
    const ready = effects ? '' : getBJEffect(skill, 'readyEffect', one.isCritical);
    const pieces = hitPieces(skill, events, effects || ready, firing.isOneHit);
    for (const [k, piece] of pieces.entries()) {
      const shown = ready && k ? { ...piece, effect: '' } : piece;
      BattleTime.after(start + flight + piece.after / pace, () => land(one, i, shown, k, pieces.length));
    }
    end = Math.max(end, start + flight + pieces[pieces.length - 1].after / pace + restTime(skill.hitBack));
  }
  playTeamEffects(one);
  yield end;
}

function* fly({ attacker, skill, isCritical }: Attack, target: BattleRole): Script {
  const name = getBJEffect(skill, 'flyEffect', isCritical);
  if (!name) return;
  const hand = { x: attacker.x, y: attacker.y - attacker.height / 3 - 10 };
  const end = { x: target.x - (attacker.side * attacker.width) / 3, y: target.y - target.height / 3 - 10 };
  const missile = addMagicToMap(name, hand.x, hand.y, { loop: true, facing: attacker.side });
  const turn = getAngle(hand.x, hand.y, end.x, end.y);
  missile.rotation = attacker.side > 0 ? turn : turn + 180;
  // How high it climbs on its way.
  const climb = Number(skill.flyCoords);
  if (climb) BattleTime.run(arc(missile, end.y, climb));
  else BattleTime.glide(missile, { y: end.y }, Look.FLIGHT);
  yield BattleTime.glide(missile, { x: end.x }, Look.FLIGHT);
  BattleUnitList.delUnit(missile);
}

function* arc(missile: MagicEffect, y: number, climb: number): Script {
  yield BattleTime.glide(missile, { y: Math.min(missile.y, y) - climb }, Look.FLIGHT / 2, 'quadOut');
  yield BattleTime.glide(missile, { y }, Look.FLIGHT / 2, 'quadIn');
}

/** Effects on the whole of a side: "name,0" on the targets' own, "name,1" on the other one. */
function playTeamEffects({ skill, targets }: Attack) {
  const target = targets.find(Boolean);
  if (!target) return;
  for (const entry of skill.fireEffect.split(';')) {
    const [name, other] = entry.split(',');
    const side = other === '1' ? -target.side : target.side;
    if (name) addMagicToUI(name, getTeamCenterOffset(side), middleY(), { layer: 100, scale: 1, facing: target.side });
  }
}

/** Takes the targets one after another. */
function* chain(one: Attack, { way, passes }: NonNullable<Firing['chain']>): Script {
  const { attacker, skill } = one;
  let pass = 0;
  follow(one);
  for (const [i, target] of one.targets.entries()) {
    if (!target) continue;
    const blow = passes[pass % passes.length];
    const { x, y } = striking(one, target);
    if (pass && way === 'blink') {
      yield* vanish(attacker, 100);
      set(attacker, { x, y });
      yield* appear(attacker, 100);
    } else {
      yield attacker.runTo(x, y, pass ? Look.RUSH : 1);
    }
    if (!pass) {
      yield* prepare(one, hasCloseUp(skill, ActionName.SKILL1));
      darken(skill, 10_000);
    }
    if (blow.isBack) attacker.side = -attacker.side;
    yield* strikeOne(one, blow, i);
    attacker.side = sideOf(attacker.id);
    pass++;
  }
}

/** Each of many blows is a quick one. */
function* strikeOne(one: Attack, { action, effect, fireTime }: Pass, index: number): Script {
  const { attacker, skill } = one;
  attacker.play(action, false, BattleTime.speed * Look.RUSH);
  addMagicToMap(effect, attacker.x, attacker.y, { facing: attacker.side });
  for (const sound of [skill.fireSound, skill.flySound]) playSound(sound);
  const time = fireTimeOf(skill, getSkeEvents(attacker, action), fireTime) / Look.RUSH;
  yield time;
  yield* fire(one, action, time, { index, pace: Look.RUSH });
}

/** Goes into a cloud, and comes out of it. */
function* vanish(attacker: BattleRole, ms: number): Script {
  addMagicToMap('HuanYing_skill_a', attacker.x, attacker.y, { longest: Look.CLOUD });
  yield BattleTime.glide(attacker, { alpha: 0 }, ms);
}
function* appear(attacker: BattleRole, ms: number): Script {
  addMagicToMap('HuanYing_skill_b', attacker.x, attacker.y, { longest: Look.CLOUD });
  yield BattleTime.glide(attacker, { alpha: 1 }, ms);
}

/** Beasts roar where they stand, while three effects fill the field. */
function* petStrike(one: Attack): Script {
  const { attacker, skill, isCritical } = one;
  const effects = getBJEffect(skill, 'attackEffect', isCritical);
  if (!effects) {
    yield Look.NOTHING;
    return;
  }
  follow(one);
  attacker.play(ActionName.SKILL1, false);
  accompany(one, getSkeAniDuration(attacker, ActionName.SKILL1));
  const fireTime = fireTimeOf(skill, getSkeEvents(attacker, ActionName.SKILL1), Look.PET_FIRE_TIME);
  yield fireTime - Look.PET_EFFECT_TIME;
  const [first, second, third] = effects.split(',');
  const x = getTeamCenterOffset(-attacker.side);
  const look = { layer: 1, facing: attacker.side, scale: 1 };
  if (third) addMagicToUI(third, x, middleY(), look);
  if (first) addMagicToUI(first, x, middleY(), look);
  if (second) addMagicToUI(second, x, middleY(), { ...look, action: ActionName.ATTACT1 });
  yield Look.PET_EFFECT_TIME;
  yield* fire(one, ActionName.SKILL1, fireTime);
}

/** Whoever has left its place goes back to it, if it still can. */
function* goHome({ attacker, firing }: Attack): Script {
  if (attacker.isDead || attacker.isHome || isPet(attacker.id)) return;
  if (firing.slides) yield attacker.moveHome(ActionName.IDLE, 100);
  else yield attacker.moveHome(ActionName.JUMP2);
  if (!attacker.isDead) attacker.play(ActionName.IDLE);
}
