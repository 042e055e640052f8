import { each, eventView, medallion, type Pictures, things, title } from '../../../../art/draw';

const ids = [115, 309, 310, 311, 3082, 4303, 4403];
/** The great events of the season come each time with another look. */
const looks = [104012, 104014, 104016];
const seasons = [5002, 5052].flatMap((id) => looks.map((icon) => `${id}_${icon}`));
const offers = title(['神将礼包', 'Hero packs']);

export const pictures: Pictures = {
  'limitHero/shangcheng_bg.jpg': eventView('treasure', { hero: '大乔', light: 'dusk', tone: 'red' }),
  'limitHero/shangcheng_bg1.jpg': eventView('treasure', { hero: '红拂', light: 'spirit', tone: 'purple' }),
  'limitHero/shangcheng_bg2.jpg': eventView('city', { hero: '关银屏', light: 'dawn' }),
  'limitHero/shangcheng_bg3.jpg': eventView('city', { hero: '小乔', light: 'dusk', tone: 'red' }),
  'limitHero/shangcheng_bg4.jpg': eventView('hall', { hero: '鲁肃', light: 'dawn' }),
  'limitHero/shangcheng_bg5.jpg': eventView('garden', { hero: '大乔', light: 'dawn' }),
  'limitHero/shangcheng_bg6.jpg': eventView('heaven', { hero: '孙尚香', light: 'spirit' }),
  'cn/yunying/shangCheng/173.png': title(['国庆商城', 'Jubilee shop']),
  'cn/yunying/shangCheng/184.png': title(['合服商城', 'Union shop']),
  'cn/yunying/shangCheng/3094.png': title(['特惠礼包', 'Great value']),
  'cn/yunying/shangCheng/3095.png': title(['豪华礼包', 'Luxury packs']),
  'cn/yunying/shangCheng/406.png': title(['开服特惠', 'First offers']),
  'yunying/sub/173.png': medallion(things.sack('#e8402a', '#ffc53a'), '#3f7fb5'),
  'yunying/sub/184.png': medallion(things.chest('#5fc8d8', '#ffc53a'), '#8a5cc0'),
  'yunying/sub/3094.png': medallion(things.pouch('#3f9c7f', '#ffc53a'), '#c8402f'),
  'yunying/sub/3095.png': medallion(things.chest('#8a5cc0', '#ffc53a'), '#c8862f'),
  'yunying/sub/406.png': medallion(things.coins('#ffc53a', '#ffd76c'), '#8a5cc0'),
  ...each('limitHero/*.jpg', seasons, (season) =>
    eventView('market', { hero: '小乔', light: season.startsWith('5002') ? 'snow' : 'night' }),
  ),
  ...each('cn/yunying/shangCheng/*.png', ids, () => offers),
  ...each('cn/yunying/shangCheng/*.png', seasons, () => title(['佳节礼包', 'Holiday packs'])),
  ...each('yunying/sub/*.png', [...ids, ...looks], () => medallion(things.chest('#d99a4c', '#ffc53a'), '#c8402f')),
};
