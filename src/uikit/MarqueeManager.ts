import { Global } from '../base/Global';
import { Image } from '../engine/Image';
import { Node } from '../engine/Node';
import { only } from '../engine/only';
import { RichText } from '../engine/text/RichText';
import type { Wording } from '../engine/text/written';
import { after } from '../engine/timers';
import { tween } from '../engine/tweens';
import { strokeDark } from './kit/colours';

const WIDTH = 720;
const HEIGHT = 35;
/** So many wait for their turn; of more the oldest are no news any more. */
const MOST = 12;

/** The bar near the top of the screen that runs announcements through, one after another. */
class Marquee extends Node {
  private readonly nowMsgs: string[] = [];
  private playing = false;
  private readonly html = new RichText();

  constructor() {
    super();
    const size = { width: WIDTH, height: HEIGHT };
    Object.assign(this, size, { anchorY: 0.5, y: 135, clip: true });
    this.add(Object.assign(new Image(), { skin: 'common/toast.png' }, size));
    const look = { fontSize: 20, color: '#feffff', stroke: 4, strokeColor: strokeDark };
    this.add(Object.assign(this.html, look, { wrap: false, y: 7 }));
  }

  show(text: string) {
    this.nowMsgs.push(text);
    if (this.nowMsgs.length > MOST) this.nowMsgs.shift();
    if (!this.playing) this.start();
  }

  private start() {
    const text = this.nowMsgs.shift();
    this.playing = text !== undefined;
    if (text === undefined) {
      this.remove();
      return;
    }
    this.html.text = text;
    this.html.x = WIDTH;
    this.x = (Global.STAGE_WIGTH - WIDTH) / 2;
    Global.broadcastLayer.add(this);
    this.move();
  }

  /** As long for each text: to the middle, a rest there, and on until it is out of sight. */
  private move() {
    const { html } = this;
    const width = html.textWidth;
    this.scaleY = 0;
    tween<Node>(this, this, { scaleY: 1 }, 200);
    const leave = () => tween(this, html, { x: -width - 50 }, 2000, { delay: 1200, done: () => this.onMoveOver() });
    tween(this, html, { x: (WIDTH - width) / 2 }, 1000, { delay: 200, done: leave });
  }

  private onMoveOver() {
    after(this, 'close', 500, () => tween<Node>(this, this, { scaleY: 0 }, 200, { done: () => this.start() }));
  }
}

export class MarqueeManager {
  static show(text: Wording) {
    only(Marquee).show(text);
  }
}
