import { EventBus } from '../../../data/EventBus';
import { GridType } from '../../../data/GridPreset';
import { set } from '../../../engine/set';
import { after } from '../../../engine/timers';
import { CELL_SIZE, frameSkin, Level } from '../cellRules';
import type { GridData } from '../GridData';
import type { CellClass } from './face';

/** What has no rarity is framed as if it had this one. */
const USUAL_RARITY = 3;

/** The ground of a cell, which hears taps. */
export function withFrame<B extends CellClass>(Base: B) {
  abstract class Framed extends Base {
    override get type() {
      return super.type;
    }
    override set type(flags) {
      super.type = flags;
      if (flags & GridType.GRID_TYPE1) this.on('tap', this.box, () => this.openTip());
      else this.off('tap', this.box);
    }

    /** A tap does something else. */
    protected get isPressed() {
      return false;
    }

    private openTip() {
      const data = this.isPressed ? undefined : this.getData();
      // After everything else that the tap does.
      if (data) after(this, 'tip', 1, () => EventBus.event('open_tip', data));
    }

    /** In the colour of a rarity. */
    setBroder(rarity: number) {
      this.setGridBg(frameSkin(this.gridType, rarity));
    }

    setGridBg(skin: string, x = 0, y = 0, scale = 1) {
      const frame = this.image('frame', Level.FRAME);
      set(frame, { skin, x, y, scale, width: CELL_SIZE, height: CELL_SIZE });
    }

    protected override draw(data?: GridData) {
      super.draw(data);
      if (data) this.setBroder(data.getColor() || USUAL_RARITY);
      else this.setGridBg(this.look.emptyFrame);
    }
  }
  return Framed;
}
