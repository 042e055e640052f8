import { Combat } from '../../data/Combat';

/** The sky tower, which all heroes climb, by the number that the server has for it. */
export const SKY = 0;

export interface Tower {
  title: string;
  colour: string;
  outline: string;
  /** The fights in it. */
  combat: number;
  /** Whose heroes may fight there; -1 for all. */
  camp: number;
}

/** By their numbers. Those of Wei and Wu have changed places with what heroes' camps are numbered by. */
export const towers: readonly Tower[] = [
  { title: '通天塔', colour: '#f7e19c', outline: '#883e42', combat: Combat.ILLUSION_TOWER, camp: -1 },
  { title: '魏之阶', colour: '#9faee1', outline: '#42508c', combat: Combat.CAMP_TOWER_1, camp: 3 },
  { title: '蜀之门', colour: '#8cc5bb', outline: '#306f70', combat: Combat.CAMP_TOWER_2, camp: 2 },
  { title: '吴之台', colour: '#f29fbf', outline: '#b74c6d', combat: Combat.CAMP_TOWER_3, camp: 1 },
  { title: '群之梯', colour: '#9eb0cd', outline: '#405168', combat: Combat.CAMP_TOWER_4, camp: 4 },
  { title: '魔之宫', colour: '#c1abf0', outline: '#75479b', combat: Combat.CAMP_TOWER_5, camp: 5 },
  { title: '仙之殿', colour: '#f7b290', outline: '#a04721', combat: Combat.CAMP_TOWER_6, camp: 6 },
];
export const towerAt = (id: number): Tower => towers[id] ?? towers[SKY];

/** Above this floor of the sky tower, those of the camps are open. */
export const CAMPS_FROM = 300;
