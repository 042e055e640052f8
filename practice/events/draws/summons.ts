// The events in which heroes can be drawn for some days, and how far a player has come there.
import { Panel } from '../../../src/data/Panel';
import { rounds } from '../../kit';

export const round = rounds(7);
/** Pays for draws. */
export const TOKEN = 174;

export interface Summon {
  /** The first one is featured. */
  heroes: readonly number[];
  summon: Panel;
  upgrades: Panel;
  goals: Panel;
  /** Of the goals: clients know by it where they are reached. */
  goalsId: number;
  gifts: Panel;
  /** Of the first pack. */
  firstOffer: number;
}

export const summons: readonly Summon[] = [
  {
    heroes: [401001],
    summon: Panel.LIMITED_HERO,
    upgrades: Panel.HERO_UPGRADES,
    goals: Panel.EVENT_GOALS,
    goalsId: 92,
    gifts: Panel.PREMIUM_GIFTS,
    firstOffer: 1201,
  },
  {
    heroes: [502001, 501001, 601003],
    summon: Panel.LIMITED_HERO_3081,
    upgrades: Panel.HERO_UPGRADES_3083,
    goals: Panel.EVENT_GOALS_3084,
    goalsId: 98,
    gifts: Panel.PREMIUM_GIFTS_3082,
    firstOffer: 1211,
  },
];

export const mine = round.state('limitedHeroes', () => ({
  /** By the panel id of the summon. */
  drawn: {} as Record<number, number>,
  /** Since the hero of the event came last. */
  since: {} as Record<number, number>,
  freeAt: {} as Record<number, number>,
  /** 0 for nobody; whoever is not there has not been asked yet. */
  wished: {} as Record<number, number>,
}));
