import { GetHeroWeightImgPath } from '../cells/cellRules';
import type { DataHero } from '../cells/GridData';

const BY_STARS = ['S', 'D', 'C', 'B', 'A', 'S'];
/** For heroes without a grade their stars stand for it. */
export const GetHeroWeightImgPath2 = (star: number) => `grid/${BY_STARS[star] ?? 'S'}.png`;

export const heroGradeSkin = (weightLv: number, star: number) =>
  weightLv ? GetHeroWeightImgPath(weightLv) : GetHeroWeightImgPath2(star);

/** The strongest first: by stars, then by power. Equal ones keep their places. */
export const sortHeros = (a: DataHero, b: DataHero) => b.star - a.star || b.zhandouli - a.zhandouli;

/** Those who fight in the main line-up first, then the strongest. */
export const sortHerosInHeroBag = (fighting: ReadonlyMap<number, unknown>) => (a: DataHero, b: DataHero) =>
  Number(fighting.has(b.index)) - Number(fighting.has(a.index)) || sortHeros(a, b) || b.id - a.id;
