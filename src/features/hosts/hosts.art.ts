import {
  at,
  banner,
  bodyNamed,
  down,
  drawHero,
  headOf,
  type LightName,
  line,
  medallion,
  type Pictures,
  type PlaceName,
  picture,
  things,
  view,
} from '../../../art/draw';

const wide = { width: 548, height: 220 };

const phone = [
  `<rect x="25" y="4" width="50" height="92" rx="10" fill="${down('#5a6a84', '#2b3446')}" ${line(4.6)}/>`,
  `<rect x="31" y="14" width="38" height="66" rx="3" fill="${down('#bfe9ff', '#5aa6e0')}" ${line(2)}/>`,
  `<circle cx="50" cy="88" r="4" fill="#dfe8f2"/>`,
  at(31, 28, things.shield('#3f9c7f', '#ffc53a'), 0.38),
].join('');

/** Somebody whom one can ask. */
const clerk = at(4, 2, headOf(bodyNamed('小乔'), 92));

/** On the cards by which players of apps tell their friends. The app shows them larger than high. */
const card = (place: PlaceName, light: LightName, ...names: readonly [string, string, string]) => {
  const [left, right, middle] = names.map((name) => at(0, 0, drawHero(name), 1.4));
  return view(place, {
    width: 500,
    height: 400,
    light,
    things: [
      [0.2, 0.74, left],
      [0.8, 0.74, right],
      [0.5, 0.86, middle],
    ],
  });
};

export const pictures: Pictures = {
  // These go into the packages for apps.
  'assets/images/0.jpg': card('city', 'dusk', '关羽', '张飞', '刘备'),
  'assets/images/1.jpg': card('camp', 'dawn', '赵云', '黄忠', '诸葛亮'),
  'assets/images/2.jpg': card('garden', 'day', '小乔', '黄月英', '貂蝉'),
  'assets/images/blank.png': picture(4, 4, () => ''),
  'assets/images/icon.png': picture(
    192,
    192,
    () =>
      `<rect width="192" height="192" fill="${down('#e2553c', '#8b1f16')}"/>${at(8, 10, headOf(bodyNamed('关羽'), 176))}`,
  ),

  'platform/tornveil/bindphone/bg.png': banner('treasure', {
    ...wide,
    hero: '黄月英',
    things: [[0.25, 0.12, at(-450, -860, phone, 9)]],
  }),
  'platform/tornveil/focus/bg.png': banner('market', { ...wide, hero: '貂蝉', light: 'dusk' }),
  'platform/tornveil/vipservice/bg.png': banner('garden', { width: 568, height: 240, hero: '小乔', light: 'dawn' }),
  'share/bg_fenxiangyouli1.png': banner('camp', { ...wide, hero: '刘备', light: 'dawn' }),

  'yunying/main/271.png': medallion(phone, '#b8452f'),
  'yunying/main/274.png': medallion(things.crown('#ffc53a', '#c8402f'), '#3f5f9c'),
  'yunying/main/291.png': medallion(phone, '#3f9c7f'),
  'yunying/main/10304.png': medallion(things.drum('#3f9c7f', '#ffc53a'), '#b8452f'),
  'yunying/main/10313.png': medallion(things.bell('#ffd45a', '#e2452a'), '#3f5f9c'),
  'yunying/main/10317.png': medallion(clerk, '#553080'),
  'yunying/main/900001.png': medallion(clerk, '#3f9c7f'),
  'yunying/main/1000000.png': medallion(clerk, '#3f5f9c'),
  'yunying/main/1000001.png': medallion(clerk, '#b8452f'),
};
