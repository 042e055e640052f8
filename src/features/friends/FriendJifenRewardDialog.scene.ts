import { at, clockLine, dialog, image, inset, middle, rewardTiers, scene } from '../../gamekit/kit';

export const FriendJifenRewardDialogScene = scene(
  'friend/FriendJifenRewardDialog',
  dialog(
    '积分奖励',
    640,
    960,
    image({ skin: 'friend/spoils.jpg', ...at(38, 62, 564, 150) }),
    clockLine({ name: 'txtTime', ...at(60, 222, 520, 34), ...middle, fontSize: 22 }),
    inset(38, 262, 564, 656),
    rewardTiers('listPanel', at(46, 270, 548, 640)),
  ),
);
