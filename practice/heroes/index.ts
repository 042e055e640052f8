// The player's heroes: who they are, how strong, and the book of all there are.
import { heroes as everybody, type Hero } from '../../art/people';
import { AttrId } from '../../src/data/attributes';
import { ItemConst } from '../../src/data/ItemConst';
import type { HeroBriefInfo, HeroDynamicInfo, HeroStaticInfo, SkillInfo } from '../../src/net/records';
import { starOf } from '../items/fragments';
import { answer, type Given, type Goods, greet, inPieces, type Player, state, take } from '../kit';

/** One hero of a player. */
export interface Owned {
  /** The place in the hero bag, which nobody else gets. */
  index: number;
  id: number;
  star: number;
  lv: number;
  quality: number;
  isLock: number;
}

const MAX_QUALITY = 6;
const STARS = [5, 6, 4, 7, 9, 5, 10, 3, 8, 5, 12, 4, 6];

/** Every second one of those there are, in all stages of growth. */
const someHeroes = (): Owned[] =>
  everybody
    .filter((_, i) => i % 2 === 0)
    .map(({ body }, i) => ({
      index: i + 1,
      id: body,
      star: STARS[i % STARS.length],
      isLock: Number(i === 0),
      lv: i < 6 ? 80 - 4 * i : 1 + ((i * 7) % 40),
      quality: i < 6 ? 4 : i % 4,
    }));

export const heroBag = state('heroes', () => {
  const owned = someHeroes();
  // The strongest six fight in the main line-up.
  const lineup = owned.toSorted((a, b) => powerOf(b) - powerOf(a)).slice(0, 6);
  return { owned, next: owned.length + 1, lineup: lineup.map(({ index }) => index) };
});

export const powerOf = ({ star, lv, quality }: Owned) =>
  Math.round((400 + 90 * lv) * (1 + star / 5) * (1 + quality / 10));
const maxLvOf = ({ star }: Owned) => 60 + 10 * star;
export const personOf = (id: number): Hero | undefined => everybody.find(({ body }) => body === id);

/** As lists show a hero. */
export function briefOf(player: Player, hero: Owned): Given<HeroBriefInfo> {
  const { id, index, lv, star, quality, isLock } = hero;
  const { name, camp, job } = personOf(id)!;
  return {
    uuid: `${player.account}.${index}`,
    id,
    fatherID: id,
    index,
    icon: id,
    body: String(id),
    name,
    camp,
    job,
    lv,
    star,
    quality,
    isLock,
    zhandouli: powerOf(hero),
    cnt: 1,
    isget: 2,
    maxQuality: MAX_QUALITY,
    up: 1,
  };
}

/** A hero as everybody begins. */
export const beginner = (id: number): Owned => ({
  index: 0,
  id,
  star: starOf(personOf(id)!),
  lv: 1,
  quality: 0,
  isLock: 0,
});

const skill = (id: number, name: string, desc: string, need = 0): Given<SkillInfo> => ({
  id,
  icon: String(id),
  name,
  desc,
  need,
  lv: 1,
});

function staticOf(id: number): Given<HeroStaticInfo> {
  const { name, job } = personOf(id)!;
  return { id, name, body: String(id), job, maxQuality: MAX_QUALITY, normalAtkID: job };
}

/** What grows with a hero. */
export function dynamicOf(hero: Owned): Given<HeroDynamicInfo> {
  const { id, lv, quality } = hero;
  const power = powerOf(hero);
  const attrs = [
    { key: AttrId.HP, value: power * 6 },
    { key: AttrId.ATK, value: Math.round(power * 0.7) },
    { key: AttrId.DEF, value: Math.round(power * 0.3) },
    { key: AttrId.SPEED, value: 100 + lv * 3 },
    { key: AttrId.BAOJI, value: 1200 },
    { key: AttrId.GEDANG, value: 800 },
  ];
  return {
    id,
    lv,
    head: id,
    maxLv: maxLvOf(hero),
    zhandouli: power,
    quality,
    attrs,
    upLv: lv % 20 === 0 ? 0 : 1,
    upLvJinbi: lv * 120,
    upLvSoul: lv * 45,
    skillID: skill(id, '破阵', '冲入敌阵，对前排造成大量伤害。'),
    beSkill: [skill(id + 1, '勇武', '攻击提高。'), skill(id + 2, '坚守', '受到的伤害降低。', 2)],
  };
}

