// What players can show of themselves: heads, figures, frames and titles, and how to come by them.
import { heroes } from '../../art/people';
import { AttrId } from '../../src/data/attributes';
import { System } from '../../src/data/System';
import type { AttrInfo, ChenghaoInfo, RoleHeadInfo } from '../../src/net/records';
import { holdsThrone, titlesOfThrones } from '../arena/thrones';
import { placeInCampaign } from '../campaign/ranking';
import { hasMet } from '../heroes/book';
import { changeAll } from '../heroes/heroes';
import { shares } from '../heroes/shared';
import { filled } from '../items/template';
import { answer, follow, type Given, type Player, role, state } from '../kit';
import { dotAt } from '../notices';

const HEADS = 1;
const FRAMES = 4;
const BODIES = 6;

/** Tabs with something that the player has not looked at yet: heads, figures, titles, frames. */
const looked = state('looks', () => ({ news: [0, 0, 1, 1] }));
const tabs: Readonly<Record<number, number>> = { [HEADS]: 0, [BODIES]: 1, [FRAMES]: 3 };
const TITLES_TAB = 2;

function look(player: Player, tab: number) {
  looked(player).news[tab] = 0;
}
dotAt(System.HEAD, (player) => looked(player).news.includes(1));

const heroesOf = (player: Player): Given<RoleHeadInfo>[] => {
  const { head, body: figure } = role(player);
  return heroes.map(({ body, camp, name }) => ({
    headID: body,
    body: String(body),
    camp,
    isActive: Number(body === head || body === Number(figure) || hasMet(player, body)),
    desc: filled('获得武将{1}后解锁', name),
  }));
};

/** Nothing around the head. */
const CLEAR = 888001;
/** By the privilege level that brings them; the last ones are won. */
const frames = [0, 0, 0, 0, 1, 2, 3, 3, 5, 7, 9, 12];
const framesOf = (player: Player): Given<RoleHeadInfo>[] => [
  { headID: CLEAR, isActive: 1 },
  ...frames.map((vip, i) => ({
    headID: i + 1,
    isActive: Number(role(player).vipLv >= vip),
    desc: filled('贵族{1}解锁', vip),
  })),
];

interface Title {
  icon: number;
  desc: string;
  attrs: AttrInfo[];
  /** They belong to whoever has won them, as long as nobody takes them from him. */
  isHeld(player: Player): boolean;
}
const title = (icon: number, desc: string, worth: number, isHeld: Title['isHeld']): Title => ({
  icon,
  desc,
  attrs: [
    { key: AttrId.ATK, value: worth },
    { key: AttrId.HP, value: 10 * worth },
  ],
  isHeld,
});
const titles = [
  ...titlesOfThrones.map((icon, seat) =>
    title(icon, filled('占据王者争霸第{1}席', seat + 1), 1200 - 150 * seat, (player) => holdsThrone(player, seat)),
  ),
  ...[8101, 8102, 8103].map((icon, i) =>
    title(icon, filled('征战排行榜第{1}名', i + 1), 600 - 150 * i, (player) => placeInCampaign(player) === i + 1),
  ),
];
const infoOf = (player: Player, { isHeld, ...one }: Title, i: number): Given<ChenghaoInfo> => ({
  ...one,
  id: i + 1,
  isActive: Number(isHeld(player)),
});
const wornTitle = (player: Player) => titles.findIndex(({ icon }) => icon === role(player).chenghao) + 1;

shares({
  attributes(player) {
    const worn = titles[wornTitle(player) - 1];
    return worn?.isHeld(player) ? worn.attrs : [];
  },
});
/** Whoever has lost one wears it no longer. */
follow(
  (player) => !!titles[wornTitle(player) - 1]?.isHeld(player),
  (player, isHeld) => {
    if (!isHeld) wear(player, 0);
  },
);
function wear(player: Player, titleId: number) {
  if (titleId === wornTitle(player)) return;
  changeAll(player, () => {
    role(player).chenghao = titles[titleId - 1]?.icon ?? 0;
  });
  player.send.GC_CHENGHAO_USE({ titleId });
}

const isOwn = (looks: readonly Given<RoleHeadInfo>[], id: number) =>
  looks.some(({ headID, isActive }) => headID === id && isActive);

answer({
  CG_ROLE_HEAD_QUERY(player, kind) {
    const { head, headFrame, body } = role(player);
    const currentId = { [FRAMES]: headFrame, [BODIES]: Number(body) }[kind] ?? head;
    const heads = kind === FRAMES ? framesOf(player) : heroesOf(player);
    look(player, tabs[kind] ?? 0);
    player.send.GC_ROLE_HEAD_QUERY({ kind, heads, dots: looked(player).news, currentId });
  },
  CG_ROLE_HEAD_SET(player, headId) {
    if (!isOwn(heroesOf(player), headId)) return player.refuse('尚未解锁');
    role(player).head = headId;
    player.send.GC_ROLE_HEAD_SET({ headId });
  },
  CG_ROLE_BODY_SET(player, bodyId) {
    if (!isOwn(heroesOf(player), bodyId)) return player.refuse('尚未解锁');
    role(player).body = String(bodyId);
    player.send.GC_ROLE_BODY_SET({ bodyId });
  },
  CG_ROLE_FRAME_SET(player, frameId) {
    if (!isOwn(framesOf(player), frameId)) return player.refuse('尚未解锁');
    role(player).headFrame = frameId;
    player.send.GC_ROLE_FRAME_SET({ frameId });
  },

  CG_CHENGHAO_QUERY(player) {
    look(player, TITLES_TAB);
    player.send.GC_CHENGHAO_QUERY({
      titles: titles.map((one, i) => infoOf(player, one, i)),
      currentId: wornTitle(player),
    });
  },
  /** The title that is worn already is taken off. */
  CG_CHENGHAO_USE(player, wanted) {
    if (!titles[wanted - 1]?.isHeld(player)) return player.refuse('尚未获得该称号');
    wear(player, wornTitle(player) === wanted ? 0 : wanted);
  },
});
