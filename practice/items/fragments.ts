// Fragments of heroes and skins.

import { type Costume, costumes } from '../../art/costumes';
import { type Hero, heroes, heroNamed } from '../../art/people';
import { ItemConst } from '../../src/data/ItemConst';
import { filled, offers, type Template } from './template';

const { MAINTYPE_ITEM, ITEM_SUBTYPE_SUIPIAN, ITEM_SUBTYPE_SUIPIAN_SKIN } = ItemConst;
const { ITEM_OP_DETAIL, ITEM_OP_YULAN } = ItemConst;

/** The first of each job are the great ones. */
export const starOf = ({ body }: Hero) => (body % 1000 <= 2 ? 5 : body % 1000 <= 4 ? 4 : 3);
export const fragmentsFor = (star: number) => (star >= 5 ? 50 : star === 4 ? 30 : 10);
/** So many of his own call a hero. */
export const piecesFor = (id: number) => fragmentsFor(starOf(heroes.find(({ body }) => body === id)!));

const ofHeroes = heroes.map((hero): Template => {
  const star = starOf(hero);
  return {
    id: hero.body,
    icon: hero.body,
    mainType: MAINTYPE_ITEM,
    subType: ITEM_SUBTYPE_SUIPIAN,
    rare: star,
    name: filled('{1}碎片', hero.name),
    abbreviation: hero.name,
    desc1: '武将碎片',
    desc2: filled('集齐{1}个，可以召唤{2}。', fragmentsFor(star), hero.name),
    opflag: offers(ITEM_OP_DETAIL),
    suipian: [{ star, camp: hero.camp, fullcnt: fragmentsFor(star) }],
  };
});

/** Nobody knows whom they will call. */
const ofAnybody = [3, 4, 5].map(
  (star): Template => ({
    id: 801000 + star,
    icon: 801000 + star,
    mainType: MAINTYPE_ITEM,
    subType: ITEM_SUBTYPE_SUIPIAN,
    rare: star,
    name: filled('{1}星武将碎片', star),
    desc1: '武将碎片',
    desc2: filled('集齐{1}个，可以随机召唤一名{2}星武将。', fragmentsFor(star), star),
    opflag: offers(ITEM_OP_YULAN),
    suipian: [{ star, camp: 0, fullcnt: fragmentsFor(star) }],
  }),
);

/** So many make a costume. */
export const PIECES = 80;
export const piecesOf = ({ hero }: Costume) => 1_000_000 + heroNamed(hero).body;
const ofCostumes = costumes.map((costume): Template => {
  const { name, body, camp } = heroNamed(costume.hero);
  return {
    id: piecesOf(costume),
    icon: body,
    mainType: MAINTYPE_ITEM,
    subType: ITEM_SUBTYPE_SUIPIAN_SKIN,
    rare: 6,
    name: filled('{1}时装碎片', name),
    desc1: '时装碎片',
    desc2: filled('集齐{1}个，即可获得时装「{2}」。', PIECES, costume.name),
    suipian: [{ star: 0, camp, fullcnt: PIECES }],
  };
});

export const fragments: readonly Template[] = [...ofHeroes, ...ofAnybody, ...ofCostumes];
