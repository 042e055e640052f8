// Writes down a fight as the frames that clients replay.
import { blowSounds } from '../../art/sounds/blows';
import { AttrId } from '../../src/data/attributes';
import type {
  CombatBuffChangeInfo,
  CombatCmdInfo,
  CombatFrameInfo,
  CombatHitInfo,
  CombatSkillActionInfo,
} from '../../src/net/records';
import type { Given } from '../frame/wire';
import { type BuffName, buffOf } from './buffs';
import type { Fighter } from './fighters';

/** What happens besides a blow. */
const commands = {
  drain: { cmd: 1, hitEffect: 'blessing_blood' },
  thorns: { cmd: 2, hitEffect: 'burst_earth', hitSound: blowSounds('glaive')[0] },
  rob: { cmd: 3, hitEffect: 'vortex_water|burst_water' },
} as const satisfies Record<string, Given<CombatCmdInfo>>;
export const allCommands = Object.values(commands);

/** The bits of a hit's `flag`. */
export const flags = { critical: 2, blocked: 4, holy: 16, peerless: 32 } as const;

const ops = { begins: 1, works: 2, ends: 3 } as const;

const life = (value: number) => (value ? [{ key: AttrId.HP_COMBAT, value }] : []);

/** A fighter after its life has changed by `change`. */
export const hitOn = ({ pos, hp, mp, isBoss }: Fighter, change: number, flag = 0): Given<CombatHitInfo> => ({
  pos,
  flag,
  hpNow: hp,
  mpNow: mp,
  attrs: life(change),
  // Nothing shakes a boss.
  cmd: isBoss && change < 0 ? -1 : 0,
});

export const extraOn = (fighter: Fighter, command: keyof typeof commands, change = 0): Given<CombatHitInfo> => ({
  ...hitOn(fighter, change),
  cmd: commands[command].cmd,
});

export class FightRecord {
  readonly frames: Given<CombatFrameInfo>[] = [];
  round = 1;
  /** Shown when the next frame begins, by place. */
  private changes = new Map<number, Given<CombatBuffChangeInfo>[]>();

  buff({ pos, hp, mp }: Fighter, name: BuffName, op: keyof typeof ops, change = 0) {
    const list = this.changes.get(pos) ?? [];
    this.changes.set(pos, list);
    const { id, turns } = buffOf(name);
    list.push({ op: ops[op], bufferID: id, cnt: 1, round: turns, hpNow: hp, mpNow: mp, attrs: life(change) });
  }

  /** `isCalled`: the name of the skill is called out. */
  action(action: Given<CombatSkillActionInfo>, isCalled = false) {
    const { attackPos: pos, skillID } = action;
    this.add({ skillList: [action], sayList: isCalled ? [{ pos, skillID }] : [] });
  }

  /** What no action has taken along. */
  finish() {
    if (this.changes.size) this.add({});
  }

  private add(frame: Given<CombatFrameInfo>) {
    const bufferList = [...this.changes].map(([pos, list]) => ({ pos, list }));
    this.changes.clear();
    this.frames.push({ round: this.round, bufferList, ...frame });
  }
}
