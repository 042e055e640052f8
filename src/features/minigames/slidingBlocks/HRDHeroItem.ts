/*
 * Shows one piece as an image whose size and resting position come from the piece's cells. follow
 * shifts it from that position during a drag, and settle glides it to wherever the piece then
 * belongs.
 */
import { Image } from '../../../engine/Image';
import { stopTweens, tween } from '../../../engine/tweens';
import { set } from '../../../uikit/panel';
import type { Piece } from './board';
import { HrdConfig } from './HrdConfig';

const { HERO_ITEM_WIDTH: CELL } = HrdConfig;
const SETTLE = 90;

/** A piece of the board as it is seen. */
export class HRDHeroItem extends Image {
  constructor(readonly piece: Piece) {
    super();
    const { cols, rows, skin } = piece;
    // Named by the first digit of the skin: hrdGame/3_2.png gives piece3.
    set<Image>(this, { skin, width: cols * CELL, height: rows * CELL, name: `piece${skin.match(/(\d)/)![0]}` });
    set<Image>(this, this.place);
  }

  /** Under the finger. */
  follow(shift: { x: number; y: number }) {
    const { x, y } = this.place;
    // Otherwise a settling still under way would pull against the finger.
    stopTweens(this);
    this.x = x + shift.x;
    this.y = y + shift.y;
  }

  /** Onto its cell. */
  settle() {
    tween<Image>(this, this, this.place, SETTLE, { ease: 'quadOut' });
  }

  private get place() {
    return { x: this.piece.col * CELL, y: this.piece.row * CELL };
  }
}
