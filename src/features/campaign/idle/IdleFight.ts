/*
 * Plays the endless skirmish behind the campaign page. begin() starts one long script on a private
 * timeline, which is driven by a frame timer; the script lets the fighters enter, then has them
 * strike in turn, and its helper scripts handle running, throwing, hits and falls. Times are
 * milliseconds yielded to that timeline, so nothing moves once it is cleared. Slots 0 to 2 belong
 * to the player's heroes and 3 to 5 to the monsters, and a fighter keeps his slot until end()
 * disposes of him.
 */
import { ResLoader } from '../../../base/ResLoader';
import { SoundManager } from '../../../base/SoundManager';
import { ActionName } from '../../../data/ActionName';
import { clock, randomInt } from '../../../engine/clock';
import type { Node } from '../../../engine/Node';
import type { Point } from '../../../engine/Place';
import { set } from '../../../engine/set';
import { eachFrame, stop } from '../../../engine/timers';
import { BattleRole } from '../../../gamekit/fighters/BattleRole';
import { BattleTime } from '../../../gamekit/fighters/BattleTime';
import { filesOf } from '../../../gamekit/fighters/files';
import { rehearse } from '../../../gamekit/fighters/rehearse';
import { type Script, Timeline } from '../../../gamekit/fighters/Timeline';
import type { HangFightUnitInfo } from '../../../net/records';
import type { MagicEffect } from '../../../uikit/figures/MagicEffect';
import { playMagic, playMagicOnce } from '../../../uikit/figures/playMagic';
import { SkeletonSprite } from '../../../uikit/figures/SkeletonSprite';
import { getSkeEvents } from '../../../uikit/figures/skeletonUtil';
import { topDialog } from '../../../uikit/topDialog';
import { effectIn, effectsOf, hitLook, hitTimes, isOwn, opponentsOf, places, SIDE } from './blows';

interface Fighter {
  slot: number;
  unit: HangFightUnitInfo;
  role: BattleRole;
}

/** Of the figures and of most effects. */
const SIZE = 0.5;
/** What the server tells of a figure's height is meant for a larger field. */
const HEIGHT = 0.7 * 0.8;
const SLOTS = places.length;

/** Strikes from nearby; beams reach their target at once, all others throw something. */
const MELEE = 1;
const BEAMS = [13, 14];
/** So long is a beam as it is drawn. */
const BEAM_LENGTH = 450;

const NEXT_COMES = 300;
const FIRST_TURN = 600;
const NEXT_TURN = 1000;
const RUN = 200;
const FLIGHT = 150;
const FIRE_TIME = { near: 400, far: 300 };
const WAY_HOME = { after: 600, takes: 100 };
/**
 * The chance that a blow from the player's side fells its target. Monsters fell nobody.
 */
const KILLS = 0.3;
const FALLS_AFTER = 600;
const LIES = 3000;
/** After a fall. */
const CHEER = 500;
const APPEARS = 250;
/** Whoever is hit. */
const FLASH = 120;
/** Blows are heard from afar. */
const VOLUME = 0.3;

const look = { type: SkeletonSprite.TYPE_SKILL } as const;

const { ATTACT1, HIT, DEAD } = ActionName;

/**
 * The player's heroes fight on and on against soldiers of the stage. Nobody wins: who has fallen rises again, and leaves
 * something behind.
 */
export class IdleFight {
  private readonly time = new Timeline();
  private fighters: (Fighter | undefined)[] = [];
  /**
   * Missiles in flight. Their scripts dispose of them on arrival, but a cleared timeline does not
   * get that far, so end() needs to find them here.
   */
  private readonly missiles = new Set<MagicEffect>();
  /** Whom the server has sent last. */
  private known = '';

  /** The figures stand in `field`, and effects are seen above them in `air`. */
  constructor(
    private readonly field: Node,
    private readonly air: Node,
    private readonly onSpoils: (place: Point) => void,
  ) {}

