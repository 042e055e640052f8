import { Combat } from '../../data/Combat';
import { EventBus } from '../../data/EventBus';
import type { HeroDetailEntry } from '../../data/HeroDetailEntry';
import { set } from '../../engine/set';
import { store } from '../../engine/store';
import { Msg } from '../../net/Msg';
import type { CombatPosInfo, HeroBagDotInfo, HeroBriefInfo, HeroDynamicInfo, HeroStaticInfo } from '../../net/records';
import { DataHero } from '../cells/GridData';
import { sortHeros, sortHerosInHeroBag } from './heroRules';

const isFree = ({ isGongMing }: DataHero) => isGongMing === 0;
const toCells = (heroes: readonly HeroBriefInfo[]) => heroes.map((hero) => new DataHero(hero));

/** Somebody who is still there goes on as the same, with all that is known of him. */
const asBefore = (known: DataHero | undefined, hero: DataHero) => (known?.uuid === hero.uuid ? set(known, hero) : hero);

/** How a hero stands in the book: the player has never had him, or there is a reward for that, once. */
export const BookState = { MISSING: 0, READY: 1, TAKEN: 2 } as const;

/**
 * The player's heroes by their places in the hero bag. A hero keeps one object, which changes with the hero, and nobody
 * else ever gets it: what a chooser still holds of a hero that is gone names no other one. Every list is a new one.
 */
