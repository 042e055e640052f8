import type { DilaoHeroInfo, ItemInfo } from '../../../net/records';

/** Every stage is passed. */
export const ALL_PASSED = -1;

const passes = ['虎牢关', '官渡', '长坂坡', '赤壁'];
export const passName = (difficulty: number) => passes[difficulty - 1] ?? '定军山';

export const isFallen = ({ heroSimple }: DilaoHeroInfo) => heroSimple.hp <= 0;

/** The weakest come first. What is wished for most comes last, and what is there instead before it. */
const thirst: readonly (readonly [below: number, ...potions: number[]])[] = [
  [0.2, 2, 1, 0],
  [0.5, 1, 0],
  [0.8, 0],
];

/** What a hero drinks before he goes on by himself, if he needs anything: strong potions are for those who need them. */
export function potionFor(potions: readonly ItemInfo[], life: number): ItemInfo | undefined {
  if (potions.length < thirst.length) return undefined;
  const [, ...wanted] = thirst.find(([below]) => life < below) ?? [0];
  return wanted.map((i) => potions[i]).find(({ cnt }) => cnt > 0);
}
