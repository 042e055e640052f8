// Who stands where on the maps of the battlefield, and how strong they are.
import { Plan } from '../../art/isoMap/plan';
import { bodyNamed } from '../../art/people';
import { DAY } from '../../src/base/durations';
import { guandu, jungle, redCliffs } from '../../src/features/battlefield/maps/plans';
import { Field } from '../fight/fields';

/** Soldiers are beaten once. Leaders come again, so many times a day or without end. */
interface Enemy {
  name: string;
  body: number;
  /** How often he can be swept in a day; -1 for no limit, nothing for soldiers. */
  sweeps?: number;
}

export interface Ground {
  id: number;
  /** Of its map's file. */
  file: number;
  name: string;
  plan: Plan;
  /** Seconds after the beginning. */
  opensAfter: number;
  enemies: readonly Enemy[];
  /** How strong the first and the last of them are, compared with the player's heroes. */
  strength: readonly [first: number, last: number];
  /** Who fights beside the leaders. */
  officers: readonly string[];
  field: Field;
}

const NO_LIMIT = -1;
const soldier = (name: string, body: number): Enemy => ({ name, body });
const leader = (hero: string, sweeps = 3, name = hero): Enemy => ({ name, body: bodyNamed(hero), sweeps });

const spearman = 910_006;
const officer = 910_007;
const warrior = 910_001;

export const grounds: readonly Ground[] = [
  {
    id: 10_001,
    file: 11,
    name: '官渡',
    plan: new Plan(guandu),
    opensAfter: 0,
    enemies: [
      soldier('袁军斥候', spearman),
      leader('颜良'),
      soldier('袁军长枪兵', spearman),
      leader('文丑'),
      soldier('袁军校尉', officer),
      leader('张郃'),
      soldier('乌巢守军', spearman),
      soldier('袁军亲卫', officer),
      leader('袁绍', NO_LIMIT),
    ],
    strength: [0.4, 0.76],
    officers: ['颜良', '文丑', '张郃', '陈宫', '高顺'],
    field: Field.AUTUMN_WOOD,
  },
  {
    id: 10_002,
    file: 12,
    name: '赤壁',
    plan: new Plan(redCliffs),
    opensAfter: 300,
    enemies: [
      soldier('曹军水卒', spearman),
      leader('曹休'),
      soldier('曹军水卒', spearman),
      leader('徐晃'),
      leader('曹仁'),
      soldier('水寨校尉', officer),
      leader('张辽'),
      soldier('虎豹骑', officer),
      leader('许褚'),
      leader('曹操', NO_LIMIT),
    ],
    strength: [0.7, 0.98],
    officers: ['张辽', '许褚', '徐晃', '荀彧', '夏侯渊'],
    field: Field.NIGHT_LAKE,
  },
  {
    id: 10_003,
    file: 13,
    name: '南中',
    plan: new Plan(jungle),
    opensAfter: DAY,
    enemies: [
      soldier('蛮族猎手', warrior),
      leader('孟获', 3, '一擒孟获'),
      leader('孟获', 3, '二擒孟获'),
      leader('祝融', 3, '祝融夫人'),
      leader('孟获', 3, '三擒孟获'),
      soldier('洞主', 910_002),
      leader('孟获', 3, '四擒孟获'),
      leader('孟获', 3, '五擒孟获'),
      leader('孟获', 3, '六擒孟获'),
      leader('孟获', NO_LIMIT, '七擒孟获'),
    ],
    strength: [0.92, 1.18],
    officers: ['祝融', '孟获', '吕玲绮', '华佗', '公孙瓒'],
    field: Field.GREEN_WOOD,
  },
];

/** Leaders come again after they were beaten. */
export const isLeader = ({ enemies }: Ground, id: number) => !!enemies[id - 1]?.sweeps;

export const groundAt = (mapId: number) => grounds.find(({ id }) => id === mapId);

const A = 'A'.charCodeAt(0);
/** Where an enemy stands, counted from 1, and his wall, if somebody comes after him. */
export const placeOf = ({ plan }: Ground, id: number) => plan.places.get(String.fromCharCode(A + id - 1))!;
export const wallOf = ({ plan }: Ground, id: number) => plan.places.get(String(id));

/** 1 for a wall between what lies to its upper left and lower right, -1 for one across that. */
export const wayOfWall = ({ plan }: Ground, { col, row }: { col: number; row: number }) =>
  plan.isOpen(col - 1, row) && plan.isOpen(col + 1, row) ? 1 : -1;
