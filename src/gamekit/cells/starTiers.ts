// Up to five stars a hero has plain ones, then one to four of the second kind, and from ten on a single great one.

/** The stars within a tier: 7 stars are 2 of the second kind. */
export const starsInTier = (stars: number) => (stars < 6 ? stars : stars < 10 ? stars - 5 : stars - 9);

/** The rarity that a hero's stars stand for. */
export const rarityOfStars = (stars: number) => (stars >= 10 ? 6 : Math.min(stars, 5));
