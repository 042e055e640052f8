import { Image } from '../../../engine/Image';
import { Node } from '../../../engine/Node';
import { Label } from '../../../engine/text/Label';
import { MagicEffect } from '../../../uikit/figures/MagicEffect';
import { SkeletonSprite } from '../../../uikit/figures/SkeletonSprite';
import { set } from '../../../uikit/panel';
import type { Occupant } from './strength';
import { FLOOR } from './tower';

/** How far above the floor a find lies, and how large it is. */
const finds: Readonly<Record<number, readonly [y: number, scale: number]>> = {
  50002: [90, 0.2],
  50003: [50, 0.25],
  50005: [80, 0.2],
  50006: [90, 0.2],
};
const USUAL = [50, 0.2] as const;
export const ROLE_SIZE = 0.5;

const look = {
  width: 100,
  height: 44,
  fontSize: 30,
  stroke: 5,
  strokeColor: '#3b2118',
  align: 'center',
  valign: 'middle',
} as const;

/** Under the feet of whoever it is about. */
export const strengthLabel = (color: string) => set(new Label(), { ...look, color } as Partial<Label>);

/** A floor of the tower, with an enemy, a find, or nobody any more. */
export class Floor extends Node {
  readonly who?: SkeletonSprite;
  private readonly strength = strengthLabel('#ffd0c0');
  isFree = false;
  /** Its height above all that lies below it, also while it is still coming down. */
  seat = 0;

  constructor(
    readonly side: number,
    readonly cell: Occupant,
    isLeft: boolean,
    isEnemy: boolean,
    skins: readonly [left: string, right: string],
  ) {
    super();
    this.x = isLeft ? FLOOR.left : FLOOR.right;
    this.add(set(new Image(), { skin: skins[isLeft ? 0 : 1], width: FLOOR.width, height: FLOOR.height }));
    if (!cell.body) {
      this.isFree = true;
      return;
    }
    this.who = this.add(isEnemy ? new SkeletonSprite() : new MagicEffect());
    const [up, scale] = isEnemy ? [40, ROLE_SIZE] : (finds[cell.body] ?? USUAL);
    // Enemies look at the hero.
    if (isEnemy) this.who.scaleX = isLeft ? 1 : -1;
    set<SkeletonSprite>(this.who, { x: isEnemy === isLeft ? 111 : 170, y: isEnemy ? up : up - 20 });
    this.who.setScale(scale);
    this.who.play(isEnemy ? 'idle' : 'animation');
    this.who.body = cell.body;
    const { zhandouli } = cell;
    this.strength.text = isEnemy ? zhandouli : zhandouli < 0 ? `×${-zhandouli}` : `+${zhandouli}`;
    if (!isEnemy) this.strength.color = '#45ef6a';
    set<Node>(this.add(this.strength), { x: this.who.x - 50, y: 38 });
  }

  /** Whoever stood there is gone. */
  clear() {
    this.isFree = true;
    this.strength.visible = false;
    if (this.who) this.who.visible = false;
  }
}
