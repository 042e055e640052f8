import { set } from '../../engine/set';
import type { MagicEffect } from '../../uikit/figures/MagicEffect';
import { playMagic } from '../../uikit/figures/playMagic';
import { Level, MIDDLE } from './cellRules';
import { withEffects } from './faces/effects';
import { withFrame } from './faces/frame';
import { withIcon } from './faces/icon';
import { withMarks } from './faces/marks';
import { withProgress } from './faces/progress';
import { withTexts } from './faces/texts';
import type { GridData } from './GridData';
import { GridPart } from './GridPart';

// A cell in five parts, from bottom to top. They lie on the same spot.

/** The frame. It hears taps. */
export class GridBg extends withFrame(GridPart) {
  readonly kind = 'GridBg';

  protected override get isPressed() {
    return !!this.clickCallFun;
  }
}

export class GridIcon extends withIcon(GridPart) {
  readonly kind = 'GridIcon';
}

/** Stars, badges, bar, covers and marks. */
export class GridInfo extends withProgress(withMarks(GridPart), 'bar') {
  readonly kind = 'GridInfo';

  setLeftCorner(on: boolean | string) {
    this.showCorner(!!on);
  }

  /** A band for a name below. */
  setNameBg() {
    const ground = { skin: 'grid/bg_bannerzi.png', x: -10, y: 118, width: 130, height: 24, alpha: 0.5 };
    set(this.image('nameGround', Level.FRAME), ground);
  }

  protected override draw(data?: GridData) {
    this.setGet(false);
    this.showRedPoint(false);
    this.hide('nameGround');
    super.draw(data);
  }
}

export class GridLabel extends withTexts(withProgress(GridPart, 'text')) {
  readonly kind = 'GridLabel';

  setLeftCorner(text: string) {
    this.setCornerText(text);
  }

  /** Instead of the camp's name. */
  setTopLeft(text: string) {
    set(this.textOf('camp') ?? {}, { text });
  }

  setNameFormat(bold: boolean, strokeColor: string) {
    set(this.textOf('name') ?? {}, { fontSize: 18, bold, stroke: 4, strokeColor });
  }

  protected override draw(data?: GridData) {
    this.setCenterText('');
    this.setOverBottomText('');
    super.draw(data);
  }
}

/** Stars that go up: 1 to 6. */
const PLUS_STARS = 10150;

export class GridAnim extends withEffects(GridPart) {
  readonly kind = 'GridAnim';
  private plusStar?: MagicEffect;

  setPlusStar(stars: number) {
    this.plusStar?.dispose();
    this.plusStar = undefined;
    if (stars < 1 || stars > 6) return;
    const action = `animation${stars === 1 ? 1 : stars + 1}`;
    const y = stars === 1 ? 98 : 95;
    this.plusStar = playMagic(this, MIDDLE, y, PLUS_STARS, { action, loop: true, scale: 0.9 });
  }

  protected override draw(data?: GridData) {
    this.setPlusStar(0);
    this.setSelect(false);
    super.draw(data);
  }
}
