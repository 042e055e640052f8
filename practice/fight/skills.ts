// What fighters can do. Each job has its plain blow, and several great skills that its heroes share.
import type { Hero } from '../../art/people';
import type { Element } from '../../art/skeletons/effects/kit';
import type { CombatSkillConfigInfo } from '../../src/net/records';
import type { Given } from '../frame/wire';
import type { Aim } from './aims';
import type { BuffName } from './buffs';
import { sounds } from './sounds';

export interface Skill {
  id: number;
  aim: Aim;
  /** Damage, or healing on the own side, as a share of the attack. */
  power: number;
  gives?: BuffName;
  /** How often it does. */
  chance?: number;
  /** What the attacker gives to itself. */
  gains?: BuffName;
  /** This share of the damage heals the attacker. */
  drains?: number;
  /** Energy that it takes from its targets. */
  robs?: number;
  /** Calls back whoever has fallen last. */
  revives?: boolean;
  look: Given<CombatSkillConfigInfo>;
}

type Effect = `${string}_${Element}`;
type Plan = Omit<Skill, 'id' | 'look'>;

const melee = 1;
const column = 2;
const middle = 6;
const otherHalf = 7;
const missile = 8;
const blink = 10;
const hidden = 11;
const rush = 16;
const volley = 17;
const still = 18;
const sliding = 20;
const spell = 21;
const atOnce = 51;

const usual = (
  job: number,
  fireType: number,
  hitEffect: Effect,
  sound: number,
  plan: Plan,
  more: Given<CombatSkillConfigInfo> = {},
): Skill => ({
  id: job,
  ...plan,
  look: { skillID: job, fireType, attackAction: 'attack1', hitEffect, hitSound: [sound], ...more },
});

/** By job. Their ids are the jobs. */
const plainSkills: Readonly<Record<number, Skill>> = {
  1: usual(1, melee, 'slash_gold', sounds.blade, { aim: 'front', power: 1 }, { hitBack: 1, attackActionBJ: 'attack2' }),
  2: usual(2, spell, 'burst_thunder', sounds.thunder, { aim: 'any', power: 0.95 }),
  3: usual(3, missile, 'burst_wind', sounds.arrow, { aim: 'any', power: 1 }, { flyEffect: 'arrow_wind', hitBack: 1 }),
  4: usual(4, melee, 'slash_dark', sounds.blade, { aim: 'back', power: 1.05 }, { hitEffectBJ: 'slash2_blood' }),
  5: usual(5, missile, 'burst_heal', sounds.help, { aim: 'any', power: 0.7 }, { flyEffect: 'ball_heal' }),
};

interface Great extends Plan {
  name: string;
  fireType: number;
  hit: Effect;
  sound: number;
  look?: Given<CombatSkillConfigInfo>;
}

/** The camera comes near the target, and the others step back into the dark. */
const close = { screenCam: '2,1.3,1500,250', screenMask: '0,0,1400' };
/** The camera turns to the other side. */
const wide = { screenCam: '4,1.1,1700,300', screenMask: '0,0,1500' };

