/*
 * Lays out a dialog with a framed team ranking.
 */
import { dialog, inset, scene, teamRanking } from '../../../gamekit/kit';

export const JJTeamLastRankPanelScene = scene(
  'jingji/team/JJTeamLastRankPanel',
  dialog('上次排名', 680, 980, inset(30, 70, 620, 864), teamRanking('ranks', 596, { x: 42, y: 82, height: 840 })),
);