export const HeroBag = store(
  class {
    datas = new Map<number, DataHero>();
    /** While the bag comes anew. */
    private before: ReadonlyMap<number, DataHero> = new Map();
    /** The hero book, by camp. */
    bookDatas = new Map<number, readonly DataHero[]>();
    /** What is known of heroes by their ids, whoever has them. */
    heroStaticDic = new Map<number, HeroDetailEntry>();

    /** The place of the hero whom the hero window shows, or showed last: `HeroWatch.herIndex`. */
    curDynamicIndex = -1;
    /** Of everybody who was looked at. */
    private readonly dynamics = new WeakMap<DataHero, HeroDynamicInfo>();

    /** Heroes of the main line-up, with their red dots. */
    fightList = new Map<number, HeroBagDotInfo>();
    /** Places of those who defend in the arena. */
    defendHero: readonly number[] = [];
    fogBattleHero: readonly HeroBriefInfo[] = [];
    benchHeros: readonly HeroBriefInfo[] = [];

    get curData() {
      return this.datas.get(this.curDynamicIndex);
    }
    get curStaticData() {
      return this.curData && this.heroStaticDic.get(this.curData.id);
    }
    get curDynamicData() {
      return this.curData && this.dynamics.get(this.curData);
    }

    isHasHeroInBag(index: number) {
      return this.datas.has(index);
    }
    getGridDataByIndex(index: number) {
      return this.datas.get(index);
    }
    getHeroStaticDicDataById(heroId: number) {
      return this.heroStaticDic.get(heroId);
    }

    /** What the server has told last of this very hero. */
    getDynamicData(hero: DataHero) {
      return this.dynamics.get(hero);
    }

    /** Whether a hero that was chosen earlier is still there. Ask before it is sent as material. */
    isStillHere(hero: DataHero) {
      const now = this.datas.get(hero.index);
      return now === hero || (!!now?.uuid && now.uuid === hero.uuid && now.id === hero.id);
    }

    /** Those who can fight, the strongest first; without `all` only heroes who are not bound by resonance. */
    getActiveHeros(all = true) {
      return this.find((hero) => !!hero.uuid && (all || isFree(hero))).sort(sortHeros);
    }
    /** Everybody, first those of the main line-up. */
    getActiveHerosInHeroBag(all = true) {
      return this.find((hero) => all || isFree(hero)).sort(sortHerosInHeroBag(this.fightList));
    }
    getTeamHeros() {
      return this.find((hero) => !!hero.uuid && hero.isPuppet === 0).sort(sortHeros);
    }
    getActiveHerosByID(heroId: number, all = true) {
      return this.find((hero) => hero.id === heroId && (all || isFree(hero)));
    }
    /** Heroes that are the same person. */
    getQWZHerosByID(fatherId: number) {
      return this.find((hero) => hero.fatherID === fatherId);
    }
    getBooKHerosByCamp(camp: number) {
      return [...(this.bookDatas.get(camp) ?? [])];
    }
    getFogBattleHeros() {
      return toCells([...this.fogBattleHero, ...this.benchHeros]);
    }

    private find(isWanted: (hero: DataHero) => boolean) {
      return [...this.datas.values()].filter(isWanted).sort((a, b) => a.index - b.index);
    }

    // Messages

    /** A bag comes in pieces; the first one, or an empty one, replaces what was there. */
    GC_HERO_BAG_LIST(heroes: readonly HeroBriefInfo[], isFirst: number) {
      if (isFirst === 1 || !heroes.length) {
        this.before = new Map(this.datas);
        this.datas.clear();
      }
      for (const hero of toCells(heroes)) this.datas.set(hero.index, asBefore(this.before.get(hero.index), hero));
      EventBus.event('hero_change');
    }

    /** A new hero, or what has become of one. */
    GC_HERO_BAG_ADD(record: HeroBriefInfo) {
      this.datas.set(record.index, asBefore(this.datas.get(record.index), new DataHero(record)));
      EventBus.event('hero_change');
    }

    GC_HERO_BAG_DELETE(index: number) {
      this.datas.delete(index);
      EventBus.event('hero_change');
    }

    GC_HERO_BAG_LOCK(index: number, isLock: number) {
      const hero = this.datas.get(index);
      if (hero) hero.isLock = isLock;
    }

    GC_HERO_BOOK_QUERY(camp: number, heroes: readonly HeroBriefInfo[]) {
      this.bookDatas.set(camp, toCells(heroes));
    }

    GC_HERO_BOOK_GET_REWARD(heroId: number) {
      for (const hero of [...this.bookDatas.values()].flat()) if (hero.id === heroId) hero.isget = BookState.TAKEN;
    }

    GC_HERO_BAG_STATIC(staticData: HeroStaticInfo, dynamicData: HeroDynamicInfo) {
      const entry = this.heroStaticDic.get(staticData.id);
      this.heroStaticDic.set(staticData.id, set(entry ?? { staticData, dynamicData }, { staticData, dynamicData }));
    }

    GC_HERO_BAG_DYNAMIC(index: number, dynamic: HeroDynamicInfo) {
      const hero = this.datas.get(index);
      if (hero) this.dynamics.set(hero, dynamic);
    }

    /** An awakened hero may go by another id. */
    GC_HERO_JUEXING_DO(heroId: number, index: number, dynamic: HeroDynamicInfo) {
      this.GC_HERO_BAG_DYNAMIC(index, dynamic);
      if (!this.heroStaticDic.has(heroId)) Msg.CG_HERO_BAG_STATIC(heroId);
    }

    GC_HERO_BAG_DOTS(dots: readonly HeroBagDotInfo[]) {
      this.fightList = new Map(dots.map((dot) => [dot.bagIndex, dot]));
    }

    /** Whoever has left the main line-up has no red dot there. */
    GC_COMBAT_POS_QUERY({ combatType, teamType, list }: CombatPosInfo) {
      if (teamType === Combat.DEFENCE) {
        this.defendHero = list.slice(0, 1).flatMap(({ netList }) => netList.map(({ bagIndex }) => bagIndex));
      }
      if (combatType !== Combat.CAMPAIGN || !list.length) return;
      const fighting = new Set(list.flatMap(({ netList }) => netList.map(({ bagIndex }) => bagIndex)));
      this.fightList = new Map([...this.fightList].filter(([index]) => fighting.has(index)));
    }
  },
);
