import { dialog, emptyState, inset, ranking, scene, tabRow } from '../../gamekit/kit';

export const FriendDamageRankDialogScene = scene(
  'friend/FriendDamageRankDialog',
  dialog(
    '排行榜',
    680,
    1040,
    tabRow('btnMainType', { x: 42, y: 62, width: 596 }, '排名', '伤害统计'),
    inset(38, 126, 604, 872),
    ranking('ranks', 584, { x: 48, y: 136, height: 852 }),
    emptyState('empty', '还没有人出战', { centerX: 0, y: 480 }),
  ),
);