function sendHeroes(player: Player) {
  inPieces(heroBag(player).owned, (piece, isFirst) =>
    player.send.GC_HERO_BAG_LIST({ heros: piece.map((hero) => briefOf(player, hero)), isFirst }),
  );
  sendDots(player);
}

const sendDots = (player: Player) =>
  player.send.GC_HERO_BAG_DOTS({
    dots: heroBag(player).lineup.map((bagIndex, i) => ({ bagIndex, isDot: Number(i === 1) })),
  });

/** A new hero for the player. */
export function addHero(player: Player, id: number, star = starOf(personOf(id)!)): Owned {
  const bag = heroBag(player);
  const hero = { ...beginner(id), index: bag.next++, star };
  bag.owned.push(hero);
  player.send.GC_HERO_BAG_ADD({ hero: briefOf(player, hero) });
  return hero;
}

export const heroAt = (player: Player, index: number) => heroBag(player).owned.find((hero) => hero.index === index);

/** Those who defend, in their places from 1 on. */
export const defenders = (player: Player) =>
  heroBag(player).lineup.flatMap((place, i) => {
    const hero = heroAt(player, place);
    return hero ? [{ ...briefOf(player, hero), index: i + 1 }] : [];
  });

const priceOfUpgrade = ({ quality }: Owned) => ({ needJinbi: 8000 * (quality + 1), needItemCnt: 40 * (quality + 1) });

greet(sendHeroes);

answer({
  CG_HERO_BAG_DOTS: sendDots,
  CG_HERO_BAG_STATIC(player, id) {
    if (!personOf(id)) return;
    player.send.GC_HERO_BAG_STATIC({ fixed: staticOf(id), dynamic: dynamicOf(beginner(id)) });
  },
  CG_HERO_BAG_DYNAMIC(player, _id, heroIndex) {
    const hero = heroAt(player, heroIndex);
    if (hero) player.send.GC_HERO_BAG_DYNAMIC({ heroIndex, dynamic: dynamicOf(hero) });
  },
  CG_HERO_BAG_LOCK(player, isLock, heroId, heroIndex) {
    const hero = heroAt(player, heroIndex);
    if (!hero) return;
    hero.isLock = isLock;
    player.send.GC_HERO_BAG_LOCK({ isLock, heroId, heroIndex });
  },
  /** What the next grade brings, and what it costs. */
  CG_HERO_UPGRADE_QUERY(player, heroId, heroIndex) {
    const hero = heroAt(player, heroIndex);
    if (!hero || hero.quality >= MAX_QUALITY) {
      player.refuse('该武将已达到最高品阶');
      return;
    }
    const { maxLv, zhandouli, attrs } = dynamicOf({ ...hero, quality: hero.quality + 1 });
    const preview = { maxLv, zhandouli, attr: attrs, ...priceOfUpgrade(hero) };
    player.send.GC_HERO_UPGRADE_QUERY({ heroId, heroIndex, preview });
  },
  CG_HERO_UPGRADE_DO(player, heroId, heroIndex) {
    const hero = heroAt(player, heroIndex);
    if (!hero || hero.quality >= MAX_QUALITY) return;
    const { needJinbi, needItemCnt } = priceOfUpgrade(hero);
    const price: Goods = { [ItemConst.ITEM_GOLD]: needJinbi, [ItemConst.ITEM_JINJIEGUO]: needItemCnt };
    if (!take(player, price)) return;
    hero.quality++;
    player.send.GC_HERO_BAG_ADD({ hero: briefOf(player, hero) });
    player.send.GC_HERO_BAG_DYNAMIC({ heroIndex, dynamic: dynamicOf(hero) });
    player.send.GC_HERO_UPGRADE_DO({ heroId, heroIndex });
  },
  /** Camp 0 asks for all books. */
  CG_HERO_BOOK_QUERY(player, wanted) {
    const has = new Set(heroBag(player).owned.map(({ id }) => id));
    for (const camp of wanted ? [wanted] : [1, 2, 3, 4, 5, 6, 7]) {
      const heros = everybody
        .filter((one) => one.camp === camp)
        .map(({ body }, index) => ({
          ...briefOf(player, beginner(body)),
          index,
          uuid: '',
          isget: has.has(body) ? 1 + (index % 2) : 0,
        }));
      player.send.GC_HERO_BOOK_QUERY({ camp, heros });
    }
  },
});
