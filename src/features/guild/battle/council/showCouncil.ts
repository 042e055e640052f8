import type { ViewOf } from '../../../../engine/scene';
import { showTeam } from '../../../../gamekit/contests/showTeam';
import { numberFix } from '../../../../uikit/numbers';
import { Lang, type ReceivedFields, RoleData } from '../../../../uikit/panel';
import { flagPicture } from '../../../../uikit/pictures';
import { GuildData } from '../../GuildData';
import type { GuildBattlePanelScene } from '../GuildBattlePanel.scene';
import { showMember } from './showMember';

type Box = ViewOf<typeof GuildBattlePanelScene>['yiShiBox'];

export function showCouncil(box: Box, told: ReceivedFields['GC_UNION_WAR_QUERY']) {
  const { rank, score, members, teamCnt, fightTeamCnt, zhandouli, isApplied } = told;
  const own = members.findIndex(({ roleBase }) => roleBase.uuid === RoleData.uuid);
  const team = members[own]?.team ?? [];
  box.imgHuangZhang.skin = flagPicture(GuildData.unionData?.bannerID ?? RoleData.bannerID);
  box.txtGuildName.rawText = RoleData.unionName;
  box.txtRank.rawText = Lang.getLangArg('排名：{1}', [rank > 0 ? rank : '--']);
  box.txtScore.rawText = Lang.getLangArg('积分：{1}', [score]);
  box.txtIndex.rawText = own < 0 ? '--' : own + 1;
  box.imgRed.visible = !team.some(({ id }) => id > 0);
  showTeam(box.myGridPanel, team);
  box.txtDuiWu.rawText = `${fightTeamCnt}/${teamCnt}`;
  box.txtZdl.rawText = numberFix(zhandouli);
  box.btnSetting.visible = GuildData.isOfficer;
  box.btnBaoMing.disabled = isApplied === 1;
  box.btnBaoMing.label = isApplied === 1 ? '已报名' : '公会战报名';
  box.teamPanel.show(members, (row, member, i) => {
    showMember(row, member, i + 1);
    row.ground.visible = i === own;
  });
}
