/*
 * Turns the record of one city into what lies on a place of the sea: nothing, a chest, or a boat
 * of bandits with its life. showBoat() settles which case it is and sets the parts for the other
 * cases too, so a place can be filled again with another city. Hull and fire go through
 * showHull(), which the war ship panels share.
 */
import { ActionName } from '../../../data/ActionName';
import type { ProgressBar } from '../../../engine/controls/ProgressBar';
import type { Node } from '../../../engine/Node';
import type { Label } from '../../../engine/text/Label';
import type { FiefExpeditionCityInfo } from '../../../net/records';
import { keepMagic } from '../../../uikit/figures/playMagic';
import type { BodyText } from '../../../uikit/figures/SkeletonSprite';
import { setShake } from '../../../uikit/motion';
import { shareOf } from '../../../uikit/numbers';
import { isBeaten, isChest } from './Sea';

interface BoatView extends Node {
  water: Node;
  body: Node;
  hull: Node;
  fire: Node;
  chest: Node;
  bar: ProgressBar;
  txtLife: Label;
  txtTime: Label;
}

const SCALE = 0.75;
const WAKE = 2019;
const FIRE = 2004;
export const HULL = 'ChuZheng_Boat1';
export const WARSHIP = 'fief/warship';

/** A ship on the water, or one that burns on its side. */
export function showHull({ hull, fire }: { hull: Node; fire: Node }, body: BodyText | 0, isHurt: boolean, scale = 1) {
  keepMagic(hull, 0, 0, body, { scale, action: isHurt ? ActionName.STUN : ActionName.IDLE });
  keepMagic(fire, 0, 0, isHurt ? FIRE : 0, { scale });
}

/** Fills one of the places on the sea; nothing lies there without a city. */
export function showBoat(boat: BoatView, city: FiefExpeditionCityInfo | undefined) {
  const { water, chest, bar, txtLife, txtTime } = boat;
  boat.visible = !!city;
  const isTreasure = !!city && isChest(city);
  // A chest is ruled out first, since showHull() would otherwise set fire to a place without a
  // hull.
  const isHurt = !!city && !isTreasure && isBeaten(city);
  keepMagic(water, 0, 0, city ? WAKE : 0, { scale: SCALE });
  showHull(boat, city && !isTreasure ? HULL : 0, isHurt, SCALE);
  chest.visible = isTreasure;
  setShake(chest, isTreasure);
  const life = city ? shareOf(city.monsterHp.hp, city.monsterHp.maxHp) : 0;
  bar.visible = txtLife.visible = !isTreasure && life > 0;
  bar.value = life;
  // Rounds down, so 100% means unhurt: 0.996 reads 99%, while 0.004 reads 0% beside a bar that
  // still shows.
  txtLife.rawText = `${Math.floor(life * 100)}%`;
  // Moves the time up into the place of a hidden bar, and therefore has to come after bar.visible
  // is set.
  txtTime.y = bar.y + (bar.visible ? bar.height : 0);
}
