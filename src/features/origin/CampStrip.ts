import type { Node } from '../../engine/Node';
import type { Owner } from '../../engine/owner';
import { eachFrame } from '../../engine/timers';
import { stopTweens, tween } from '../../engine/tweens';

/** From one camp to the next. */
export const STEP = 155;
/** Where a banner hangs at rest; that of the chosen camp hangs higher. */
export const REST = 20;
/** In milliseconds: half a point a frame. */
const SPEED = 0.03;
const DRAG_START = 10;
const NOBODY = -1;

/** Where a camp stands after the strip has drifted so far. What leaves on the left comes back on the right. */
export function placeOf(position: number, drift: number, count: number): number {
  const whole = count * STEP;
  const place = (position * STEP - drift) % whole;
  const from = place < 0 ? place + whole : place;
  return from >= whole - STEP ? from - whole : from;
}

type Camp = Node & { banner: Node; chosen: Node };

/** The camps drift past by themselves until one is chosen. They stop under the finger, which can also move them. */
export class CampStrip {
  /** From 0; -1 for none. */
  selected = NOBODY;
  private readonly belt = { drift: 0 };
  private isHeld = false;
  private owner: Owner = {};

  constructor(
    private readonly strip: Node,
    private readonly camps: readonly Camp[],
    private readonly isStill: () => boolean,
  ) {
    let x = 0;
    strip.on('press', this, (touch) => {
      this.isHeld = true;
      x = touch.x;
    });
    strip.on('drag', this, (touch) => {
      if (Math.abs(touch.x - touch.startX) > DRAG_START) touch.dragged = true;
      this.belt.drift += x - touch.x;
      x = touch.x;
      this.arrange();
    });
    strip.on('release', this, () => {
      this.isHeld = false;
    });
    camps.forEach((camp, i) => {
      camp.on('tap', this, () => this.choose(i));
    });
  }

  /** For as long as its owner lives. */
  begin(owner: Owner) {
    this.owner = owner;
    this.isHeld = false;
    this.belt.drift = 0;
    this.arrange();
    this.showChoice();
    eachFrame(owner, 'drift', this.drifts);
  }

  /** Another tap on the same one lets it go. */
  choose(i: number) {
    const { banner } = this.camps[i];
    const isChosen = this.selected !== i;
    this.selected = isChosen ? i : NOBODY;
    this.showChoice();
    if (isChosen) this.bringIn(i);
    const [down, downMs, up, upMs] = isChosen ? [REST + 10, 100, REST - 10, 200] : [REST + 5, 155, REST, 50];
    banner.y = isChosen ? REST : REST - 10;
    tween(banner, banner, { y: down }, downMs, { done: () => tween(banner, banner, { y: up }, upMs) });
  }

  private readonly drifts = (ms: number) => {
    if (this.isHeld || this.selected !== NOBODY || this.isStill()) return;
    this.belt.drift += ms * SPEED;
    this.arrange();
  };
  private arrange() {
    const { camps, belt } = this;
    for (let i = 0; i < camps.length; i++) camps[i].x = placeOf(i, belt.drift, camps.length);
  }

  /** The whole of it can be seen. */
  private bringIn(i: number) {
    const { belt, camps, strip } = this;
    const place = placeOf(i, belt.drift, camps.length);
    const beyond = Math.min(place, 0) + Math.max(place + STEP - strip.width, 0);
    if (beyond) tween(this.owner, belt, { drift: belt.drift + beyond }, 200, { step: () => this.arrange() });
  }

  private showChoice() {
    this.camps.forEach(({ banner, chosen }, i) => {
      chosen.visible = i === this.selected;
      stopTweens(banner);
      banner.y = chosen.visible ? REST - 10 : REST;
    });
  }
}