  /** The same ones fight on without a break. */
  begin(attackers: readonly HangFightUnitInfo[], monsters: readonly HangFightUnitInfo[]) {
    // Compared as text, because the same line-up may come again in new objects.
    const sides = JSON.stringify([attackers, monsters]);
    if (sides === this.known) return;
    this.end();
    // The former fight has ended by now and nothing is remembered, so a later call with the same
    // empty side passes through here again without harm.
    if (!attackers.length) return;
    this.known = sides;
    ResLoader.preLoad(filesOf([...attackers, ...monsters].flatMap(effectsOf)));
    eachFrame(this, 'time', this.pass);
    this.time.run(this.fight(attackers.slice(0, SIDE), monsters.slice(0, SIDE)));
  }

  end() {
    this.known = '';
    stop(this, 'time');
    // Cleared before the figures go, so that no script or glide goes on working on a role that has
    // been disposed of.
    this.time.clear();
    for (const missile of this.missiles) missile.dispose();
    this.missiles.clear();
    for (const fighter of this.fighters) {
      if (!fighter) continue;
      // Whoever is just rising is shown at once.
      BattleTime.glide<BattleRole>(fighter.role, { alpha: 1 }, 0);
      fighter.role.dispose();
    }
    this.fighters = [];
  }

  private readonly pass = (ms: number) => this.time.advance(ms);

  private *fight(attackers: readonly HangFightUnitInfo[], monsters: readonly HangFightUnitInfo[]): Script {
    for (let slot = 0; slot < SLOTS; slot++) {
      // Monsters count from zero in their own list: slot 4 is monsters[1]. A gap leaves its slot
      // empty and costs no waiting time.
      const unit = isOwn(slot) ? attackers[slot] : monsters[slot - SIDE];
      if (!unit) continue;
      this.fighters[slot] = this.enter(slot, unit);
      yield NEXT_COMES;
    }
    // Without an opponent everybody just stands there.
    if (!attackers.length || !monsters.length) return;
    const roles = this.fighters.map((fighter) => fighter?.role);
    yield rehearse(roles, [ActionName.RUN, ATTACT1, HIT, DEAD]);
    yield FIRST_TURN;
    // Empty slots are passed over without a yield. That cannot spin forever, because both sides
    // have somebody by now and each blow yields.
    for (let slot = 0; ; slot = (slot + 1) % SLOTS) {
      const attacker = this.fighters[slot];
      if (!attacker) continue;
      // With two heroes and one monster, slot 0 gets from 3 and count 1, so the target is slot 3;
      // the monster chooses between slots 0 and 1.
      const { from, count } = opponentsOf(slot, attackers.length, monsters.length);
      const target = this.fighters[randomInt(from, from + count - 1)];
      if (!target) continue;
      yield this.strike(attacker, target);
      if (isOwn(slot) && clock.random() < KILLS) {
        yield this.fall(target);
        // The loop's step turns the last slot into 0, so after a fall the player's first hero
        // strikes again.
        slot = SLOTS - 1;
        yield FIRST_TURN;
      } else yield NEXT_TURN;
    }
  }

  private enter(slot: number, unit: HangFightUnitInfo): Fighter {
    const [x, y] = places[slot];
    const role = BattleRole.getRole(unit.body);
    // A height of 300 becomes 300 * 0.56 = 168. The figure starts out invisible and is faded in by
    // the glide below, which is over before the next one enters.
    set(role, { x, y, height: unit.height * HEIGHT, side: isOwn(slot) ? 1 : -1, alpha: 0 });
    this.time.glide<BattleRole>(role, { alpha: 1 }, APPEARS);
    role.setScale(SIZE);
    role.play(ActionName.STAND);
    role.body = unit.body;
    this.field.add(role);
    const fighter = { slot, unit, role };
    this.settle(fighter);
    return fighter;
  }

  /** Who stands nearer is drawn later. */
  private settle({ role }: Fighter) {
    role.zOrder = Math.round(role.y);
  }

