/*
 * Draws the pictures that the panels of this folder name as skins, plus some round icons. Each key
 * is the path under which a skin is looked up, so it must match the scenes letter for letter, and
 * the sizes must match the places there.
 */
import { banner, drawHero, medallion, type Pictures, type PlaceName, things } from '../../../../art/draw';

/**
 * The size of the picture in a perk dialog.
 */
const wide = { width: 548, height: 220 };

/** Two on their way to where the game goes on. */
const away = (place: PlaceName, one: string, other: string) =>
  banner(place, {
    width: 640,
    height: 1080,
    horizon: 0.55,
    light: 'dawn',
    things: [
      [0.32, 0.24, drawHero(one)],
      [0.7, 0.3, drawHero(other)],
    ],
  });

/**
 * The width after the spread wins: the banner of WxToH5Panel is 588 wide, not 548.
 */
export const pictures: Pictures = {
  'platform/miniGame/convertTiktok1.png': away('mountain', '赵云', '孙尚香'),
  'platform/miniGame/convertTiktok2.png': away('river', '周瑜', '小乔'),
  'platform/wx/move/bg.png': banner('hall', { ...wide, width: 588, hero: '吕布', light: 'fire' }),
  'platform/kr/community.png': banner('garden', { ...wide, hero: '大乔', light: 'dawn' }),
  'platform/kr/level.png': banner('mountain', { ...wide, hero: '孙策', light: 'day' }),
  'yunying/main/292.png': medallion(things.crown('#ffc53a', '#c8402f'), '#553080'),
  'yunying/main/520.png': medallion(things.drum('#3f9c7f', '#ffc53a'), '#3f5f9c'),
  'yunying/main/5070.png': medallion(things.map('#ffe3b0', '#c8402f'), '#3f5f9c'),
  'yunying/main/522.png': medallion(things.shield('#3f9c7f', '#ffc53a'), '#b8452f'),
};
