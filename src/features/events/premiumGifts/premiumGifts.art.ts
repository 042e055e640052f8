import { each, eventView, medallion, type Pictures, things, title } from '../../../../art/draw';

const ids = [115, 309, 310, 311, 3082, 4303, 4403];
/** The great events of the season come each time with another look. */
const seasons = [5002, 5052].flatMap((id) => [104012, 104014, 104016].map((icon) => `${id}_${icon}`));
const offers = title(['神将礼包', 'Hero packs']);

export const pictures: Pictures = {
  'limitHero/shangcheng_bg.jpg': eventView('treasure', { hero: '大乔', light: 'dusk', tone: 'red' }),
  'limitHero/shangcheng_bg1.jpg': eventView('treasure', { hero: '红拂', light: 'spirit', tone: 'purple' }),
  ...each('limitHero/*.jpg', seasons, () => eventView('market', { hero: '小乔', light: 'snow' })),
  ...each('cn/yunying/shangCheng/*.png', [...ids, ...seasons], () => offers),
  ...each('yunying/sub/*.png', ids, () => medallion(things.chest('#d99a4c', '#ffc53a'), '#c8402f')),
};