  /** Every blow lands, and the next one comes after it. */
  private *strike(attacker: Fighter, target: Fighter): Script {
    // Take events at 100, 380 and 530, of which the last two are hits. A melee blow lands its hits
    // at 100 and 250. A thrower sends missiles at all three times, waits until 530 + 150 = 680,
    // and his hits land at 680 and 830.
    const events = getSkeEvents(attacker.role, ATTACT1);
    if (attacker.unit.fireType === MELEE) yield* this.approach(attacker, target);
    attacker.role.play(ATTACT1, false);
    if (attacker.unit.fireType === MELEE) {
      this.show(attacker, effectIn(attacker.unit.attackEffect), target.role.x, target.role.y, 0.3);
      yield events[0]?.time ?? FIRE_TIME.near;
    } else yield* this.throwAll(attacker, target, events.length ? events.map(({ time }) => time) : [FIRE_TIME.far]);
    const times = hitTimes(events);
    for (const [i, time] of times.entries()) this.time.after(time, () => this.land(attacker, target, i));
    yield times[times.length - 1];
    // Runs beside the main script. The way home is over after 700 ms, before the pause of 1000 ms
    // ends and somebody else strikes.
    if (attacker.unit.fireType === MELEE) this.time.run(this.goHome(attacker));
  }

  private *approach(attacker: Fighter, target: Fighter): Script {
    const { role } = attacker;
    // Half of both weights serves as the gap between them: two of 150 stand 150 apart, and side
    // decides from which direction the attacker comes.
    const distance = (attacker.unit.weight + target.unit.weight) / 2;
    role.play(ActionName.RUN);
    yield this.time.glide<BattleRole>(role, { x: target.role.x - role.side * distance, y: target.role.y }, RUN);
    this.settle(attacker);
  }

  private *goHome(fighter: Fighter): Script {
    const [x, y] = places[fighter.slot];
    yield WAY_HOME.after;
    yield this.time.glide<BattleRole>(fighter.role, { x, y }, WAY_HOME.takes);
    this.settle(fighter);
  }

  /** One after another, at these times of the blow. */
  private *throwAll(attacker: Fighter, target: Fighter, times: readonly number[]): Script {
    for (const time of times) this.time.after(time, () => this.time.run(this.throwOne(attacker, target)));
    // Waits for the latest missile to arrive, so that the hits which follow do not come too early.
    yield Math.max(...times) + FLIGHT;
  }

  private *throwOne({ unit, role }: Fighter, target: Fighter): Script {
    const effect = effectIn(unit.flyEffect);
    if (!effect) return;
    const isBeam = BEAMS.includes(unit.fireType);
    const missile = playMagic(this.air, role.x, role.y - role.height / 2, effect, { loop: true, ...look, scale: SIZE });
    this.missiles.add(missile);
    // A beam is stretched to its target: from x 257 to x 547 it gets 290 / 450, about 0.64.
    // Towards the left the value turns negative, which mirrors it.
    missile.scaleX = isBeam ? (target.role.x - role.x) / BEAM_LENGTH : role.side;
    if (!isBeam) {
      this.time.glide<MagicEffect>(missile, { x: target.role.x, y: middleOf(target) }, FLIGHT);
    }
    yield FLIGHT;
    // Taken out of the set first, so that end() does not dispose of it a second time.
    this.missiles.delete(missile);
    missile.dispose();
  }

  private land(attacker: Fighter, target: Fighter, hit: number) {
    const { role } = target;
    const { effect, isLow } = hitLook(attacker.unit, hit);
    role.play(HIT, false);
    role.flash(FLASH);
    this.show(target, effect, role.x, isLow ? role.y : middleOf(target));
    const { hitSound } = attacker.unit;
    // The player thinks of something else.
    if (!hitSound.length || topDialog()) return;
    SoundManager.playSkillSound(String(hitSound[randomInt(0, hitSound.length - 1)]), VOLUME);
  }

  private show({ role }: Fighter, effect: string, x: number, y: number, scale = SIZE) {
    if (effect) playMagicOnce(this.air, x, y, effect, { ...look, scale, facing: role.side });
  }

  private *fall({ role, slot }: Fighter): Script {
    yield FALLS_AFTER;
    role.dead();
    const [x, y] = places[slot];
    this.onSpoils({ x, y });
    yield CHEER;
    // Only the player's side cheers, since only its blows lead here; slots without a hero are
    // skipped.
    for (const winner of this.fighters.slice(0, SIDE)) winner?.role.play(ActionName.SUCCEED, false);
    // The cheer is part of the time on the ground, so the fallen one rises 3000 ms after he went
    // down.
    yield LIES - CHEER;
    role.revive();
  }
}

/**
 * A figure's y is at its feet and y grows downwards: at y -9 and height 168 the middle is -93.
 */
const middleOf = ({ role }: Fighter) => role.y - role.height / 2;
