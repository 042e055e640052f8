// What players can show of themselves: heads, figures, frames and titles, and how to come by them.
import { heroes } from '../../art/people';
import { AttrId } from '../../src/data/attributes';
import { System } from '../../src/data/System';
import type { ChenghaoInfo, RoleHeadInfo } from '../../src/net/records';
import { heroBag } from '../heroes';
import { filled } from '../items/template';
import { answer, type Given, type Player, role, state } from '../kit';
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
  const owned = new Set([head, Number(figure), ...heroBag(player).owned.map(({ id }) => id)]);
  return heroes.map(({ body, camp, name }) => ({
    headID: body,
    body: String(body),
    camp,
    isActive: Number(owned.has(body)),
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

const title = (icon: number, desc: string, isActive: boolean, attack: number, health: number) => ({
  icon,
  desc,
  isActive: Number(isActive),
  attrs: [
    { key: AttrId.ATK, value: attack },
    { key: AttrId.HP, value: health },
  ],
});
const titles = [
  title(91001, '王者争霸第一名', false, 1200, 12_000),
  title(91002, '王者争霸第二名', false, 1000, 10_000),
  title(91003, '王者争霸第三名', true, 800, 8000),
  title(7000029, '巅峰竞技第一名', false, 900, 9000),
  title(7000030, '巅峰竞技第二名', true, 700, 7000),
  title(7000031, '巅峰竞技第三名', true, 500, 5000),
  title(8101, '黄巾之乱第一名', true, 600, 6000),
  title(8102, '黄巾之乱第二名', false, 450, 4500),
  title(8103, '黄巾之乱第三名', false, 300, 3000),
].map((one, i): Given<ChenghaoInfo> => ({ ...one, id: i + 1 }));
const wornTitle = (player: Player) => titles.find(({ icon }) => icon === role(player).chenghao)?.id ?? 0;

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
    player.send.GC_CHENGHAO_QUERY({ titles, currentId: wornTitle(player) });
  },
  /** The title that is worn already is taken off. */
  CG_CHENGHAO_USE(player, wanted) {
    const found = titles.find(({ id }) => id === wanted);
    if (!found?.isActive) return player.refuse('尚未获得该称号');
    const titleId = wornTitle(player) === wanted ? 0 : wanted;
    role(player).chenghao = titleId ? found.icon! : 0;
    player.send.GC_CHENGHAO_USE({ titleId });
  },
});