const greatSkills: Readonly<Record<number, readonly Great[]>> = {
  1: [
    {
      name: '烈焰斩',
      fireType: melee,
      aim: 'front',
      power: 2.6,
      gives: 'fire',
      hit: 'slash2_fire',
      sound: sounds.fire,
      look: { ...close, attackEffect: 'aura_fire', hitBack: 1, quake: '4,8,150' },
    },
    {
      name: '横扫千军',
      fireType: column,
      aim: 'row',
      power: 1.7,
      gives: 'stun',
      chance: 0.5,
      hit: 'slash3_wind',
      sound: sounds.blade,
      look: { ...close, hitBack: 2, quake: '8,3,180' },
    },
    {
      name: '万夫莫敌',
      fireType: middle,
      aim: 'all',
      power: 0.95,
      gains: 'thorns',
      hit: 'slash2_gold',
      sound: sounds.heavy,
      look: { ...wide, attackEffect: 'aura_gold', quake: '6,10,240' },
    },
    {
      name: '三进三出',
      fireType: rush,
      aim: 'some',
      power: 1.5,
      drains: 0.3,
      hit: 'slash_ice',
      sound: sounds.blade,
      look: { screenMask: '0,0,2400' },
    },
    {
      name: '直捣黄龙',
      fireType: otherHalf,
      aim: 'back',
      power: 2.5,
      gives: 'stun',
      hit: 'slash3_thunder',
      sound: sounds.thunder,
      look: { ...close, hitBack: 1, bullet: '700,260,0.4' },
    },
  ],
  2: [
    {
      name: '五雷轰顶',
      fireType: spell,
      aim: 'all',
      power: 1,
      hit: 'pillar_thunder',
      sound: sounds.thunder,
      look: { ...wide, unifyCast: 1, fireEffect: 'storm_thunder,0', quake: '3,9,260' },
    },
    {
      name: '冰封千里',
      fireType: spell,
      aim: 'row',
      power: 1.2,
      gives: 'ice',
      chance: 0.7,
      hit: 'storm_ice',
      sound: sounds.ice,
      look: { ...wide, attackEffect: 'aura_ice' },
    },
    {
      name: '火凤燎原',
      fireType: still,
      aim: 'all',
      power: 0.7,
      gives: 'fire',
      chance: 0.6,
      hit: 'burst_fire',
      sound: sounds.fire,
      look: { ...wide, fireEffect: 'storm_fire,0', movieEffect: 1 },
    },
    {
      name: '点石成兵',
      fireType: spell,
      aim: 'some',
      power: 1,
      gives: 'stone',
      chance: 0.8,
      hit: 'storm_earth',
      sound: sounds.heavy,
      look: { ...wide, unifyCast: 1, quake: '2,8,300' },
    },
    {
      name: '摄魂夺魄',
      fireType: volley,
      aim: 'some',
      power: 1.3,
      gives: 'silence',
      hit: 'vortex_dark',
      sound: sounds.heavy,
      look: { ...wide, flyEffect: 'ball_dark', attackEffect: 'aura_dark' },
    },
  ],
  3: [
    {
      name: '百步穿杨',
      fireType: missile,
      aim: 'weakest',
      power: 2.7,
      gives: 'mark',
      hit: 'burst_gold',
      sound: sounds.arrow,
      look: { ...close, flyEffect: 'arrow_gold', attackEffect: 'aura_gold', hitBack: 2 },
    },
    {
      name: '万箭齐发',
      fireType: volley,
      aim: 'all',
      power: 0.95,
      hit: 'burst_wind',
      sound: sounds.arrow,
      look: { ...wide, flyEffect: 'arrow_wind', flyCoords: '160' },
    },
    {
      name: '见血封喉',
      fireType: missile,
      aim: 'back',
      power: 2,
      gives: 'poison',
      hit: 'slash_dark',
      sound: sounds.arrow,
      look: { ...close, flyEffect: 'arrow_dark' },
    },
  ],
  4: [
    {
      name: '幻影连杀',
      fireType: blink,
      aim: 'some',
      power: 1.5,
      gives: 'blood',
      chance: 0.5,
      hit: 'slash_dark',
      sound: sounds.blade,
      look: { screenMask: '0,0,3000' },
    },
    {
      name: '瞒天过海',
      fireType: hidden,
      aim: 'weakest',
      power: 2.8,
      gives: 'blood',
      hit: 'slash3_blood',
      sound: sounds.blade,
      look: { ...close, splashScreen: '500,500' },
    },
    {
      name: '釜底抽薪',
      fireType: melee,
      aim: 'back',
      power: 2.2,
      robs: 40,
      gives: 'fear',
      hit: 'slash2_water',
      sound: sounds.blade,
      look: { ...close, hitBack: 1 },
    },
  ],
  5: [
    {
      name: '妙手回春',
      fireType: atOnce,
      aim: 'allies',
      power: 0.9,
      gives: 'healing',
      chance: 0.5,
      hit: 'blessing_heal',
      sound: sounds.help,
      look: { unifyCast: 1 },
    },
    {
      name: '金钟护体',
      fireType: sliding,
      aim: 'allies',
      power: 0.3,
      gives: 'shield',
      hit: 'blessing_gold',
      sound: sounds.help,
      look: { attackEffect: 'aura_gold' },
    },
    {
      name: '起死回生',
      fireType: spell,
      aim: 'hurt',
      power: 2.2,
      revives: true,
      hit: 'pillar_heal',
      sound: sounds.help,
      look: { unifyCast: 1 },
    },
    {
      name: '众志成城',
      fireType: spell,
      aim: 'allies',
      power: 0.4,
      gives: 'strength',
      gains: 'totem',
      hit: 'blessing_fire',
      sound: sounds.help,
    },
  ],
};

