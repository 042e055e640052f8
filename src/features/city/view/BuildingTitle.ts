import { Lang } from '../../../base/Lang';
import { Image } from '../../../engine/Image';
import { Node } from '../../../engine/Node';
import { set } from '../../../engine/set';
import { Label } from '../../../engine/text/Label';
import { ScaleButton } from '../../../uikit/scripts/ScaleButton';
import type { Building } from '../buildings';
import { contestBadge } from './contestBadge';

const WIDTH = 54;
const HEIGHT = 190;
/** Fingers are wider than signs. On the other side of the margin the next house begins. */
const TOUCH = { x: -13, y: 0, width: 80, height: 200 };
const SWING = 5;

/** The sign of a building. It sways a little; the place to touch stands still. */
export class BuildingTitle extends Node {
  readonly redDot = new Image();
  readonly imgTitle = this.add(new Image());
  readonly saiIcon?: Image;

  /** The way down from its rest. */
  private readonly far: number;

  /** Signs next to each other sway to opposite sides. */
  constructor({ id, name, x, y, hasContest }: Building, isFirstUp: boolean) {
    super();
    set<BuildingTitle>(this, { name: `title${id}`, x, y, width: WIDTH, height: HEIGHT, hitArea: TOUCH });
    this.far = isFirstUp ? -SWING : SWING;
    this.attach(new ScaleButton());

    const { imgTitle, redDot } = this;
    imgTitle.skin = 'common/frame_title.png';
    imgTitle.add(new SignText(name));
    set(redDot, { skin: 'common/frame_tishi.png', x: 28, y: 18, visible: false });
    imgTitle.add(redDot);
    if (hasContest) this.saiIcon = imgTitle.add(set(contestBadge(), { x: -10, y: 16, visible: false }));
  }

  /** `share` of a whole swing has passed. */
  sway(share: number) {
    this.imgTitle.y = this.far * Math.sin(share * 2 * Math.PI);
  }
}

/** The painted house beside a sign: a finger on it is as good as one on the sign. */
export function houseOf({ id, house: [x, y, width, height] }: Building, title: BuildingTitle): Node {
  const house = set(new Node(), { name: `house${id}`, x, y, width, height });
  for (const event of ['press', 'leave', 'release', 'tap'] as const) {
    house.on(event, title, (touch) => {
      if (title.visible) title.emit(event, touch);
    });
  }
  return house;
}

/** Signs that fill a square stand one below the other. Words in letters run down the sign instead. */
const standsUpright = (text: string) => /[\p{Script=Han}\p{Script=Hangul}]/u.test(text);

class SignText extends Label {
  constructor(name: string) {
    super();
    set<SignText>(this, { text: name, color: '#5c3526', align: 'center', valign: 'middle' });
    if (standsUpright(Lang.getLang(name))) {
      set<SignText>(this, { fontSize: 25, width: 26, height: HEIGHT - 44, wrap: true, leading: 2 });
      set<SignText>(this, { x: (WIDTH - 26) / 2, y: 22 });
    } else {
      set<SignText>(this, { fontSize: 22, width: HEIGHT - 52, height: 30, anchorX: 0.5, anchorY: 0.5, rotation: 90 });
      set<SignText>(this, { x: WIDTH / 2, y: HEIGHT / 2 + 2 });
    }
  }
}
