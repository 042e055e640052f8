// The sky tower and the towers of the camps: who holds their floors, and how high everybody has come.
import { Combat } from '../../src/data/Combat';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { goals, steps } from '../events/goals';
import { ever, type Goods, gives, type Player, state, switches } from '../kit';
import { expIn } from '../role/pace';
import { guardsBy, type Ladder } from './ladder';

export const towers = switches('towers', {
  floor: {
    about: 'Floor of the sky tower up to which everybody has come at least; above 300 the camps open',
    value: 1,
  },
  key: { about: 'Seconds until a key of the sky tower comes back, or 0 for half an hour', value: 0 },
});

const { ITEM_GOLD, ITEM_ZUANSHI, ITEM_YINGHUN, ITEM_JINJIEGUO, ITEM_ZHAOJINLIN } = ItemConst;

export const SKY = 0;
/** The level of the guards at the bottom. */
const FIRST_GUARD = 8;
const SHOWN = 10;

export interface Tower extends Ladder {
  id: number;
  name: string;
  panel: Panel;
  /** What is said to heroes who may not climb it. */
  rule?: string;
}

const ofCamp = (id: number, name: string, combat: number, panel: Panel, camp: number, rule: string): Tower => ({
  ...{ id, name, combat, panel, camp, rule, top: 100 },
  guards: guardsBy('守塔人', 1000 * id, { lv: 10, growth: 2, perStar: 15, perGrade: 25 }),
});
const { CAMP_TOWER_1, CAMP_TOWER_2, CAMP_TOWER_3, CAMP_TOWER_4, CAMP_TOWER_5, CAMP_TOWER_6 } = Combat;

export const sky: Tower = {
  ...{ id: SKY, name: '通天塔', combat: Combat.ILLUSION_TOWER, panel: Panel.ILLUSION_TOWER, camp: 0 },
  top: 500,
  guards: guardsBy('守塔人', 0, { lv: FIRST_GUARD, growth: 1, perStar: 15, perGrade: 25 }),
};
export const campTowers: readonly Tower[] = [
  ofCamp(1, '魏之阶', CAMP_TOWER_1, Panel.CAMP_TOWER_1, 3, '只有魏国武将可以出战'),
  ofCamp(2, '蜀之门', CAMP_TOWER_2, Panel.CAMP_TOWER_2, 2, '只有蜀国武将可以出战'),
  ofCamp(3, '吴之台', CAMP_TOWER_3, Panel.CAMP_TOWER_3, 1, '只有吴国武将可以出战'),
  ofCamp(4, '群之梯', CAMP_TOWER_4, Panel.CAMP_TOWER_4, 4, '只有群雄可以出战'),
  ofCamp(5, '魔之宫', CAMP_TOWER_5, Panel.CAMP_TOWER_5, 5, '只有魔族武将可以出战'),
  ofCamp(6, '仙之殿', CAMP_TOWER_6, Panel.CAMP_TOWER_6, 6, '只有仙族武将可以出战'),
];

/** Of income. */
const MINUTES = 15;
export const gainsOf = (floor: number): Goods => ({
  [ITEM_GOLD]: 3000 + 400 * floor,
  [ITEM_YINGHUN]: 200 + 30 * floor,
  [ITEM_JINJIEGUO]: 5 + floor,
  ...expIn(FIRST_GUARD + floor, MINUTES),
});

// How high the player has come

const climbed = state('towers', () => ({
  floors: {} as Record<number, number>,
  /** How often the player has lost where he stands. */
  lost: {} as Record<number, number>,
}));
export const lostAt = (player: Player, { id }: Tower) => climbed(player).lost[id] ?? 0;
export const lose = (player: Player, tower: Tower) => {
  climbed(player).lost[tower.id] = lostAt(player, tower) + 1;
};

/** Where the player stands: the next floor to be won. */
export const floorOf = (player: Player, { id }: Tower) =>
  Math.max(climbed(player).floors[id] ?? 1, id === SKY ? towers.floor : 1);

/** From the player's floor upwards, as many as there are. */
export const floorsAbove = (player: Player, tower: Tower) => {
  const from = floorOf(player, tower);
  return Array.from({ length: Math.max(0, Math.min(SHOWN, tower.top + 1 - from)) }, (_, i) => from + i);
};

export function rise(player: Player, tower: Tower) {
  climbed(player).lost[tower.id] = 0;
  climbed(player).floors[tower.id] = floorOf(player, tower) + 1;
}

// What its heights bring

const heights = [3, 5, 10, 15, 20, 25, 30, 40, 50, 60, 70, 80, 90, 100, 150, 200, 250, 300, 400, 500];

const rewards = new Map(
  [sky, ...campTowers].map((tower) => {
    const reachable = heights.filter((of) => of <= tower.top);
    const all = goals(tower.panel, ever, (player) =>
      steps(reachable, floorOf(player, tower) - 1, (place) => ({
        [ITEM_ZUANSHI]: 40 + 10 * place,
        [ITEM_ZHAOJINLIN]: Math.ceil(place / 3),
      })),
    );
    return [tower.id, all];
  }),
);
export const rewardsOf = ({ id }: Tower) => rewards.get(id)!;
export const hasReward = (player: Player, tower: Tower) => rewardsOf(tower).isReady(player);

export function takeReward(player: Player, tower: Tower, id: number) {
  rewardsOf(tower).take(player, id);
}

gives(Panel.ILLUSION_TOWER, () => [gainsOf(1)]);
