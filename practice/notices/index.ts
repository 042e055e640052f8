// What the server says by itself: which systems are open, short notices, panels that open without being asked for.
import { DAY } from '../../src/base/durations';
import { RoleSystemId } from '../../src/data/RoleSystemId';
import type { System } from '../../src/data/System';
import type { RoleSystemInfo } from '../../src/net/records';
import { follow, type Given, isNewcomer, now, type Player, playersHere, role, switches, whenDayHurries } from '../kit';
import { whenGrown } from '../role';
import { levelOf, openingOf } from './openings';

export const notices = switches('notices', {
  locked: { about: 'Systems open by the level and the server day that they want, not all at once', value: false },
  closed: { about: 'Panels that are closed for the channel, by their ids: "5010,6000"', value: '' },
  systems: {
    about: 'Tells everybody again what is open and closed',
    run() {
      for (const player of playersHere()) tell(player);
    },
  },
  panel: { about: 'Panel that "notices.open" opens', value: 52 },
  args: { about: 'What it is told with that', value: '4' },
  open: {
    about: 'Opens that panel for everybody; 52 says that a system has opened, by its picture from 1 to 9',
    run() {
      for (const player of playersHere()) player.send.GC_PANEL_OPEN({ panelId: notices.panel, args: notices.args });
    },
  },
  text: { about: 'Text that "notices.say" says', value: '服务器将在十分钟后维护' },
  say: {
    about: 'Says that text to everybody',
    run() {
      for (const player of playersHere()) player.send.GC_BROADCAST({ content: notices.text });
    },
  },
});

// Clients count its days as well.
whenDayHurries((player) => {
  role(player).serverOpenTime -= DAY;
});
const midnight = (moment: number) => new Date(moment).setHours(0, 0, 0, 0);
/** The day of the server, from 1. */
export const serverDay = (player: Player) =>
  Math.round((midnight(now()) - midnight(role(player).serverOpenTime * 1000)) / (1000 * DAY)) + 1;

/** The level and the day of the server from which a system is open; the next level for those that are open to all. */
export const opensAt = (player: Player, system: number) => {
  const { lv: openLv = role(player).lv + 1, day: openSvrDay = 0 } = openingOf(system) ?? {};
  return { openLv, openSvrDay };
};

/** What has something new to look at, for whom. */
const news = new Map<number, (player: Player) => boolean>();

/** When a red dot shows at a system: `dotAt(System.MAIL, hasNewMails)`. Clients hear by themselves when that changes. */
export const dotAt = (system: System, isNew: (player: Player) => boolean) => news.set(system, isNew);

/** Whoever has played for long finds everything open. */
const isLocked = (player: Player) => notices.locked || isNewcomer(player);
/** The level that the way to a place wants of a player. */
export const levelFor = (player: Player, system: System) => (isLocked(player) ? (openingOf(system)?.lv ?? 1) : 1);
export const isOpenTo = (player: Player, system: System) => role(player).lv >= levelFor(player, system);

/** The same for places that are no system, by their panels. */
export const levelAt = (player: Player, panel: number) => (isLocked(player) ? levelOf(panel) : 1);
export const hasReached = (player: Player, panel: number) => role(player).lv >= levelAt(player, panel);

function systemOf(player: Player, id: number) {
  const { lv: wantedLv = 1, day: openSvrDay = 0 } = openingOf(id) ?? {};
  const isOpen = !isLocked(player) || (role(player).lv >= wantedLv && serverDay(player) >= openSvrDay);
  const dot = Number(isOpen && (news.get(id)?.(player) ?? false));
  return { id, isOpen: Number(isOpen), lv: wantedLv, dot, openSvrDay } satisfies Given<RoleSystemInfo>;
}

const systemsOf = (player: Player) => Object.values(RoleSystemId).map((id) => systemOf(player, id));
function tell(player: Player, systems = systemsOf(player)) {
  player.send.GC_ROLESYSTEM_QUERY({ systems });
  const closed = notices.closed.split(',').map(Number).filter(Boolean);
  player.send.GC_PF_SYTEM_CLOSE({ systems: closed.map((panelID, id) => ({ id, panelID })) });
}
// Whoever has reached another level is led to what has opened.
whenGrown(follow(systemsOf, tell));
