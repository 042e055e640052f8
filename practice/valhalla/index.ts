// The hall of heroes: a statue, slots where heroes share a level, patterns and curios. All of it works for every hero.
import { shares } from '../heroes/shared';
import { curioBonus, curioPerks } from './curios';
import { patternBonus } from './patterns';
import { followBest, sharedWith } from './resonance';
import { statueBonus } from './statue';

shares({ attributes: statueBonus });
shares({
  attributesOf: (player, hero) => [...patternBonus(player, hero), ...curioBonus(player, hero)],
  training: sharedWith,
  perks: curioPerks,
  followed: followBest,
});
