// What the server says by itself: which systems are open, short notices, panels that open without being asked for.
import { RoleSystemId } from '../../src/data/RoleSystemId';
import type { RoleSystemInfo } from '../../src/net/records';
import { answer } from '../frame/answer';
import { greet } from '../frame/greet';
import type { Player } from '../frame/Player';
import { now, playersHere } from '../frame/server';
import { switches } from '../frame/switches';
import type { Given } from '../frame/wire';
import { role } from '../role';

export const notices = switches('notices', {
  locked: { about: 'Systems open by the level and the server day that they want, not all at once', value: false },
  closed: { about: 'Panels that are closed for the channel, by their ids: "5010,6000"', value: '' },
  systems: {
    about: 'Tells everybody again what is open and closed',
    run: () => playersHere().forEach(sendSystems),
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

const DAY = 86_400_000;

/** Level and, for some, day of the server from which a system is open. Others are open from the start. */
const wants: Partial<Record<RoleSystemId, readonly [lv: number, day?: number]>> = {
  102: [8],
  104: [6],
  106: [12],
  107: [20],
  201: [20],
  202: [16],
  206: [28],
  301: [10],
  302: [14],
  303: [18],
  304: [12],
  306: [22],
  308: [5],
  309: [15],
  310: [40],
  311: [10],
  312: [35, 7],
  313: [30],
  315: [60],
  316: [45],
  319: [50],
  10001: [32],
  10002: [24],
  10007: [38, 3],
  10009: [42],
  10010: [55, 14],
  10012: [5],
  10021: [26],
  10025: [48],
};
/** What has something new to look at. */
const NEWS: readonly number[] = [101, 304, 307];

function sendSystems(player: Player) {
  const { lv, serverOpenTime } = role(player);
  const day = Math.floor((now() - serverOpenTime * 1000) / DAY) + 1;
  player.send.GC_ROLESYSTEM_QUERY({
    systems: Object.values(RoleSystemId).map((id): Given<RoleSystemInfo> => {
      const [wantedLv, openSvrDay = 0] = wants[id] ?? [1];
      const isOpen = !notices.locked || (lv >= wantedLv && day >= openSvrDay);
      return { id, isOpen: Number(isOpen), lv: wantedLv, dot: Number(isOpen && NEWS.includes(id)), openSvrDay };
    }),
  });
  const closed = notices.closed.split(',').map(Number).filter(Boolean);
  player.send.GC_PF_SYTEM_CLOSE({ systems: closed.map((panelID, id) => ({ id, panelID })) });
}

greet(sendSystems);

answer({
  /** What brings a player on until then. */
  CG_WANFA_TUIJIAN_QUERY(player, systemId) {
    const [openLv, openSvrDay = 0] = wants[systemId as RoleSystemId] ?? [role(player).lv + 1];
    player.send.GC_WANFA_TUIJIAN_QUERY({
      entries: [
        { wanFa: 1, value1: 3700 },
        { wanFa: 2, value1: 1, value2: 5 },
        { wanFa: 3, value1: 12 },
      ],
      openLv,
      openSvrDay,
    });
  },
});
