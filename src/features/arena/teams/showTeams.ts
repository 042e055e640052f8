import type { ViewOf } from '../../../engine/scene';
import { showTeamRanking } from '../../../gamekit/widgets/showRanking';
import { numberFix } from '../../../uikit/numbers';
import { type JjcCrossMemberInfo, type JjcCrossTeamInfo, Lang } from '../../../uikit/panel';
import type { JJTeamLastRankPanelScene } from './JJTeamLastRankPanel.scene';

export const rolesOf = (members: readonly JjcCrossMemberInfo[]) => members.map(({ roleBase }) => roleBase);

/** Fills a `teamRanking` with the teams of the arena. Nobody has taken a place of rank 0. */
export const showTeams = (
  view: ViewOf<typeof JJTeamLastRankPanelScene>['ranks'],
  teams: readonly JjcCrossTeamInfo[],
  value: (team: JjcCrossTeamInfo) => string | number,
  press?: (team: JjcCrossTeamInfo) => void,
) =>
  showTeamRanking(view, teams, undefined, {
    team: (team) =>
      team.rank
        ? { name: team.teamName, members: rolesOf(team.member) }
        : { name: Lang.getLang('尚未有队伍'), members: [] },
    value,
    note: ({ rank, zhandouli }) => (rank ? Lang.fill('战力：{1}', [numberFix(zhandouli)]) : ''),
    extra: ({ rank, svrName }) => (rank ? svrName : ''),
    press,
  });
