import { switches } from '../kit';

/** Those who have them can do more on the street. */
export const cards = switches('cards', {
  held: { about: 'Everybody has the supreme card and the card of honour', value: false },
});
