// Levels and grades.
import { ItemConst } from '../../src/data/ItemConst';
import { answer, Deed, deed, type Player, take } from '../kit';
import { canRise, change, dynamicOf, heroAt, isGrown, priceOfGrade, priceOfLevel } from './heroes';

/** The hero, if there is a next grade; with a word to the player otherwise. */
function risingHero(player: Player, index: number) {
  const hero = heroAt(player, index);
  if (!hero || canRise(hero)) return hero;
  player.refuse('该武将已达到最高品阶');
  return undefined;
}

answer({
  CG_HERO_LEVEL_UP(player, heroId, heroIndex) {
    const hero = heroAt(player, heroIndex);
    if (!hero) return;
    if (isGrown(hero)) player.refuse('已达等级上限');
    else if (take(player, priceOfLevel(hero))) {
      change(player, hero, () => hero.lv++);
      deed(player, Deed.HERO_LEVEL);
      player.send.GC_HERO_LEVEL_UP({ heroId, heroIndex });
    }
  },
  /** What the next grade brings, and what it costs. */
  CG_HERO_UPGRADE_QUERY(player, heroId, heroIndex) {
    const hero = risingHero(player, heroIndex);
    if (!hero) return;
    const { maxLv, zhandouli, attrs } = dynamicOf({ ...hero, quality: hero.quality + 1 });
    const price = priceOfGrade(hero);
    const needJinbi = price[ItemConst.ITEM_GOLD];
    const needItemCnt = price[ItemConst.ITEM_JINJIEGUO];
    const preview = { maxLv, zhandouli, attr: attrs, needJinbi, needItemCnt };
    player.send.GC_HERO_UPGRADE_QUERY({ heroId, heroIndex, preview });
  },
  CG_HERO_UPGRADE_DO(player, heroId, heroIndex) {
    const hero = risingHero(player, heroIndex);
    if (!hero || !take(player, priceOfGrade(hero))) return;
    change(player, hero, () => hero.quality++);
    player.send.GC_HERO_UPGRADE_DO({ heroId, heroIndex });
  },
});
