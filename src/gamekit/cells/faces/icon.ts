/*
 * Centres the picture of a thing in its cell; each draw sets the skin anew after the base has
 * drawn, even without data, so the earlier skin is overwritten.
 */
import { set } from '../../../engine/set';
import { Level, MIDDLE } from '../cellRules';
import type { GridData } from '../GridData';
import type { CellClass } from './face';

export function withIcon<B extends CellClass>(Base: B) {
  abstract class WithIcon extends Base {
    setIcon(skin: string, scale = 1) {
      const icon = this.image('icon', Level.ICON);
      set(icon, { skin, scale, anchorX: 0.5, anchorY: 0.5, x: MIDDLE, y: MIDDLE });
    }

    protected override draw(data?: GridData) {
      super.draw(data);
      this.setIcon(data?.getIconUrl() ?? '');
    }
  }
  return WithIcon;
}
