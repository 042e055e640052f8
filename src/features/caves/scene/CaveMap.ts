/*
 * Carries the ground of a cave with the objects on it, reports to the server what has been
 * touched, and sets up the player's own figure. That figure is a CaveObject like the others, but
 * it is no trigger and has a ring and a marker.
 */
import { Image } from '../../../engine/Image';
import { IsoTileMap } from '../../../uikit/isoMap/IsoTileMap';
import { Msg, only, set } from '../../../uikit/panel';
import { CaveObject } from './CaveObject';

const RING = { skin: 'cave/jyzn_img_quan.png', x: -77, y: -40 };
const MARKER = 'cave/iconzuobiaodian.png';

/** The ground of a cave. The server hears whom somebody has met there. */
export class CaveMap extends IsoTileMap<CaveObject> {
  static get instance() {
    return only(this);
  }
  protected override readonly rules = { pace: 500, touchesAslant: false, shrinksTo: 0.85, tellsNearest: false };

  /**
   * The id comes from the object that was touched, while column, row and direction come from the
   * second one, which met it.
   */
  protected override touchObj({ id }: CaveObject, { col, row, way }: CaveObject) {
    Msg.CG_CAVE_OBJ_TOUCH(id, col, row, way);
  }

  /** The player's own figure begins there. */
  begin(body: number, col: number, row: number, way: number) {
    const hero = new CaveObject(this, body);
    hero.isTrigger = false;
    hero.add(set(new Image(), RING), 0);
    hero.locationImg(MARKER, true);
    hero.setGrid(col, row);
    hero.face(way);
    // Comes last, so that the figure already has its place and direction when the map takes it as
    // the leading one.
    this.lead(hero);
  }
}
