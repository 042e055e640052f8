import { eventView, medallion, type Pictures, things, title } from '../../../../art/draw';

export const pictures: Pictures = {
  'caishen/packs233.jpg': eventView('treasure', { hero: '鲁肃', light: 'dusk', tone: 'gold' }),
  'caishen/packs402.jpg': eventView('arena', { hero: '关银屏', light: 'dusk' }),
  'caishen/packs407.jpg': eventView('market', { hero: '孙权', light: 'dawn' }),
  'caishen/packs3096.jpg': eventView('hall', { hero: '周瑜', light: 'day' }),
  'cn/caishen/packs233.png': title(['财神礼包', 'Fortune packs']),
  'cn/caishen/packs402.png': title(['国庆特惠', 'Jubilee offers']),
  'cn/caishen/packs407.png': title(['开服礼包', 'First packs']),
  'cn/caishen/packs3096.png': title(['合服礼包', 'Merger packs']),
  'yunying/sub/233.png': medallion(things.pouch('#c8402f', '#ffc53a'), '#3f9c7f'),
  'yunying/sub/402.png': medallion(things.gift('#ffc53a', '#e8402a'), '#3f9c7f'),
  'yunying/sub/407.png': medallion(things.chest('#d99a4c', '#ffc53a'), '#3f7fb5'),
  'yunying/sub/3096.png': medallion(things.gift('#3f9c7f', '#ffc53a'), '#b8452f'),
};
