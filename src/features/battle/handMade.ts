// Battles made by hand, for tests and pictures: `fight(units, [frame({ skillList: [blow(1, 1, [7, -300])] })])`.

import { SessionHandler } from '../../boot/SessionHandler';
import { Attr } from '../../data/Attr';
import { showResult } from '../../gamekit/fights/results';
import { deliver } from '../../net/receive';
import {
  AttrInfo,
  CombatBuffChangeInfo,
  CombatBufferConfigInfo,
  CombatBuffListInfo,
  CombatCmdInfo,
  CombatFinishInfo,
  CombatFrameInfo,
  CombatHitInfo,
  CombatPetInfo,
  CombatSkillActionInfo,
  CombatSkillConfigInfo,
  CombatUnitInfo,
} from '../../net/records';
import { set } from '../../uikit/panel';

const of =
  <T extends object>(type: new () => T) =>
  (fields: Partial<T>): T =>
    set(new type(), fields);

export const unit = of(CombatUnitInfo);
export const pet = of(CombatPetInfo);
export const skill = of(CombatSkillConfigInfo);
export const buffer = of(CombatBufferConfigInfo);
export const command = of(CombatCmdInfo);
export const frame = of(CombatFrameInfo);
export const action = of(CombatSkillActionInfo);
export const hit = of(CombatHitInfo);
export const finish = of(CombatFinishInfo);

export const life = (value: number) => [of(AttrInfo)({ key: Attr.HP_COMBAT, value })];

export const general = (pos: number, body: number, more: Partial<CombatUnitInfo> = {}) =>
  unit({
    pos,
    body: String(body),
    camp: Math.floor(body / 100_000),
    lv: 30 + pos,
    name: `No. ${pos}`,
    width: 100,
    height: 165,
    hpMax: 1000,
    hpNow: 1000,
    mpMax: 100,
    mpNow: 50,
    ...more,
  });

/** Hits are [slot, change of life, life after it, flag]. */
export const blow = (
  attackPos: number,
  skillID: number,
  ...hits: readonly (readonly [pos: number, change: number, hpNow?: number, flag?: number])[]
) =>
  action({
    attackPos,
    skillID,
    mpNow: 60,
    hitList: hits.map(([pos, change, hpNow = 500, flag = 0]) =>
      hit({ pos, flag, hpNow, mpNow: 60, attrs: life(change) }),
    ),
  });

export const buffs = (pos: number, op: number, bufferID: number, change: Partial<CombatBuffChangeInfo> = {}) =>
  set(new CombatBuffListInfo(), {
    pos,
    list: [of(CombatBuffChangeInfo)({ op, bufferID, cnt: 1, ...change })],
  });

export interface Fight {
  units: CombatUnitInfo[];
  pets?: CombatPetInfo[];
  skills?: CombatSkillConfigInfo[];
  buffers?: CombatBufferConfigInfo[];
  cmds?: CombatCmdInfo[];
  speed?: number;
}

/** As if the server had sent it. */
export const begin = ({ units, pets = [], skills = [], buffers = [], cmds = [], speed = 1 }: Fight) =>
  deliver('GC_COMBAT_BEGIN', { units, pets, mapId: 1, skills, cmds, buffers, skinSkills: [], speed, shenbings: [] });
export const sendFrames = (frames: CombatFrameInfo[], isStart = 1) => deliver('GC_COMBAT_FRAME', { isStart, frames });
export const sendFinish = (result: Partial<CombatFinishInfo> = {}) =>
  deliver('GC_COMBAT_FINISH', { result: finish({ ret: 1, type: 1, ...result }) });

/** From the last blow straight to the city. */
export const leaveAtOnce = () => showResult.fill(() => SessionHandler.GC_ENTER_CITY());
