/*
 * Lays out the race pages, the reward dialogs and the daily recharge board. The pages share
 * racePage, which puts a ground and a title behind one board and then adds the buttons that a page
 * brings along. The reward dialogs come from racersDialog, and the daily board has tabs instead of
 * a page of its own.
 */
import {
  eventGround,
  insetDown,
  type Part,
  RACE_LINE,
  raceBoard,
  racersDialog,
  raceTabs,
  ribbon,
  scene,
  smallButton,
} from '../../../gamekit/kit';

/**
 * The folder and name become two picture paths: 'fuli' with 'points_race' gives
 * fuli/points_race.jpg and cn/fuli/points_race.png. Both need an entry among the pictures.
 */
interface Look {
  folder: string;
  name: string;
  about: string;
}

/** The page of a race, on a ground of its own. */
const racePage = <const C extends Part[]>({ folder, name, about }: Look, ...more: C) =>
  eventGround(
    { ground: `${folder}/${name}.jpg`, title: `cn/${folder}/${name}.png`, about },
    insetDown(30, 300, 30, 24),
    raceBoard('race', 636, { left: 42, top: 312, bottom: 34 }),
    ...more,
  );
/**
 * One height for the buttons of these pages, so that they stay in line when it changes.
 */
const BELOW_TIME = 186;
const toRewards = smallButton({
  name: 'btnRewards',
  label: '查看排行奖励',
  tone: 'gold',
  x: 129,
  y: BELOW_TIME,
  width: 190,
});
/**
 * Its name differs from that of toRewards, so a panel has to listen to the one that its own scene
 * holds.
 */
const toRanks = smallButton({ name: 'btnRank', label: '排行', tone: 'gold', x: 86, y: BELOW_TIME });

export const QunXiongRankScene = scene(
  'kaifu/QunXiongRank',
  racePage({ folder: 'kaifu', name: 'heroes_race', about: '活动结束时根据排名发放奖励' }, toRewards),
);
export const YDRankPanelScene = scene(
  'yuying/nationalDay/rank/YDRankPanel',
  racePage({ folder: 'nationalDay', name: 'rocket_race', about: '奖励于凌晨三点发放' }, toRewards),
);
export const QXRankRewardPanelScene = scene(
  'kaifu/QXRankRewardPanel',
  racersDialog('排行奖励', '活动结束时根据排名发放奖励'),
);

export const OpenActZLBPPanelScene = scene(
  'fuli/OpenActZLBPPanel',
  racePage(
    { folder: 'fuli', name: 'festival_race', about: '活动结束后奖品邮件发放' },
    toRanks,
    smallButton({ name: 'btnGo', label: '前往', x: 232, y: BELOW_TIME }),
  ),
);
export const OpenActZLBPPanel1Scene = scene(
  'fuli/OpenActZLBPPanel1',
  racePage({ folder: 'fuli', name: 'points_race', about: '活动结束后奖品邮件发放' }, toRanks),
);
export const OpenActRankRewardPanelScene = scene('fuli/OpenActRankRewardPanel', racersDialog());

export const OpenActChargeEverydayPanelScene = scene(
  'openActCharge/OpenActChargeEverydayPanel',
  raceTabs(
    '每日充值榜',
    '每日0点重置 奖励通过邮件发放',
    ['排行奖励', '充值排行'],
    ribbon({ label: '领取自选英雄宝箱', tone: 'gold', x: 438, y: 136, width: 234, labelSize: 20 }),
    smallButton({ name: 'btnGift', label: '特惠礼包', x: 478, y: RACE_LINE.y, width: 186 }),
  ),
);
