/*
 * Draws the pictures of the flash sale: ground, title, medallion and three icons.
 */
import { at, eventView, medallion, type Pictures, picture, things, title } from '../../../../art/draw';

/**
 * The icons share one size and placing, so a change here alters all three alike.
 */
const icon = (thing: string) => picture(96, 96, () => at(2, 2, thing, 0.92));

export const pictures: Pictures = {
  'center/flash.jpg': eventView('market', { hero: '孙尚香', light: 'dusk' }),
  'cn/center/flash.png': title(['秒杀礼包', 'Flash sale']),
  'yunying/sub/3068.png': medallion(things.pouch('#c8402f', '#ffc53a'), '#8a5cc0'),
  'center/mslb_icon1.png': icon(things.pouch('#3f9c7f', '#ffc53a')),
  'center/mslb_icon2.png': icon(things.gift('#3f7fb5', '#ffc53a')),
  'center/mslb_icon3.png': icon(things.chest('#d99a4c', '#ffc53a')),
};
