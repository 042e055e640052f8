/*
 * Lays out the page over the land: a title bar with counters below it at the top, a column of
 * entries at the right, and the main buttons along the bottom. The middle holds nothing, and the
 * outer box is marked `through`, since the land behind has to be seen and dragged there.
 */
import {
  at,
  box,
  button,
  entryButton,
  image,
  mark,
  middle,
  moneyItem2,
  piece,
  press,
  scene,
  signButton,
  storyTitle,
} from '../../../gamekit/kit';
import { buffItem } from '../buffs/buffItemPart';

/**
 * `WorldWarPanel` reaches these parts by name, some through `ui` and some as strings like
 * 'btnGet', so a new name here needs the same change there. Entries stand 100 apart, and their box
 * begins 24 above `boxGo`, which ends at 38 + 60 = 98 from the bottom.
 */
export const WorldWarPanelScene = scene('copy/worldwar/WorldWarPanel', {
  ...box(
    { left: 0, right: 0, top: 0, bottom: 0, through: true },
    piece('common/title_page.png', { width: 720, y: -160, height: 236, solid: true }),
    storyTitle({ text: '全民战役', ...at(220, 8, 280, 56), ...middle, fontSize: 38 }),
    mark({ name: 'txtLv', ...at(20, 18, 200, 38), valign: 'middle', fontSize: 22 }),
    signButton('help', { name: 'btnHelp', x: 646, y: 8 }),
    box(
      { ...at(14, 86, 216, 60), through: true },
      piece('common/tip.png', at(0, 4, 216, 52)),
      image({ name: 'imgIcon', ...at(8, 6, 48, 48) }),
      mark({ name: 'txtIcon', ...at(58, 6, 94, 48), ...middle, fontSize: 26 }),
      signButton('plus', { name: 'btnAdd', x: 156, y: 0 }),
    ),
    mark({ name: 'htmlRefresh', ...at(20, 146, 260, 30), valign: 'middle', fontSize: 20 }),
    piece('common/plate.png', at(244, 94, 272, 42)),
    mark({ name: 'htmlTime', ...at(252, 94, 256, 40), ...middle, fontSize: 20 }),
    moneyItem2({ name: 'item1', x: 536, y: 86 }),
    buffItem({ name: 'buff1', x: 532, y: 152 }),
    buffItem({ name: 'buff2', x: 532, y: 214 }),
    box(
      { right: 14, bottom: 122, width: 84, height: 292, through: true },
      entryButton('btnReward', 'gift', '奖励', { y: 0 }),
      entryButton('btnLog', 'report', '日志', { y: 100 }),
      entryButton('btnChat', 'chat', '聊天', { y: 200 }),
    ),
    box(
      { name: 'boxGo', right: 14, bottom: 38, width: 228, height: 60 },
      press(),
      piece('common/plate_red.png', at(0, 8, 228, 44)),
      mark({ name: 'txtGo', text: '前往刷怪点', ...at(10, 8, 208, 42), ...middle }),
    ),
    button({ name: 'btnGet', label: '一键领取', tone: 'gold', centerX: 0, bottom: 30 }),
    signButton('back', { name: 'btnClose', left: 26, bottom: 30 }),
  ),
  kind: 'page',
});
