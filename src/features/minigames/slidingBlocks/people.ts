interface Person {
  body: string;
  /** Where he stands before the game. Allies come from the left, enemies look there. */
  x: number;
  y: number;
  isEnemy?: boolean;
}

/** The first one has to come out, the others are in his way. Who stands nearer is drawn later. */
export const company: readonly Person[] = [
  { body: '205011', x: 180, y: 820 },
  { body: '305012', x: 610, y: 820, isEnemy: true },
  { body: '105034', x: 280, y: 960 },
  { body: '305011', x: 510, y: 960, isEnemy: true },
  { body: '205012', x: 180, y: 1100 },
  { body: '305008', x: 610, y: 1100, isEnemy: true },
];

export const BOSS = '105034';
/** By the numbers of their pictures. */
export const generals = company.map(({ body }) => body).filter((body) => body !== BOSS);
export const SOLDIER = '305010';
