import { insetDown, page, ranking, scene } from '../gamekit/kit';

export const SampleRankingScene = scene(
  'gallery/SampleRanking',
  page('战力榜', {}, insetDown(36, 108, 36, 130), ranking('ranks', 624, { x: 48, top: 120, bottom: 142 })),
);
