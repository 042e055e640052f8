import { Lang, Panel, PanelManager, RoleData, Toast } from '../../uikit/panel';

const ofGuilds: readonly number[] = [Panel.GUILD, Panel.GUILD_TASKS, Panel.GUILD_DETAILS, Panel.GUILD_WORKSHOP];
const wantedLevels: Readonly<Record<number, number>> = { [Panel.DUNGEONS]: 20, [Panel.FIEF_EXPEDITIONS]: 30 };

export function leadToTask(panel: number): boolean {
  const level = wantedLevels[panel] ?? 0;
  if (ofGuilds.includes(panel) && !RoleData.unionIdentity) Toast.show('尚未加入公会');
  else if (RoleData.roleBase.lv < level) Toast.show(Lang.getLangArg('{1}级解锁', [level]));
  else return PanelManager.open(panel);
  return false;
}
