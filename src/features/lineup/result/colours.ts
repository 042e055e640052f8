/** Texts on the dark ground of results. */
export const gainOnDark = '#63eb9d';
export const lossOnDark = '#ffbb5a';
export const goldOnDark = '#fbe58d';
export const lackOnDark = '#f96161';
