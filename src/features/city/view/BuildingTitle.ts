import { Lang } from '../../../base/Lang';
import { System } from '../../../data/System';
import { Image } from '../../../engine/Image';
import { Node } from '../../../engine/Node';
import { set } from '../../../engine/set';
import { Label } from '../../../engine/text/Label';
import type { Building } from '../../../uikit/panels/buildings';
import { CALM_DOT, canWait } from '../../../uikit/panels/newsDots';
import { BETTER } from '../../../uikit/rewards';
import { ScaleButton } from '../../../uikit/scripts/ScaleButton';
import { contestBadge } from './contestBadge';

/** Something there would make the player stronger. Everywhere else there is something to take. */
const strengthens: readonly number[] = [System.SMITHY, System.DIVINE_WEAPONS];
/** Fingers are wider than signs. On the other side of the margin the next house begins. */
const upright = { width: 54, height: 190, touch: { x: -13, y: 0, width: 80, height: 200 } };
/** As wide as its words. */
const level = { least: 92, height: 58, margin: 20 };
const SWING = 5;

/** The sign of a building. It sways a little; the place to touch stands still. */
export class BuildingTitle extends Node {
  readonly redDot = new Image();
  readonly imgTitle = this.add(new Image());
  readonly saiIcon?: Image;

  /** The way down from its rest. */
  private readonly far: number;

  /** Signs next to each other sway to opposite sides. */
  constructor({ id, name, x, y, house, aside, hasContest }: Building, isFirstUp: boolean) {
    super();
    this.name = `title${id}`;
    this.far = isFirstUp ? -SWING : SWING;
    this.attach(new ScaleButton());
    const { imgTitle, redDot } = this;
    if (standsUpright(Lang.getLang(name))) {
      const { width, height, touch } = upright;
      set<BuildingTitle>(this, { x, y, width, height, hitArea: touch });
      imgTitle.skin = 'common/frame_title.png';
      imgTitle.add(downwards(name));
      set(redDot, { x: 28, y: 18 });
    } else {
      const text = imgTitle.add(across(name));
      const width = Math.max(level.least, text.textWidth + 2 * level.margin);
      const [left, top, wide, high] = house;
      const { height } = level;
      set<BuildingTitle>(this, {
        x: left + (wide - width) / 2 + aside[0],
        y: top + high - height + aside[1],
        width,
        height,
      });
      set(imgTitle, { skin: 'common/frame_board.png', slice: '0,40,0,40', width });
      text.width = width;
      set(redDot, { x: width - 22, y: 0 });
    }
    const dot = canWait(id) ? CALM_DOT : 'common/frame_tishi.png';
    set(redDot, { skin: strengthens.includes(id) ? BETTER : dot, visible: false });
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

/** Signs that fill a square stand one below the other. Words in letters stand on a level board at the door. */
const standsUpright = (text: string) => /[\p{Script=Han}\p{Script=Hangul}]/u.test(text);

const written = (name: string) =>
  set(new Label(), { text: name, color: '#5c3526', align: 'center' as const, valign: 'middle' as const });

const downwards = (name: string) =>
  set(written(name), {
    ...{ x: (upright.width - 26) / 2, y: 22, width: 26, height: upright.height - 44 },
    ...{ fontSize: 25, wrap: true, leading: 2 },
  });
const across = (name: string) => set(written(name), { y: 14, height: level.height - 20, fontSize: 22 });
