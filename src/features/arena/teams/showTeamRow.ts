import type { Label } from '../../../engine/text/Label';
import { showFaces } from '../../../gamekit/contests/showFaces';
import type { JjcCrossTeamInfo, RoleBaseInfo } from '../../../net/records';
import { numberFix } from '../../../uikit/numbers';
import { rolesOf } from './showTeams';

interface Row {
  txtName: Label;
  txtServer: Label;
  txtZdl: Label;
  txtMore: Label;
  faces: Parameters<typeof showFaces>[0];
}

/** Fills a `teamRow`. A tap on a face does `press`; `write` is for powers. */
export function showTeamRow(
  row: Row,
  team: JjcCrossTeamInfo,
  more: string,
  press: (role: RoleBaseInfo) => void,
  write: (power: number) => string = numberFix,
) {
  row.txtName.rawText = team.teamName;
  row.txtServer.rawText = team.svrName;
  row.txtZdl.rawText = write(team.zhandouli);
  row.txtMore.rawText = more;
  showFaces(row.faces, rolesOf(team.member), press);
}
