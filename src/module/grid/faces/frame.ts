import { CELL_SIZE, frameSkin, Level } from '../cellRules';
import type { GridData } from '../GridData';
import type { CellClass } from './face';

/** What has no rarity is framed as if it had this one. */
const USUAL_RARITY = 3;

export function withFrame<B extends CellClass>(Base: B) {
  abstract class Framed extends Base {
    /** In the colour of a rarity. */
    setBroder(rarity: number) {
      this.setGridBg(frameSkin(this.gridType, rarity));
    }

    setGridBg(skin: string, x = 0, y = 0, scale = 1) {
      const frame = this.image('frame', Level.FRAME);
      Object.assign(frame, { skin, x, y, scale, width: CELL_SIZE, height: CELL_SIZE });
    }

    protected override draw(data?: GridData) {
      super.draw(data);
      if (data) this.setBroder(data.getColor() || USUAL_RARITY);
      else this.setGridBg(this.look.emptyFrame);
    }
  }
  return Framed;
}
