import { playerDialog } from '../../../../gamekit/dialogs/playerDialog';
import { button } from '../../../../gamekit/kit';

export const JJTeamRoleInfoPanelScene = playerDialog(
  'jingji/team/JJTeamRoleInfoPanel',
  button({ name: 'btnKickOut', label: '踢出队伍', tone: 'blue', height: 66 }),
  button({ name: 'btnChange', label: '转让队长', height: 66 }),
);
