import { keepMagic, playMagicOnce } from '../../../uikit/figures/playMagic';
import { type DragonLairCityInfo, type DragonLairSeatInfo, set } from '../../../uikit/panel';
import { flagPicture } from '../../../uikit/pictures';
import { SceneWidget } from '../../../uikit/SceneWidget';
import { hasMatesIn, holdersOf } from '../cities';
import { DragonLairData } from '../DragonLairData';
import { DragonLairItemScene } from './DragonLairItem.scene';

const { TYPE1, TYPE2, TYPE3, TYPE4, TYPE5, colors } = DragonLairData;
const SWORDS = 10051;
/** Around a name. */
const EDGE = 16;
/** Where names and numbers keep clear of what has grown there. */
const rooms: Readonly<Record<number, { cnt: number; top: number }>> = {
  [TYPE1]: { cnt: 120, top: -30 },
  [TYPE2]: { cnt: 130, top: -35 },
  [TYPE3]: { cnt: 135, top: -30 },
  [TYPE4]: { cnt: 160, top: -5 },
  [TYPE5]: { cnt: 135, top: -30 },
};
/** These towns look to the other side. */
const mirrored = [1, 3];

/** The light of a vein, from the least on. */
export const veinBody = (kind: number) => `kuangchang_${kind}`;

/** A city on the map: what it is, how many dig there, and whether some of them are of the player's guild. */
export class DragonLairItem extends SceneWidget<typeof DragonLairItemScene> {
  /** Who was here when the player has looked last. */
  private seen: { zone: number; holders: readonly DragonLairSeatInfo[] } = { zone: 0, holders: [] };

  constructor(readonly city: DragonLairCityInfo) {
    super(DragonLairItemScene);
    const { id, type, x, y, name } = city;
    const { iconCity, boxTop, boxCnt, txtTitle, ground } = this.ui;
    this.through = this.ui.through = true;
    set<DragonLairItem>(this, { x, y, zOrder: y, name: `city${id}` });
    iconCity.visible = type === TYPE1;
    iconCity.scaleX = mirrored.includes(id) ? -1 : 1;
    boxCnt.visible = type !== TYPE1;
    const { cnt, top } = rooms[type] ?? rooms[TYPE1];
    boxCnt.y = cnt;
    boxTop.y = top;
    txtTitle.text = name;
    txtTitle.color = colors[type] ?? colors[0];
    const width = txtTitle.textWidth + 2 * EDGE;
    set(ground, { x: (boxTop.width - width) / 2, width });
  }

  show(zone: number) {
    const { id, maxCnt } = this.city;
    const { txtCnt, boxHead, head, sp } = this.ui;
    const holders = holdersOf(zone, id);
    if (zone === this.seen.zone && hasFought(this.seen.holders, holders)) playMagicOnce(sp, 0, 0, SWORDS);
    this.seen = { zone, holders };
    txtCnt.rawText = `${holders.length}/${maxCnt}`;
    boxHead.visible = hasMatesIn(zone, id);
    head.skin = flagPicture(DragonLairData.bannerID);
  }

  /** Its light ends whenever it is out of sight. */
  protected override onEnable() {
    const { type } = this.city;
    keepMagic(this.ui.sp, 0, 0, type === TYPE1 ? 0 : veinBody(type - 1));
  }
}

/** A seat has gone from one to another. */
const hasFought = (before: readonly DragonLairSeatInfo[], now: readonly DragonLairSeatInfo[]) =>
  before.some(({ subID, uuid }) => now.some((holder) => holder.subID === subID && holder.uuid !== uuid));
