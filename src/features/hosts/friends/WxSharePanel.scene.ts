/*
 * Lays out the dialog for inviting friends: a picture and four tabs at the top, four groups in the
 * space below, and one button. The groups overlap on purpose, because the panel makes only the one
 * of the chosen tab visible.
 */
import {
  at,
  button,
  clockLine,
  dialog,
  group,
  image,
  inset,
  middle,
  ranking,
  rewardRows,
  scene,
  tabRow,
  text,
} from '../../../gamekit/kit';
import { perks } from '../perkDialog';
import { steps } from '../steps';

const WIDTH = 620;
const HEIGHT = 1080;
const TOP = 342;
/**
 * At 958, this also bounds the lists above. The inset goes from 342 to 958 - 12 = 946, and the
 * gifts inside it from 348 to 940, which leaves 6 on either side.
 */
const BUTTON = HEIGHT - 122;
const list = { x: 40, width: WIDTH - 80 };

/**
 * The tab labels have to stand in the order of `pages` in `WxSharePanel`. The ranking has no width
 * for values because the panel leaves them empty.
 */
export const WxSharePanelScene = scene(
  'platform/wx/share/WxSharePanel',
  dialog(
    '邀请好友',
    WIDTH,
    HEIGHT,
    image({ skin: 'wxshare/friends.png', ...at(36, 60, WIDTH - 72, 200) }),
    tabRow('tabs', { ...list, y: 270, spacing: 6 }, '分享有礼', '邀请奖励', '邀请排名', '朋友圈'),
    group(
      'first',
      {},
      image({ skin: 'wxshare/card.png', ...at(90, TOP + 24, 440, 253) }),
      ...perks(TOP + 304),
      text({ text: '第一次邀请好友，可得以上奖励', ...at(50, TOP + 502, 520, 40), ...middle }),
    ),
    group(
      'invitations',
      {},
      inset(34, TOP, WIDTH - 68, BUTTON - TOP - 12),
      rewardRows('gifts', { ...list, y: TOP + 6, height: BUTTON - TOP - 24 }),
    ),
    group(
      'ranking',
      {},
      clockLine({ name: 'txtEnd', ...at(50, TOP, 520, 32), ...middle }),
      ranking('ranks', list.width, { x: list.x, y: TOP + 38, height: BUTTON - TOP - 50, valueWidth: 0 }),
    ),
    group(
      'moments',
      {},
      ...steps(
        TOP + 40,
        ['第一步：点击右上角', 'wxshare/menu.png'],
        ['第二步：点击“分享到朋友圈”', 'wxshare/moments.png'],
        ['第三步：点击右上角按钮“发表”', 'wxshare/post.png'],
      ),
      ...perks(TOP + 350, '分享奖励'),
    ),
    button({ name: 'btnDo', label: '前往邀请', x: 190, y: BUTTON, width: 240 }),
  ),
);
