// The smithy strengthens the places where heroes wear their equipment.
import { ItemConst } from '../../src/data/ItemConst';
import { wornItems } from '../heroes/gear';
import { change, heroAt, inFight, type Owned } from '../heroes/heroes';
import {
  attributesAt,
  levelAt,
  levelForMaster,
  levelInUse,
  MAX_LEVEL,
  MAX_MASTER,
  masterBonus,
  masterLevel,
  ORE,
  PLACES,
  priceOfStrength,
} from '../heroes/strengthening';
import { answer, countOf, itemInfo, type Player, take } from '../kit';

const ONE_BY_ONE = 0;

function tellStrength(player: Player, hero: Owned) {
  player.send.GC_EQUIP_STRENGTHEN_QUERY({
    heroId: hero.id,
    heroIndex: hero.index,
    hasEquips: 1,
    equips: wornItems(player, hero),
    masterLv: masterLevel(hero),
    maxLv: MAX_LEVEL,
    slots: PLACES.map((equipPos) => {
      const level = levelAt(hero, equipPos);
      const isLast = level >= MAX_LEVEL;
      // Read for the last level too, but costItems then stays empty.
      const price = priceOfStrength(level);
      return {
        equipPos,
        strengthenLvEquip: levelInUse(hero, equipPos),
        strengthenLvHero: level,
        attrsHero: attributesAt(equipPos, level),
        attrsEquip: isLast ? [] : attributesAt(equipPos, level + 1),
        costItems: isLast ? [] : [ORE, ItemConst.ITEM_GOLD].map((item) => itemInfo(item, price[item]!)),
      };
    }),
  });
}

const canPay = (player: Player, level: number) =>
  Object.entries(priceOfStrength(level)).every(([item, count]) => countOf(player, Number(item)) >= count);

/** Says whether anything has come of it. */
function strengthen(player: Player, hero: Owned, place: number, mode: number) {
  const first = levelAt(hero, place);
  // Whichever is lower holds: with a MAX_LEVEL above that, a hero of level 30 stops at 30.
  const cap = Math.min(MAX_LEVEL, inFight(hero).lv);
  if (first >= cap) {
    player.refuse('强化等级不能超过武将等级');
    return false;
  }
  let level = first;
  // The first level is tried without asking canPay, so that take itself decides and a failure
  // there ends the whole attempt. After that a level is begun only if it can be paid, so a long
  // run stops where the goods end: from 10, with goods for three levels and a cap of 20, it
  // reaches 13. ONE_BY_ONE stops after the first.
  while (level < cap && (level === first || (mode !== ONE_BY_ONE && canPay(player, level)))) {
    if (!take(player, priceOfStrength(level))) return false;
    level++;
  }
  // Written once for the whole run, when everything is paid. The other places are copied over
  // unchanged.
  change(player, hero, () => {
    hero.strengthened = { ...hero.strengthened, [place]: level };
  });
  return true;
}

answer({
  CG_EQUIP_STRENGTHEN_QUERY(player, _id, heroIndex) {
    const hero = heroAt(player, heroIndex);
    if (hero) tellStrength(player, hero);
  },
  CG_EQUIP_STRENGTHEN_DO(player, heroId, heroIndex, _unused, slot, mode) {
    const hero = heroAt(player, heroIndex);
    // The slot comes from the request; an unknown one would otherwise end up as a key in
    // strengthened.
    if (!hero || !PLACES.some((place) => place === slot)) return;
    // Has to be read before strengthen, or a rise could not be seen below.
    const oldLv = masterLevel(hero);
    if (!strengthen(player, hero, slot, mode)) return;
    const level = levelAt(hero, slot);
    player.send.GC_EQUIP_STRENGTHEN_DO({
      heroId,
      heroIndex,
      slot,
      attrs: attributesAt(slot, level),
      nextAttrs: level < MAX_LEVEL ? attributesAt(slot, level + 1) : [],
    });
    tellStrength(player, hero);
    const newLv = masterLevel(hero);
    if (newLv > oldLv) {
      const [oldAttrs, newAttrs] = [masterBonus(oldLv), masterBonus(newLv)];
      player.send.GC_EQUIP_STRENGTHEN_MASTER_ACTIVE({ oldLv, newLv, oldAttrs, newAttrs });
    }
  },
  CG_EQUIP_STRENGTHEN_MASTER_QUERY(player, heroId, heroIndex) {
    const hero = heroAt(player, heroIndex);
    if (!hero) return;
    const lv = masterLevel(hero);
    // At MAX_MASTER the next level is the last one itself, so attrs and nextAttrs are the same.
    const next = Math.min(lv + 1, MAX_MASTER);
    player.send.GC_EQUIP_STRENGTHEN_MASTER_QUERY({
      heroId,
      heroIndex,
      lv,
      maxLv: MAX_MASTER,
      needLv: levelForMaster(next),
      attrs: masterBonus(lv),
      nextAttrs: masterBonus(next),
    });
  },
});
