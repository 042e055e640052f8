/*
 * Draws the two banners and the event's round icon in code, each keyed by its picture path.
 */
import { banner, medallion, type Pictures, things } from '../../../../art/draw';

export const pictures: Pictures = {
  'themeToken/banner.png': banner('mountain', { light: 'fire', hero: '马超', width: 636, height: 206 }),
  'themeToken/super.png': banner('camp', { light: 'dusk', hero: '吕布', width: 568, height: 180 }),
  'yunying/main/208.png': medallion(things.token('#8a5cc0', '#ffc53a'), '#553080'),
};
