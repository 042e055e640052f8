import { ResLoader } from '../../base/ResLoader';
import { Rect } from '../../engine/controls/shapes';
import { Image } from '../../engine/Image';
import { Node } from '../../engine/Node';
import { Label } from '../../engine/text/Label';
import { tween } from '../../engine/tweens';
import { Global, set } from '../../uikit/panel';

const WIDTH = 330;
const HEIGHT = 400;
const COMES = 320;
const STEP = 260;
const BAR = { width: 420, height: 14 };

/** Each side's flag has room for a name. */
const sides = [
  { skin: 'fights/army.png', from: -WIDTH, to: 14, flag: 72 },
  { skin: 'fights/army_other.png', from: 720, to: 720 - WIDTH - 14, flag: WIDTH - 72 - 170 },
];
/** To be there before they are wanted. */
export const armyPictures = sides.map(({ skin }) => skin);

/** Two armies march up under their flags while a fight is on its way. */
export class Armies extends Node {
  private readonly bar: Rect;

  /** `names` stand on their flags, the player's side first. */
  constructor(names: readonly string[]) {
    super();
    const { STAGE_WIGTH: width, SIGHT_HEIGHT: height } = Global;
    set<Armies>(this, { width, height });
    const top = height / 2 - HEIGHT * 0.65;
    const armies = sides.map(({ from, flag }, i) => {
      const army = this.add(set(new Node(), { x: from, y: top, width: WIDTH, height: HEIGHT }));
      const name = { text: names[i], x: flag, y: 66, width: 170, height: 50, fontSize: 30, stroke: 5 };
      army.add(set(new Label(), { ...name, strokeColor: '#2b1d1a', align: 'center', valign: 'middle' }));
      return army;
    });
    const ground = this.add(new Rect());
    this.bar = this.add(new Rect());
    const place = { x: (width - BAR.width) / 2, y: top + HEIGHT + 40, height: BAR.height, radius: BAR.height / 2 };
    set(ground, { ...place, width: BAR.width, fill: '#3b2118' });
    set(this.bar, { ...place, width: BAR.height, fill: '#e9b949' });
    // Line-ups bring them along. Other fights don't wait for them.
    ResLoader.load(armyPictures, {
      priority: 5,
      done: () => {
        if (this.isDestroyed) return;
        for (const [i, army] of armies.entries()) {
          army.add(set(new Image(), { skin: sides[i].skin }), 0);
          this.march(army, sides[i].to);
        }
      },
    });
  }

  /** How much of the field is there, from 0 to 1. */
  get share() {
    return this.bar.width / BAR.width;
  }
  set share(share) {
    this.bar.width = Math.max(BAR.height, share * BAR.width);
  }

  private march(army: Node, x: number) {
    const { y } = army;
    tween(army, army, { x }, COMES, { ease: 'backOut' });
    tween(army, army, { y: y - 7 }, STEP, { times: Number.POSITIVE_INFINITY, back: true, ease: 'sineInOut' });
  }
}
