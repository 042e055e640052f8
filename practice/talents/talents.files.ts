/*
 * Lists the icon paths of the talents, from ui/talent/1001.png on.
 */
import { FIRST_ICON, slots } from './talents';

export const files = slots.flatMap(({ talents }, slot) =>
  talents.map((_, i) => `ui/talent/${FIRST_ICON + slot * 3 + i}.png`),
);