/** What some are famous for. */
const famous: Readonly<Record<number, string>> = {
  101001: '江东猛虎',
  102001: '火烧赤壁',
  201001: '青龙偃月',
  201002: '当阳怒吼',
  201003: '七进七出',
  202001: '空城绝唱',
  205001: '桃园结义',
  302001: '鹰视狼顾',
  305001: '魏武挥鞭',
  401001: '天下无双',
  405001: '闭月之舞',
  405002: '五禽之戏',
};

export const plainSkillOf = ({ job }: Hero) => plainSkills[job];

/** Their ids are their heroes'. */
export function greatSkillOf({ body, job, camp }: Hero): Skill & { name: string } {
  const all = greatSkills[job];
  const { name: usualName, fireType, hit, sound, look, ...plan } = all[((body % 1000) - 1 + camp * 2) % all.length];
  const name = famous[body] ?? usualName;
  return {
    id: body,
    name,
    ...plan,
    look: {
      skillID: body,
      name,
      fireType,
      attackAction: 'skill1',
      hitEffect: hit,
      hitSound: [sound],
      fireSound: sound,
      ...look,
    },
  };
}

const beastElements = [
  ['thunder', sounds.thunder],
  ['fire', sounds.fire],
  ['ice', sounds.ice],
  ['wind', sounds.arrow],
] as const satisfies readonly (readonly [Element, number])[];

/** Beasts fill the field with three effects. */
export function beastSkill(body: number): Skill {
  const [element, sound] = beastElements[body % beastElements.length];
  const attackEffect = `storm_${element},vortex_${element},pillar_${element}`;
  return {
    id: body,
    aim: 'all',
    power: 0.8,
    look: {
      skillID: body,
      attackEffect,
      hitEffect: `burst_${element}`,
      hitSound: [sound],
      fireSound: sounds.heavy,
      quake: '6,12,400',
      screenMask: '0,0,2600',
    },
  };
}

/** Divine weapons strike by themselves while their skills are called out. Each job has its own. */
export const weapons = [
  { id: 1, name: '方天画戟', skill: '破军之势', element: 'fire', body: 21_002 },
  { id: 2, name: '八卦扇', skill: '奇门遁甲', element: 'thunder', body: 21_004 },
  { id: 3, name: '落日弓', skill: '落日流光', element: 'gold', body: 21_003 },
  { id: 4, name: '鱼肠剑', skill: '见血无痕', element: 'blood', body: 21_000 },
  { id: 5, name: '九节杖', skill: '太平要术', element: 'wind', body: 21_005 },
] as const satisfies readonly { id: number; name: string; skill: string; element: Element; body: number }[];
export type Weapon = (typeof weapons)[number];

const WEAPON_SKILL = 3;

export const weaponSkill = ({ id, skill, element }: Weapon): Skill => ({
  id: 100 + id,
  aim: 'some',
  power: 0.5,
  look: {
    skillID: 100 + id,
    fireType: 0,
    contentType: WEAPON_SKILL,
    content: skill,
    hitEffect: `slash2_${element}`,
    hitSound: [sounds.blade],
  },
});
