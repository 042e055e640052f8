import { at, clockLine, dialog, gold, inset, note, rewardTiers, scene, text } from '../../../../gamekit/kit';

const WIDTH = 660;
const HEIGHT = 1040;
const LIST = 200;

export const GuildBattleRewardPanelScene = scene(
  'guildBattle/GuildBattleRewardPanel',
  dialog(
    '排行奖励',
    WIDTH,
    HEIGHT,
    text({ text: '当前排名', ...at(48, 66, 130, 42), valign: 'middle', fontSize: 24 }),
    text({ name: 'txtMyRank', ...at(184, 66, 200, 42), valign: 'middle', fontSize: 28, color: gold }),
    note({
      text: '赛季结束根据排名发放奖励，奖励规则如下：',
      ...at(48, 110, WIDTH - 96, 34),
      valign: 'middle',
      fontSize: 20,
    }),
    text({ text: '公会战领奖时间剩余：', ...at(48, 146, 300, 40), valign: 'middle', fontSize: 22 }),
    clockLine({ name: 'txtTime', ...at(350, 146, 240, 40), fontSize: 24, color: gold }),
    inset(34, LIST - 8, WIDTH - 68, HEIGHT - LIST - 36),
    rewardTiers('tiers', { x: 44, y: LIST, width: WIDTH - 88, height: HEIGHT - LIST - 52 }),
  ),
);
