import { FIRST_ICON, slots } from './talents';

export const files = slots.flatMap(({ talents }, slot) =>
  talents.map((_, i) => `res/image/com/ui/talent/${FIRST_ICON + slot * 3 + i}.png`),
);
