/*
 * Fills the view of one cell of a relic floor and plays the short effects on it. showCell sorts
 * the status into ground, pick-up, monster, bare or, for whatever is left, a thing standing on the
 * stone. It sets the visibility of every part anew on each call, so one view can be filled again
 * with another cell. playTouch and playChange only play once on the front and leave the rest
 * alone.
 */
import { RelicCell } from '../../../../data/RelicCell';
import { keepMagic, playMagicOnce } from '../../../../uikit/figures/playMagic';
import { setShake } from '../../../../uikit/motion';
import { set, type UnionRelicInfo } from '../../../../uikit/panel';
import { itemPicture } from '../../../../uikit/pictures';
import type { FamilyMjTreasure } from './FamilyMjTreasure';

export type CellView = FamilyMjTreasure['ui']['cells'][number];

const LIGHT = 10420;
const GLOW = 'yingxiongzhuangbei_uitx';
const OPENS = 'mj_zhakai';
const TOUCHED = 'mj_dianji';

const { DARK, BRIGHT, ENTRY, BARE, STAMINA, HEALING, KEY, ITEM, MONSTER } = RelicCell;
const { CHEST, LOCKED_CHEST, HERO_STATUE, DOOR, OPEN_DOOR } = RelicCell;

const grounds: readonly number[] = [DARK, BRIGHT, ENTRY];
const pickUps: readonly number[] = [STAMINA, HEALING, KEY, ITEM];
const nothing: readonly number[] = [BARE, MONSTER];
/** They want to be touched. */
const lit: readonly number[] = [CHEST, HERO_STATUE];
const shaking: readonly number[] = [CHEST, LOCKED_CHEST, HERO_STATUE];
const gates: Readonly<Record<number, string>> = { [DOOR]: 'mj_menguan', [OPEN_DOOR]: 'mj_menkai' };

const pictureOf = (status: number) => `familyMj/map_modules_${status}.png`;

/** Fills a stone with what lies there; without a cell it is bare. */
export function showCell(view: CellView, { status, icon, isLock, showBody }: Partial<UnionRelicInfo> = {}) {
  // Only a missing status falls back to bare; a status of 0 is kept as it is.
  const kind = status ?? BARE;
  const isPickUp = pickUps.includes(kind);
  const isGround = grounds.includes(kind);
  // A status that is in none of the lists ends here and asks for the picture of its number, so a
  // new one without a picture has to be added to a list.
  const isThing = !isGround && !isPickUp && !nothing.includes(kind);
  set(view.floorImg1, { visible: isGround, skin: isGround ? pictureOf(kind) : '', grey: kind === DARK });
  set(view.floorImg, { visible: isThing, skin: isThing ? pictureOf(kind) : '' });
  view.itemImg.visible = isPickUp;
  if (isPickUp) {
    // An item shows its own icon, or an empty skin without one; the other pick-ups have a picture
    // by status.
    view.itemImg.skin = kind === ITEM ? (icon ? itemPicture(icon) : '') : pictureOf(kind);
    view.ani1.play(true);
  } else view.ani1.stop();
  view.monster.visible = kind === MONSTER;
  if (kind === MONSTER) view.monster.greet(showBody ?? '');
  view.lockImg.visible = !!isLock;
  keepMagic(view.light, 0, 0, lit.includes(kind) ? LIGHT : 0);
  keepMagic(view.gate, 0, 0, gates[kind] ?? 0);
  setShake(view.floorImg, shaking.includes(kind));
}

/** Under the finger. */
export const playTouch = ({ front }: CellView) => playMagicOnce(front, 0, 0, TOUCHED);
/** The lid bursts, or something there is another thing now. */
export const playChange = ({ front }: CellView, wasTurned: boolean) =>
  wasTurned
    ? playMagicOnce(front, 0, 0, OPENS)
    : playMagicOnce(front, 0, -20, GLOW, { action: 'animation_lan', scale: 0.3 });
