/*
 * Turns a hero's record into what a cell or card shows. setHeroData fills a whole cell and relies
 * on placeStars for the row of stars and on showBadge for the camp; cards can use the smaller
 * helpers by themselves.
 */
import type { Image } from '../../../engine/Image';
import type { Node } from '../../../engine/Node';
import type { Label } from '../../../engine/text/Label';
import { type CampSign, showCamp } from '../../../uikit/rewards';
import { FOLDER, type HangUpHero, heroOf } from './tables';

const skin = (path: string) => `${FOLDER}/${path}.png`;
export const cardOf = ({ icon }: HangUpHero) => skin(`hero/big-hero-${icon}`);
/** The shield of his camp. */
export const showBadge = (sign: CampSign, { elc }: HangUpHero) => showCamp(sign, elc, `common/camp_${elc}.png`);

/** Where the stars of a row stand, around its middle. */
export const starX = (i: number, count: number, middle: number, step: number) => middle + (i - (count - 1) / 2) * step;

/**
 * Three stars around 55 with step 19 stand at 36, 55 and 74. Stars beyond the count are hidden, so
 * a reused row shows none left over.
 */
export function placeStars(stars: readonly Node[], count: number, middle: number, step: number) {
  stars.forEach((star, i) => {
    star.visible = i < count;
    star.x = starX(i, count, middle, step);
  });
}

interface HeroItem {
  heroBg: Image;
  heroIcon: Image;
  eleIcon: CampSign;
  starList: readonly Image[];
  heroNum: Label;
}

/** Without a hero it is an empty place. */
export function setHeroData(item: HeroItem, entry?: { id: number; num: number }) {
  // An id that heroOf does not find ends as an empty place too.
  const hero = entry && heroOf(entry.id);
  item.heroBg.skin = hero ? `common/cell_${hero.star - 1}.png` : 'common/cell_empty.png';
  for (const part of [item.heroIcon, item.eleIcon, item.heroNum]) part.visible = !!hero;
  placeStars(item.starList, hero?.star ?? 0, 55, 19);
  if (!hero) return;
  item.heroIcon.skin = skin(`hero/hero-${hero.icon}`);
  showBadge(item.eleIcon, hero);
  // A single copy shows no number.
  item.heroNum.text = entry.num > 1 ? entry.num : '';
}
