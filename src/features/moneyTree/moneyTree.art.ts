import { banner, each, type Pictures, view } from '../../../art/draw';

/** Who invites to the packs of each resource. */
const hosts = ['关羽', '诸葛亮', '孙尚香', '周瑜', '曹操'] as const;
const places = ['camp', 'forge', 'forest', 'river', 'hall'] as const;

export const pictures: Pictures = {
  'moneyTree/garden.jpg': view('garden', { width: 608, height: 616, light: 'day', horizon: 0.5 }),
  ...each('resourceLB/image*_4.png', [1, 2, 3, 4, 5], (type) =>
    banner(places[type - 1]!, { width: 604, height: 300, hero: hosts[type - 1] }),
  ),
};
