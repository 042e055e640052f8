/** Where battles are fought, by the numbers of the pictures. */
export const Field = {
  CAMP: 1,
  AUTUMN_WOOD: 2,
  TOWN: 3,
  NIGHT_LAKE: 4,
  SNOW: 5,
  BURNT_LAND: 6,
  ENEMY_CAMP: 7,
  GREEN_WOOD: 8,
  AUTUMN_TOWN: 9,
  HILLS: 10,
  NIGHT: 11,
  WINTER_HILLS: 12,
} as const;
export type Field = (typeof Field)[keyof typeof Field];

const fields = Object.values(Field);

/** One after another, and then from the first one on. */
export const fieldOf = (number: number) => fields[number % fields.length];
