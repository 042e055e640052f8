// What players get for going on in the web version of the game, and for joining its community.
import { HostKind } from '../../src/boot/platform/codes';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { events, withEventOn } from '../events/frame';
import { cityIcons } from '../events/icons';
import { answer, Deed, deeds, type Goods, type Player, reward, role, state, switches } from '../kit';
import { listOf } from '../role';

const { ITEM_GOLD, ITEM_ZUANSHI, ITEM_ZHAOJINLIN, ITEM_YINGHUN, ITEM_JINJIEGUO } = ItemConst;

const moving = switches('moving', {
  notice: { about: 'Which notice of a move players in some apps see, by its picture: 1, 2, or 0 for none', value: 1 },
  invites: { about: 'Everybody is invited into the community, as players in Korea are', value: false },
});

const days: readonly Goods[] = [
  { [ITEM_ZUANSHI]: 200, [ITEM_ZHAOJINLIN]: 5 },
  { [ITEM_YINGHUN]: 1000, [ITEM_JINJIEGUO]: 50 },
  { [ITEM_ZUANSHI]: 300, [ITEM_GOLD]: 300_000 },
];
const top: Goods = { [ITEM_ZHAOJINLIN]: 20, [ITEM_ZUANSHI]: 1000 };

const moved = state('moved', () => ({ taken: [] as number[] }));
const isOnWeb = ({ host }: Player) => host !== HostKind.WX_MINI_GAME;

function statusOf(player: Player, day: number) {
  if (moved(player).taken.includes(day)) return 2;
  return Number(isOnWeb(player) && day <= deeds(player, Deed.LOGIN));
}
const tell = (player: Player) =>
  player.send.GC_ABS_TRANSFER_QUERY({
    days: days.map((goods, i) => ({ items: listOf(goods), status: statusOf(player, i + 1) })),
    topRewards: listOf(top),
    content: '',
    account: 'sanguo-web',
  });

answer({
  CG_ABS_TRANSFER_QUERY: tell,
  CG_ABS_TRANSFER_GET(player, day) {
    const goods = days[day - 1];
    if (!goods || statusOf(player, day) !== 1) player.refuse('不能领取');
    else {
      moved(player).taken.push(day);
      reward(player, goods);
      // The last of them brings the best with it.
      if (moved(player).taken.length === days.length) reward(player, top);
    }
    tell(player);
  },
});

const isLeft = (player: Player) => moved(player).taken.length < days.length;
const apps: readonly string[] = [HostKind.WX_MINI_GAME, HostKind.TORNVEIL];
cityIcons({
  [Panel.MOVE_TO_WEB]: {
    name: '提升攻略',
    order: 4,
    lv: 1,
    now: (player) =>
      apps.includes(player.host) && isLeft(player)
        ? { isRed: days.some((_, i) => statusOf(player, i + 1) === 1) }
        : undefined,
  },
});

// The community

const LEVEL = 30;
const joined = state('community', () => ({ taken: [] as number[] }));
const presents: Readonly<Record<number, Goods>> = {
  [Panel.COMMUNITY]: { [ITEM_ZUANSHI]: 200, [ITEM_ZHAOJINLIN]: 5 },
  [Panel.LEVEL_ACHIEVED]: { [ITEM_ZUANSHI]: 300 },
};
const isInvited = (player: Player) => moving.invites || player.language === 'kr';

/** Whoever has said yes once is not asked again. */
const invitation = (panelId: Panel, name: string, isMeant: (player: Player) => boolean = () => true) => ({
  name,
  isOver: (player: Player) => !isInvited(player) || joined(player).taken.includes(panelId) || !isMeant(player),
  isRed: () => true,
  show(player: Player, { activityId }: { activityId: number }) {
    player.send.GC_METASTASIS_PF_QUERY({ activityId, panelId, rewards: listOf(presents[panelId]) });
  },
});
cityIcons({
  [Panel.COMMUNITY]: { name: '加入社区', order: 5 },
  [Panel.LEVEL_ACHIEVED]: { name: '更上一层', order: 5 },
});
events({
  [Panel.COMMUNITY]: invitation(Panel.COMMUNITY, '加入社区'),
  [Panel.LEVEL_ACHIEVED]: invitation(Panel.LEVEL_ACHIEVED, '更上一层', (player) => role(player).lv >= LEVEL),
});

const withInvitation = withEventOn(Panel.COMMUNITY, Panel.LEVEL_ACHIEVED);
answer({
  CG_METASTASIS_PF_CLIENT_GET(player, activityId) {
    withInvitation(player, activityId, ({ panelId }) => {
      joined(player).taken.push(panelId);
      reward(player, presents[panelId]);
    });
  },
});

// The game goes on in another app

const movingAway: readonly string[] = [HostKind.WX_MINI_GAME, HostKind.QQ_MINI_GAME, HostKind.KS_MINI_GAME];
const read = state('moveNotice', () => ({ picture: 0 }));

cityIcons({ [Panel.MIGRATION_NOTICE]: { name: '搬家公告', order: 6, lv: 1 } });
events({
  [Panel.MIGRATION_NOTICE]: {
    name: '搬家公告',
    isOver: ({ host }) => !moving.notice || !movingAway.includes(host),
    isRed: (player) => read(player).picture !== moving.notice,
    show(player, { activityId, panelId }) {
      const picture = moving.notice;
      read(player).picture = picture;
      player.send.GC_METASTASIS_PF_QUERY({ activityId, panelId, picture });
    },
  },
});
