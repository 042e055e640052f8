// What players are told of beasts and skins.
import type { PetInfo } from '../../src/net/records';
import { pointsOf } from '../heroes/points';
import { together } from '../heroes/settled';
import { SOULS_TO_WAKE, soulOf } from '../items/beasts';
import { countOf, type Given, type Goods, itemInfo, type Player, seconds } from '../kit';
import { attributesOf, BEASTS, beastAt, isHungry, nameOf, PASSIVE_STARS, passivesOf, skillOf } from './beasts';
import { crystalGifts } from './crystals';
import { FOR_GOOD, pets, skinsOf } from './kept';
import { priceOfSkin, skins } from './skins';

/** Bits of `redPointFlag`. */
const CAN_WAKE = 1;
const CAN_DEVOUR = 16;

export const itemsOf = (price: Goods) => Object.entries(price).map(([id, count]) => itemInfo(Number(id), count));
export const has = (player: Player, price: Goods) =>
  Object.entries(price).every(([id, count]) => countOf(player, Number(id)) >= count);

export function petInfo(player: Player, petID: number, grown = pets(player).awake[petID]): Given<PetInfo> {
  const beast = beastAt(petID)!;
  const { lv, star } = grown ?? { lv: 1, star: 0 };
  const attrs = grown ? attributesOf(beast, grown) : [];
  const canWake = !grown && has(player, { [soulOf(beast.body)]: SOULS_TO_WAKE });
  return {
    petID,
    order: petID,
    status: Number(!!grown),
    name: nameOf(beast),
    lv,
    star,
    body: beast.body,
    head: beast.body,
    skill: skillOf(beast, lv),
    beSkills: passivesOf(beast),
    beSkillsFlag: PASSIVE_STARS,
    zhandouli: pointsOf(attrs),
    attrs,
    activeItem: itemInfo(soulOf(beast.body), SOULS_TO_WAKE),
    redPointFlag: (canWake ? CAN_WAKE : 0) | (grown && isHungry(grown) ? CAN_DEVOUR : 0),
    endTime: FOR_GOOD,
  };
}
export const allPets = (player: Player) => BEASTS.map((id) => petInfo(player, id));

export function skinInfo(player: Player, skin: (typeof skins)[number]): Given<PetInfo> {
  const end = skinsOf(player)[skin.id];
  const [activeItem] = itemsOf(priceOfSkin(skin));
  const { id: petID, body, name, attrs } = skin;
  const endTime = end === undefined ? 0 : end === FOR_GOOD ? FOR_GOOD : end - seconds();
  return { petID, order: petID, status: Number(end !== undefined), name, body, head: body, attrs, activeItem, endTime };
}

/** Beasts, skins and crystals together. */
export function teamAttributes(player: Player) {
  const { awake, crystals } = pets(player);
  return together(
    ...BEASTS.flatMap((id) => (awake[id] ? [attributesOf(beastAt(id)!, awake[id])] : [])),
    ...skins.flatMap(({ id, attrs }) => (skinsOf(player)[id] === undefined ? [] : [attrs])),
    crystalGifts(crystals),
  );
}
