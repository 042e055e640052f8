import { dialog, inset, ranking, scene } from '../../../../gamekit/kit';

export const GuildBattleRankPanelScene = scene(
  'guildBattle/GuildBattleRankPanel',
  dialog('公会排名', 680, 1040, inset(30, 70, 620, 924), ranking('ranks', 596, { x: 42, y: 82, height: 900 })),
);
