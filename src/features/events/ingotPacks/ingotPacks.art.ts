import { eventView, medallion, type Pictures, things, title } from '../../../../art/draw';

export const pictures: Pictures = {
  'quanmin/packs166.jpg': eventView('market', { hero: '蔡文姬', light: 'autumn' }),
  'quanmin/packs401.jpg': eventView('treasure', { hero: '甄姬', light: 'dusk', tone: 'red' }),
  'quanmin/packs3086.jpg': eventView('cave', { hero: '哪吒', light: 'spirit' }),
  'quanmin/packs4307.jpg': eventView('mountain', { hero: '诸葛亮', light: 'night' }),
  'quanmin/packs4407.jpg': eventView('heaven', { hero: '嫦娥', light: 'dawn' }),
  'cn/quanmin/packs166.png': title(['元宝礼包', 'Ingot packs']),
  'cn/quanmin/packs401.png': title(['国庆礼包', 'Jubilee packs']),
  'cn/quanmin/packs3086.png': title(['神魔礼包', 'Demon packs']),
  'cn/quanmin/packs4307.png': title(['群星礼包', 'Star packs']),
  'cn/quanmin/packs4407.png': title(['仙缘礼包', 'Heaven packs']),
  'yunying/sub/166.png': medallion(things.ingot('#ffd35c'), '#c8402f'),
  'yunying/sub/401.png': medallion(things.ingot('#ffd35c'), '#3f9c7f'),
  'yunying/sub/3086.png': medallion(things.pouch('#8a5cc0', '#ffc53a'), '#553080'),
  'yunying/sub/4307.png': medallion(things.pouch('#3f7fb5', '#ffc53a'), '#3f5f9c'),
  'yunying/sub/4407.png': medallion(things.pouch('#ff9ab8', '#ffc53a'), '#c8862f'),
};
