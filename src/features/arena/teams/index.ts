import { ReceiveOrder } from '../../../net/receive';
import { type BasePanel, Panel, panel, receive } from '../../../uikit/panel';
import { Board, showBoard } from '../../../uikit/panels/rankings';
import { JJTeamCreatePanel } from './hall/JJTeamCreatePanel';
import { JJTeamHallPanel } from './hall/JJTeamHallPanel';
import { TeamReceiveInvatePanel } from './hall/TeamReceiveInvatePanel';
import { JJTeamInfoPanel } from './info/JJTeamInfoPanel';
import { JJTeamRoleInfoPanel } from './info/JJTeamRoleInfoPanel';
import { JingjiTeamPanel } from './JingjiTeamPanel';
import { JJTeamChallengePanel } from './JJTeamChallengePanel';
import { JJTeamFightLastPanel } from './JJTeamFightLastPanel';
import { JJTeamLastRankPanel } from './JJTeamLastRankPanel';
import { JJMyTeamPanel } from './own/JJMyTeamPanel';
import { JJTeamChangePanel } from './own/JJTeamChangePanel';
import { JJTeamInvatePanel } from './own/JJTeamInvatePanel';
import { TeamReceiveApplyPanel } from './own/TeamReceiveApplyPanel';

panel(JingjiTeamPanel, { [Panel.TEAM_ARENA]: (arena) => arena.open() });
panel(JJTeamChallengePanel, { [Panel.TEAM_ARENA_OPPONENTS]: (dialog) => dialog.open() });
receive(JJTeamLastRankPanel);
receive(JJTeamFightLastPanel);
receive(JJTeamHallPanel);
receive(TeamReceiveInvatePanel);
receive(JJMyTeamPanel);
receive(TeamReceiveApplyPanel);
receive(JJTeamInvatePanel);
receive(JJTeamChangePanel);
receive(JJTeamInfoPanel);
receive(JJTeamRoleInfoPanel);

showBoard.fill({ [Board.TEAMS]: () => JJTeamLastRankPanel.instance.open() });

type Page = { readonly instance: BasePanel };
const WHOLE = 3;
/** Pages that only those need who have no team, who lack comrades, or who have a team. */
const forLonely: readonly Page[] = [JJTeamCreatePanel, JJTeamHallPanel, TeamReceiveInvatePanel];
const forFew: readonly Page[] = [TeamReceiveApplyPanel, JJTeamInvatePanel];
const forMembers: readonly Page[] = [JJMyTeamPanel, JJTeamChangePanel, JJTeamChallengePanel];

receive(
  {
    GC_JJC_CROSS_TEAM_QUERY({ members: { length } }) {
      const vain = [...(length ? forLonely : forMembers), ...(length && length < WHOLE ? [] : forFew)];
      for (const { instance } of vain) if (instance.isOpened) instance.close();
    },
  },
  ReceiveOrder.LAST,
);
