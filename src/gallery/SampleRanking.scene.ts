import { insetDown, page, podium, ranking, scene } from '../gamekit/kit';

export const SampleRankingScene = scene(
  'gallery/SampleRanking',
  page(
    '战力榜',
    {},
    podium('podium', { x: 48, y: 104 }),
    insetDown(36, 382, 36, 130),
    ranking('ranks', 624, { x: 48, top: 394, bottom: 142 }),
  ),
);
