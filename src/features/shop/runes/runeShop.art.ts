import { eventView, medallion, type Pictures, things, title } from '../../../../art/draw';

export const pictures: Pictures = {
  'welfare/runeShop.jpg': eventView('study', { hero: '黄月英', light: 'dusk' }),
  'cn/welfare/runeShop.png': title(['兵符商店', 'Rune shop']),
  'yunying/sub/78.png': medallion(things.rune('#a06ae0', '#ffc53a'), '#3f7fb5'),
};
