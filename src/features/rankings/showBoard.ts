import { BillboardType } from '../../data/billboard';
import { GridPreset } from '../../data/GridPreset';
import type { ViewOf } from '../../engine/scene';
import {
  showGuildRanking,
  showPodium,
  showRanking,
  showRanks,
  showTeamRanking,
} from '../../gamekit/widgets/showRanking';
import { BillboardEntryInfo, type BillboardGroupInfo, type BillboardHeroInfo, HeroBriefInfo } from '../../net/records';
import { Lang, Msg, RoleData, set } from '../../uikit/panel';
import { hasPageFor } from '../../uikit/panels/SystemOpen';
import type { BillboardMainPanelScene } from './BillboardMainPanel.scene';
import { boards, power } from './boards';

type View = ViewOf<typeof BillboardMainPanelScene>;

const roleOf = ({ roleBase }: { roleBase: BillboardEntryInfo['roleBase'] }) => roleBase;

/** Fills a board of players, guilds or teams. */
export function showBoard(ui: View, type: number, places: readonly BillboardGroupInfo[], own: BillboardGroupInfo) {
  ui.ranks.visible = type !== BillboardType.ROLE_JJC_ZUDUI;
  ui.teams.visible = !ui.ranks.visible;
  ui.heroes.visible = false;
  const first = places.map(({ group }) => group[0]);
  const mine = own.group[0] ?? set(new BillboardEntryInfo(), { roleBase: RoleData.roleBase });
  if (type === BillboardType.ROLE_JJC_ZUDUI) showTeams(ui, places, own);
  else if (type === BillboardType.ROLE_UNION) showGuilds(ui, first, mine);
  else {
    const { press, ...words } = boards.get(type)!;
    showRanking(ui.ranks, first, mine, { ...words, press });
    showPodium(ui.podium, first, { role: roleOf, value: words.value, press });
  }
}

function showGuilds({ ranks, podium }: View, places: readonly BillboardEntryInfo[], own: BillboardEntryInfo) {
  const guild = ({ roleBase: { name, head, lv } }: BillboardEntryInfo) =>
    name ? { name, flag: head, lv } : { name: Lang.getLang('暂无公会'), flag: 0 };
  const value = ({ arg, roleBase }: BillboardEntryInfo) => (roleBase.name ? power(arg) : '');
  showGuildRanking(ranks, places, own, { guild, value });
  showPodium(podium, places, { guild, value });
}

interface Team extends BillboardGroupInfo {
  rank: number;
}

function showTeams({ teams, podium }: View, places: readonly BillboardGroupInfo[], own: BillboardGroupInfo) {
  const teamOf = ({ group }: BillboardGroupInfo): Team => ({ rank: group[0]?.rank ?? 0, group });
  const { value, note } = boards.get(BillboardType.ROLE_JJC_ZUDUI)!;
  const all = places.map(teamOf);
  showTeamRanking(teams, all, teamOf(own), {
    // Whoever has no team stands there alone.
    team: ({ rank, group }) =>
      rank > 0
        ? { name: group[0].name, members: group.map(roleOf) }
        : { name: Lang.getLang('暂无队伍'), members: [RoleData.roleBase] },
    value: ({ rank, group }) => (rank > 0 ? value(group[0]) : power(RoleData.roleBase.zhandouli)),
    extra: ({ rank, group }) =>
      rank > 0 ? power(group.reduce((sum, { roleBase }) => sum + roleBase.zhandouli, 0)) : '',
    note: ({ rank, group }) => (rank > 0 ? (note?.(group[0]) ?? '') : ''),
  });
  showPodium(podium, all, {
    role: ({ group }) => group[0].roleBase,
    name: ({ group }) => group[0].name,
    value: ({ group }) => value(group[0]),
  });
}

const OWN_SERVER = 0;
const SHARED_FROM_RANKING = 3;

const briefOf = ({ id, head: icon, index, camp, job, star, lv, uuid, quality, zhandouli }: BillboardHeroInfo) =>
  set(new HeroBriefInfo(), { id, icon, index, camp, job, star, lv, uuid, quality, zhandouli });

/** Heroes, whoever has them. */
export function showHeroes(ui: View, heroes: readonly BillboardHeroInfo[], own: BillboardHeroInfo) {
  ui.heroes.visible = true;
  ui.ranks.visible = ui.teams.visible = false;
  const value = ({ zhandouli }: BillboardHeroInfo) => (zhandouli ? power(zhandouli) : '');
  showRanks(ui.heroes, heroes, own, {
    name: (one) => (one === own ? RoleData.roleBase : one.roleBase).name,
    note: ({ srvName }) => srvName,
    value,
    face({ hero }, one) {
      hero.setType(GridPreset.HERO2);
      hero.setItemData(one.id > 0 ? briefOf(one) : undefined);
      hero.setClick(() => {
        if (one.id <= 0 || !hasPageFor('GC_JJC_CROSS_HERO_INFO')) return;
        Msg.CG_JJC_CROSS_HERO_INFO(one.uuid, one.index, one.id, SHARED_FROM_RANKING, OWN_SERVER);
      });
    },
  });
  showPodium(ui.podium, heroes, { role: roleOf, value });
}
