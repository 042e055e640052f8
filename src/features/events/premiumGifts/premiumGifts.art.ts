import { each, eventView, medallion, type Pictures, things, title } from '../../../../art/draw';

const ids = [115, 309, 310, 311, 3082, 4303, 4403];
/** The great events of the season come each time with another look. */
const seasons = [5002, 5052].flatMap((id) => [104012, 104014, 104016].map((icon) => `${id}_${icon}`));
const offers = title(['神将礼包', 'Hero packs']);

export const pictures: Pictures = {
  'limitHero/shangcheng_bg.jpg': eventView('treasure', { hero: '大乔', light: 'dusk', tone: 'red' }),
  'limitHero/shangcheng_bg1.jpg': eventView('treasure', { hero: '红拂', light: 'spirit', tone: 'purple' }),
  'limitHero/shangcheng_bg2.jpg': eventView('city', { hero: '关银屏', light: 'dawn' }),
  'cn/yunying/shangCheng/406.png': title(['开服特惠', 'First offers']),
  'yunying/sub/406.png': medallion(things.coins('#ffc53a', '#ffd76c'), '#8a5cc0'),
  ...each('limitHero/*.jpg', seasons, () => eventView('market', { hero: '小乔', light: 'snow' })),
  ...each('cn/yunying/shangCheng/*.png', [...ids, ...seasons], () => offers),
  ...each('yunying/sub/*.png', ids, () => medallion(things.chest('#d99a4c', '#ffc53a'), '#c8402f')),
};
