import { SoundManager } from '../../../base/SoundManager';
import { randomInt } from '../../../engine/clock';
import type { Node } from '../../../engine/Node';
import type { Owner } from '../../../engine/owner';
import type { Label } from '../../../engine/text/Label';
import { stopTweens, tween } from '../../../engine/tweens';

/** So many rows pass until the last digit stands. */
export const ROWS = 30;
/** Of a single digit. */
export const FONT = 100;
/** Several in one column get smaller. */
const WIDE = 1.5;

interface Column {
  strip: Node;
  glyphs: readonly Label[];
}

/**
 * One column of digits. Two glyphs take turns: the one that has left the window comes back below, with another digit. It begins
 * with the digit that stands there.
 */
export class Reel {
  /** In which row each glyph stands. */
  private readonly rows = [0, 1];
  private last = '0';

  constructor(
    private readonly column: Column,
    private readonly height: number,
  ) {}

  roll(owner: Owner, digit: string, ms: number, delay: number, done: () => void) {
    const { strip } = this.column;
    this.last = digit;
    this.place(0, 0);
    this.place(1, 1);
    strip.y = 0;
    const step = () => {
      if (this.turn()) SoundManager.playUISound('reel', 0.16);
    };
    tween(owner, strip, { y: -ROWS * this.height }, ms, { delay, ease: 'quintInOut', step, done });
  }

  /** The digit stands there at once. */
  stand() {
    const { strip } = this.column;
    stopTweens(strip);
    strip.y = -ROWS * this.height;
    this.turn();
  }

  /** On a slow device several rows may have passed since the last picture. Says whether there is a new one. */
  private turn() {
    const top = Math.floor(-this.column.strip.y / this.height);
    let isNew = false;
    for (const row of [top, top + 1]) {
      const glyph = row % 2;
      if (this.rows[glyph] === row) continue;
      this.place(glyph, row);
      this.write(glyph, row === ROWS ? this.last : String(randomInt(0, 9)));
      isNew = true;
    }
    return isNew;
  }

  private place(glyph: number, row: number) {
    this.rows[glyph] = row;
    this.column.glyphs[glyph].y = row * this.height;
  }

  private write(glyph: number, digits: string) {
    const label = this.column.glyphs[glyph];
    label.rawText = digits;
    label.fontSize = digits.length > 1 ? (FONT * WIDE) / digits.length : FONT;
  }
}
