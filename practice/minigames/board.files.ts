/** A blow, as the battle knows it by its number. */
export const files = [810801, 810802].flatMap((effect) => [`res/spine/${effect}.sk`, `res/spine/${effect}.png`]);
