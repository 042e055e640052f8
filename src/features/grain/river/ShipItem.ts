import { playMagicOnce } from '../../../uikit/figures/playMagic';
import { headPicture } from '../../../uikit/pictures';
import { SceneWidget } from '../../../uikit/SceneWidget';
import { type Ship, ShipData, ShipStatus } from '../ShipData';
import { showHull } from '../showHull';
import { putOnLane, shareSailed } from './lanes';
import { ShipItemScene } from './ShipItem.scene';

const NOBODY = -1;
const BLAST = 'burst_fire';
/** Where the faces hang, by quality: above masts and roofs, measured from the middle of the waterline. */
const tops = [
  [0, -76],
  [0, -76],
  [4, -150],
  [-6, -118],
  [-14, -114],
  [-14, -106],
] as const;
const BELOW = 20;

/** One ship on the river, with its owner's face above it. */
export class ShipItem extends SceneWidget<typeof ShipItemScene> {
  constructor(private ship: Ship) {
    super(ShipItemScene);
    this.through = this.ui.through = true;
    this.zOrder = ship.pos;
    this.setData(ship);
  }

  get id() {
    return this.ship.id;
  }
  get status() {
    return this.ship.status;
  }

  setData(ship: Ship) {
    const { btnClick, boxHead, head } = this.ui;
    const { quality, status } = ship;
    if (status !== this.status && status === ShipStatus.SUNK) playMagicOnce(this.ui, 0, -30, BLAST);
    this.ship = ship;
    showHull(this.ui, quality, status);
    const [x, y] = tops[quality] ?? tops[0];
    btnClick.y = y - boxHead.height;
    btnClick.height = BELOW - btnClick.y;
    boxHead.x = (btnClick.width - boxHead.width) / 2 + x;
    boxHead.visible = ship.head !== NOBODY;
    head.skin = boxHead.visible ? headPicture(ship.head) : '';
  }

  /** To where it is now. A kind that the server has not told of yet has no way to sail. */
  sail(now: number) {
    const kind = ShipData.shipConf.get(this.ship.quality);
    this.visible = !!kind;
    if (kind) putOnLane(this, this.ship.pos, shareSailed(this.ship.end, kind.sailTime, now));
  }
}
