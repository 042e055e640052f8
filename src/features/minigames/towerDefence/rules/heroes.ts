// Who can be recruited, and what they are worth beside each other.

export interface HeroRow {
  readonly id: number;
  readonly name: string;
  readonly spineName: string;
  /** What a blow takes, and the seconds from one to the next: at level 1, 2 ... */
  readonly attackValue: readonly number[];
  readonly attackSpeed: readonly number[];
  /** 0 to 4: how rarely he comes. */
  readonly quality: number;
}

export const MOST_LEVEL = 5;

/** By quality. */
const blows = [
  [30, 70, 80, 90, 100],
  [40, 80, 90, 100, 110],
  [50, 90, 100, 110, 120],
  [60, 100, 110, 120, 130],
  [60, 110, 120, 130, 140],
] as const;

export const TowerDefenceHeroTable: readonly HeroRow[] = (
  [
    ['乔国老', 104016, 0],
    ['马铁', 204015, 0],
    ['华佗', 405002, 0],
    ['王桃', 204018, 1],
    ['蒋钦', 105032, 1],
    ['大乔', 105002, 2],
    ['卞夫人', 305011, 2],
    ['马云禄', 205010, 3],
    ['曹操', 305001, 3],
    ['曹彰', 305008, 4],
  ] as const
).map(([name, body, quality], i) => ({
  id: i + 1,
  name,
  spineName: String(body),
  attackValue: blows[quality],
  attackSpeed: [1, 1, 1, 1, 1],
  quality,
}));

/** Of names, by quality. */
export const qualityColours = ['#ffffff', '#71f608', '#0897f6', '#c608f6', '#f6ec08'] as const;

export interface Gain {
  /** By the hero's number in the table. */
  readonly id: number;
  /** Shares of his own. */
  readonly attack?: number;
  readonly speed?: number;
}
interface Bond {
  readonly name: string;
  readonly gains: readonly [Gain, Gain];
}

/** Two who know each other fight better while both stand on the field. */
export const bonds: readonly Bond[] = [
  {
    name: '沛国同乡',
    gains: [
      { id: 3, speed: 0.1, attack: 0.1 },
      { id: 10, attack: 0.2 },
    ],
  },
  {
    name: '马氏兄妹',
    gains: [
      { id: 2, speed: 0.5 },
      { id: 8, attack: 0.3, speed: 0.3 },
    ],
  },
];
