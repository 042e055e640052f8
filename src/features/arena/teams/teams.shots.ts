import { turn } from '../../../../practice/frame';
import { Combat } from '../../../data/Combat';
import { Touch } from '../../../engine/Touch';
import { Msg, RoleBaseInfo, set } from '../../../uikit/panel';
import { opened, passed, shots, until } from '../../../uikit/shots';
import { BattleBoxRewardDialog } from '../../lineup/result/BattleBoxRewardDialog';
import { BattleEndCrossTeamPanel } from '../../lineup/result/BattleEndCrossTeamPanel';
import { JJTeamFightDetailPanel } from '../servers/JJTeamFightDetailPanel';
import { JJTeamCreatePanel } from './hall/JJTeamCreatePanel';
import { JJTeamHallPanel } from './hall/JJTeamHallPanel';
import { TeamReceiveInvatePanel } from './hall/TeamReceiveInvatePanel';
import { JJTeamInfoPanel } from './info/JJTeamInfoPanel';
import { JJTeamRoleInfoPanel } from './info/JJTeamRoleInfoPanel';
import { JingjiTeamPanel } from './JingjiTeamPanel';
import { JJTeamChallengePanel } from './JJTeamChallengePanel';
import { JJTeamFightLastPanel } from './JJTeamFightLastPanel';
import { JJTeamLastRankPanel } from './JJTeamLastRankPanel';
import { MyTeam } from './MyTeam';
import { JJMyTeamPanel } from './own/JJMyTeamPanel';
import { JJTeamChangePanel } from './own/JJTeamChangePanel';
import { JJTeamInvatePanel } from './own/JJTeamInvatePanel';
import { handIn } from './own/operations';
import { TeamReceiveApplyPanel } from './own/TeamReceiveApplyPanel';

const ANSWER = 300;
/** Until the light of a new rank has gone. */
const CHEER = 2600;
const STRANGER = 'crowd130';
const stranger = set(new RoleBaseInfo(), { uuid: STRANGER, lv: 61, head: 203001 });
const TEAM = 3001;

/** The player has founded a team of his own. */
async function found() {
  await opened(JingjiTeamPanel.instance, (arena) => arena.open(), ANSWER);
  Msg.CG_JJC_CROSS_TEAM_CREATE('桃园结义', 1);
  await until(() => MyTeam.isThere);
}

/** He leads a whole team, which stands in the ranking. */
async function lead() {
  await opened(JingjiTeamPanel.instance, (arena) => arena.open(), ANSWER);
  turn('arena.teams.lead', '');
  await until(() => MyTeam.isThere);
  handIn();
  await passed(CHEER);
}

/** And has fought. */
async function fight() {
  await lead();
  Msg.CG_COMBAT_SET_QUICK(Combat.TEAM_ARENA, 1);
  await opened(BattleEndCrossTeamPanel.instance, () => Msg.CG_COMBAT_BEGIN(String(TEAM), Combat.TEAM_ARENA), 1500);
}
async function fought() {
  await fight();
  BattleBoxRewardDialog.instance.directClose();
  BattleEndCrossTeamPanel.instance.close();
  await opened(JJTeamFightLastPanel.instance, (dialog) => dialog.open(), ANSWER);
}

shots({
  teamArena: () => opened(JingjiTeamPanel.instance, (arena) => arena.open(), ANSWER),
  teamHall: () => opened(JJTeamHallPanel.instance, (hall) => hall.open(), ANSWER),
  teamFounding: () => opened(JJTeamCreatePanel.instance, (dialog) => dialog.open(), ANSWER),
  teamInvitations: () => opened(TeamReceiveInvatePanel.instance, (dialog) => dialog.open(), ANSWER),
  teamInfo: () => opened(JJTeamInfoPanel.instance, (dialog) => dialog.show(TEAM), ANSWER),
  teamMember: () => opened(JJTeamRoleInfoPanel.instance, (dialog) => dialog.show(stranger), ANSWER),
  teamLastSeason: () => opened(JJTeamLastRankPanel.instance, (dialog) => dialog.open(), ANSWER),
  teamRanked: lead,
  async teamOrder() {
    await lead();
    await opened(JJTeamChangePanel.instance, (dialog) => dialog.show(MyTeam.power), ANSWER);
  },
  async teamOpponents() {
    await lead();
    await opened(JJTeamChallengePanel.instance, (dialog) => dialog.open(), ANSWER);
  },
  teamResult: fight,
  teamRecords: fought,
  async teamFights() {
    await fought();
    JJTeamFightLastPanel.instance.ui.scroll.rowOf(0)?.btnRecord.emit('tap', new Touch());
    await opened(JJTeamFightDetailPanel.instance, () => {}, ANSWER);
  },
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
