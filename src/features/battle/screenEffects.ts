import { Global } from '../../base/Global';
import { Rect } from '../../engine/controls/shapes';
import type { Node } from '../../engine/Node';
import { set } from '../../engine/set';
import type { BattleRole } from '../../gamekit/fighters/BattleRole';
import { BattleTime } from '../../gamekit/fighters/BattleTime';
import { BattleUnitList } from '../../gamekit/fighters/BattleUnitList';
import { numbersIn } from '../../gamekit/fighters/hits';
import { getTeamCenterOffset, middleY } from '../../gamekit/fighters/slots';
import type { Script } from '../../gamekit/fighters/Timeline';
import type { CombatSkillConfigInfo } from '../../net/records';
import { MagicEffect } from '../../uikit/figures/MagicEffect';
import { SkeletonSprite } from '../../uikit/figures/SkeletonSprite';
import { CityScene } from '../city/CityScene';

interface MagicLook {
  /** From the back; figures stand between the layers. */
  layer?: number;
  /** 1 as it is drawn, -1 mirrored. */
  facing?: number;
  loop?: boolean;
  scale?: number;
  action?: string;
  /** Fades after so many milliseconds if it is still there: nothing may hide a figure for long. */
  longest?: number;
}

/** Above all figures. */
const ABOVE = 20;

function addMagic(parent: Node, name: string, x: number, y: number, look: MagicLook): MagicEffect {
  const { layer = ABOVE, facing = 1, loop = false, scale = 0.5, action = 'animation', longest } = look;
  const effect = MagicEffect.getMagic(name, SkeletonSprite.TYPE_SKILL);
  effect.id = ++MagicEffect.ID;
  effect.autoDispose = false;
  effect.onEnd = () => BattleUnitList.delUnit(effect);
  set(effect, { x, y, rotation: 0, scaleX: facing });
  // It may have been fading when it was used last.
  BattleTime.glide(effect, { alpha: 1 }, 0);
  effect.setScale(scale);
  effect.play(action, loop, BattleTime.speed);
  effect.body = name;
  BattleUnitList.addEffect(effect, layer, parent);
  if (longest) BattleTime.run(fadeAfter(longest, effect));
  return effect;
}

function* fadeAfter(ms: number, effect: MagicEffect): Script {
  const { id } = effect;
  yield ms;
  // By then it may be another one.
  if (effect.id !== id || !BattleUnitList.effects.has(effect)) return;
  yield BattleTime.glide(effect, { alpha: 0 }, 150);
  if (effect.id === id) BattleUnitList.delUnit(effect);
}

/** Among the figures. */
export const addMagicToMap = (name: string, x: number, y: number, look: MagicLook = {}) =>
  addMagic(Global.unitLayer, name, x, y, look);
/** Before all figures, and moved by the camera like them. */
export const addMagicToUI = (name: string, x: number, y: number, look: MagicLook = {}) =>
  addMagic(Global.unitMiddleLayer, name, x, y, look);
/** On the screen, wherever the camera looks. */
const addMagicToTop = (name: string, x: number, y: number, look: MagicLook = {}) =>
  addMagic(Global.unitTopLayer, name, x, y, look);

/** A skill's great pictures: names with the place where each of them plays. */
export function playLargeEffects({ largeEffect }: CombatSkillConfigInfo, attacker: BattleRole) {
  const { side } = attacker;
  const x = Global.STAGE_WIGTH / 2;
  const y = Global.SIGHT_HEIGHT / 2;
  const onMap = y - Global.unitLayer.y;
  for (const entry of largeEffect.split(';')) {
    const [name, kind = '0'] = entry.split(',');
    if (!name) continue;
    const look = { layer: 100, scale: 1, facing: -side };
    const places: Record<string, () => unknown> = {
      0: () => addMagicToUI(name, x, onMap, { ...look, facing: side }),
      1: () => addMagicToTop(name, x, y, look),
      2: () => addMagicToMap(name, x, onMap, { ...look, layer: 0 }),
      3: () => addMagicToTop(name, getTeamCenterOffset(-side), middleY() + Global.unitLayer.y, look),
      4: () => addMagicToTop(name, getTeamCenterOffset(side), middleY() + Global.unitLayer.y, look),
      5: () => addMagicToMap(name, x, onMap, { ...look, layer: BattleUnitList.part(true), facing: side }),
    };
    places[kind]?.();
  }
}

/** Lies between those who take part in an action and all others, as wide as any camera sees. */
class Curtain extends Rect {
  /** A later showing takes it over from an earlier one. */
  private shows = 0;

  constructor(fill: string) {
    super();
    set<Curtain>(this, { fill, x: -720, y: -400, width: 2160, height: 2400 });
  }

  *show(alpha: number, hold: number, fade: number) {
    const show = ++this.shows;
    this.alpha = this.parent ? this.alpha : 0;
    BattleUnitList.addCurtain(this);
    yield BattleTime.glide(this as Curtain, { alpha }, fade);
    yield hold;
    if (show !== this.shows) return;
    yield BattleTime.glide(this as Curtain, { alpha: 0 }, fade);
    if (show !== this.shows) return;
    this.remove();
    BattleUnitList.part(!!(darkness?.parent || light?.parent));
  }
}

let darkness: Curtain | undefined;
let light: Curtain | undefined;

/** Darkens everything but those who take part. */
export function openMask(alpha: number, ms: number) {
  darkness ??= new Curtain('#140c18');
  BattleTime.run(darkness.show(alpha, ms, 150));
}

/** Gives the field its light back, slowly or at once. */
export function liftMask() {
  if (darkness?.parent) openMask(0, 0);
}
export function removeMask() {
  darkness?.remove();
  light?.remove();
  BattleUnitList.part(false);
}

/** Leaves nothing but those who take part, on a white ground. */
export function* splashScreenEffect({ splashScreen }: CombatSkillConfigInfo) {
  if (!splashScreen) return;
  const [delay = 0, hold = 0] = numbersIn(splashScreen);
  yield delay;
  light ??= new Curtain('#ffffff');
  yield* light.show(1, hold, 200);
}

/** How far the ground moves: "sideways,up and down,time". */
export function quake(setting: string, usual?: { x: number; y: number; time: number }) {
  const [x = 0, y = 0, time = 200] = numbersIn(setting);
  const shake = setting ? { x, y, time } : usual;
  if (shake) CityScene.quake({ ...shake, time: shake.time / Global.playSpeed });
}
