import { RoleBaseInfo } from '../../../net/records';
import { Msg, set } from '../../../uikit/panel';
import { opened, shots, until } from '../../../uikit/shots';
import { JJTeamCreatePanel } from './hall/JJTeamCreatePanel';
import { JJTeamHallPanel } from './hall/JJTeamHallPanel';
import { TeamReceiveInvatePanel } from './hall/TeamReceiveInvatePanel';
import { JJTeamInfoPanel } from './info/JJTeamInfoPanel';
import { JJTeamRoleInfoPanel } from './info/JJTeamRoleInfoPanel';
import { JingjiTeamPanel } from './JingjiTeamPanel';
import { JJTeamLastRankPanel } from './JJTeamLastRankPanel';
import { MyTeam } from './MyTeam';
import { JJMyTeamPanel } from './own/JJMyTeamPanel';
import { JJTeamInvatePanel } from './own/JJTeamInvatePanel';
import { TeamReceiveApplyPanel } from './own/TeamReceiveApplyPanel';

const ANSWER = 300;
const STRANGER = 'crowd130';
const stranger = set(new RoleBaseInfo(), { uuid: STRANGER, lv: 61, head: 203001 });
const TEAM = 3001;

/** The player has founded a team of his own. */
async function found() {
  await opened(JingjiTeamPanel.instance, (arena) => arena.open(), ANSWER);
  Msg.CG_JJC_CROSS_TEAM_CREATE('桃园结义', 1);
  await until(() => MyTeam.isThere);
}

shots({
  teamArena: () => opened(JingjiTeamPanel.instance, (arena) => arena.open(), ANSWER),
  teamHall: () => opened(JJTeamHallPanel.instance, (hall) => hall.open(), ANSWER),
  teamFounding: () => opened(JJTeamCreatePanel.instance, (dialog) => dialog.open(), ANSWER),
  teamInvitations: () => opened(TeamReceiveInvatePanel.instance, (dialog) => dialog.open(), ANSWER),
  teamInfo: () => opened(JJTeamInfoPanel.instance, (dialog) => dialog.show(TEAM), ANSWER),
  teamMember: () => opened(JJTeamRoleInfoPanel.instance, (dialog) => dialog.show(stranger), ANSWER),
  teamLastSeason: () => opened(JJTeamLastRankPanel.instance, (dialog) => dialog.open(), ANSWER),
  async teamOwn() {
    await found();
    await opened(JJMyTeamPanel.instance, (dialog) => dialog.open(), ANSWER);
  },
  async teamCandidates() {
    await found();
    await opened(JJTeamInvatePanel.instance, (dialog) => dialog.open(), ANSWER);
  },
  async teamApplicants() {
    await found();
    await opened(TeamReceiveApplyPanel.instance, (dialog) => dialog.open(), ANSWER);
  },
});
