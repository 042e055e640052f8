/*
 * Draws the ground that the gift-code scene names, and a medallion with a ticket.
 */
import { eventView, medallion, type Pictures, things } from '../../../../art/draw';

export const pictures: Pictures = {
  'center/code.jpg': eventView('study', { hero: '诸葛亮', light: 'night' }),
  'yunying/sub/84.png': medallion(things.ticket('#c8402f', '#ffc53a'), '#553080'),
};
