import type { ViewOf } from '../../../../engine/scene';
import { showTeam } from '../../../../gamekit/contests/showTeam';
import { numberFix } from '../../../../uikit/numbers';
import { Lang, type ReceivedFields, type UnionWarTeamInfo, type UnionWarUnionInfo } from '../../../../uikit/panel';
import { flagPicture } from '../../../../uikit/pictures';
import type { GuildBattlePanelScene } from '../GuildBattlePanel.scene';

const GUIDE = 504007;

type Box = ViewOf<typeof GuildBattlePanelScene>['searchBox'];

function showSide(
  side: Box['myTeam'],
  { name, server, bannerId }: UnionWarUnionInfo,
  rank: string | number,
  teams: readonly UnionWarTeamInfo[],
  isOwn: boolean,
) {
  side.txtName.rawText = name;
  side.txtDesc.rawText = server;
  side.txtRank.rawText = Lang.getLangArg('排名：{1}', [rank]);
  side.imgFlag.skin = flagPicture(bannerId);
  side.list.show(
    teams,
    (row, { heroInfo, hide, zhandouli }, i) => {
      const isHidden = !isOwn && hide === 1;
      row.txtDui.rawText = i + 1;
      row.txtZhanLi.rawText = numberFix(zhandouli);
      row.team.visible = !isHidden;
      row.hidden.visible = isHidden;
      showTeam(row.team, heroInfo);
    },
    'top',
  );
}

/** The own guild, and the rival that was found, if there is one. */
export function showLeague(
  box: Box,
  { tili, maxTili, union, teams, rivalUnion, rivalTeams }: ReceivedFields['GC_UNION_WAR_NORMOL_QUERY'],
) {
  const hasRival = rivalUnion.bannerId > 0;
  box.txtTili.rawText = `${tili}/${maxTili}`;
  showSide(box.myTeam, union, union.rank, teams, true);
  box.targetTeam.visible = hasRival;
  box.boxNo.visible = !hasRival;
  if (hasRival) showSide(box.targetTeam, rivalUnion, rivalUnion.rankArea, rivalTeams, false);
  else box.boxNo.guide.body = GUIDE;
}
