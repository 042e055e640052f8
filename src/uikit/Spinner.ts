import { Rect } from '../engine/controls/shapes';
import { Node } from '../engine/Node';
import { set } from '../engine/set';
import { after, eachFrame, stop } from '../engine/timers';

const DOTS = 8;
const RADIUS = 34;
/** Milliseconds for one turn. */
const TURN = 1200;

/** Most things are there before anybody would ask what they wait for. */
export const QUIET_TIME = 300;

/** Says that something is on its way. Drawn by code, since pictures may be what is waited for. */
export class Spinner extends Node {
  constructor() {
    super();
    for (let i = 0; i < DOTS; i++) {
      const angle = (i / DOTS) * 2 * Math.PI;
      const size = 9 + i * 1.6;
      this.dot(angle, size + 5, '#2b1d1a');
      this.dot(angle, size, i === DOTS - 1 ? '#fff1c9' : '#e9b949');
    }
  }

  protected override onEnable() {
    eachFrame(this, 'turn', (ms) => {
      this.rotation += (360 * ms) / TURN;
    });
  }
  protected override onDisable() {
    stop(this, 'turn');
  }

  private dot(angle: number, size: number, fill: string) {
    const x = Math.cos(angle) * RADIUS - size / 2;
    const y = Math.sin(angle) * RADIUS - size / 2;
    this.add(set(new Rect(), { x, y, width: size, height: size, radius: size / 2, fill }));
  }
}

/** Turns in the middle of a box, as soon as waiting takes long, until what it returns is called. */
export function spinIn(box: Node) {
  const spinner = new Spinner();
  after(spinner, 'late', QUIET_TIME, () => set(box.add(spinner), { centerX: 0, centerY: 0 }));
  return () => {
    stop(spinner, 'late');
    spinner.destroy();
  };
}
