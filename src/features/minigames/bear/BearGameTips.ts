/*
 * Bridges the start scene and the climb. The sea rises while a raft brings the bear in and a hint
 * fades in; the raft's arrival starts the count, each count sets a timer for the next, and after
 * the last text the sea floods the view and done is called. The start scene stays beneath all this
 * and is held here, so that end closes both.
 */
import { SoundManager } from '../../../base/SoundManager';
import { Rect } from '../../../engine/controls/shapes';
import { Image } from '../../../engine/Image';
import { Node } from '../../../engine/Node';
import { end } from '../../../engine/owner';
import { Label } from '../../../engine/text/Label';
import { after } from '../../../engine/timers';
import { tween } from '../../../engine/tweens';
import { Global, set } from '../../../uikit/panel';
import type { BearGameStart } from './BearGameStart';
import { bear, Order, sprite } from './sprites';

/** For the sea to rise, and for the bear to come. */
const RISE = 1300;
/**
 * One text for each beat; running past the last one is what starts the flood.
 */
const COUNT = ['3', '2', '1', 'Go!'];
/**
 * In milliseconds. Four beats take 3332, so with RISE and FLOOD the whole passage lasts about 5.5
 * seconds.
 */
const BEAT = 833;
/** Until the sea covers all. */
const FLOOD = 900;
/**
 * Also the lowest colour of wave.png, so the wave passes into the plain water without an edge.
 */
const DEPTH = '#34509c';

/** The sea rises, the player reads how the bear is steered, and somebody counts down. */
export class BearGameTips {
  private readonly sea = new Node();
  private readonly tip = new Node();
  private readonly orderNum = new Label();

  constructor(
    box: Node,
    private readonly start: BearGameStart,
    private readonly done: () => void,
  ) {
    const { STAGE_WIGTH: width, SIGHT_HEIGHT: height } = Global;
    this.sea.add(sprite('wave.png', { y: -40 }));
    // The wave is 90 high and begins at -40, so it ends at 50; starting at 48 overlaps it by 2. At
    // 1.3 times the view's height the water still reaches past the bottom when the flood has
    // lifted the sea to -100.
    this.sea.add(set(new Rect(), { y: 48, width, height: 1.3 * height, fill: DEPTH }));
    // Low enough to hide the wave too, whose top lies 40 above the node.
    box.add(set(this.sea, { y: height + 60, zOrder: Order.TREE }));
    tween<Node>(this, this.sea, { y: 0.68 * height }, RISE, { ease: 'quadOut' });
    // The raft's place is the bear's feet. The ice begins 108 to the left of it, so at width + 110
    // it is just out of sight.
    const raft = box.add(set(new Node(), { x: width + 110, y: 0.86 * height, zOrder: Order.BEAR }));
    raft.add(sprite('game_bin.png', { x: -108, y: -58 }));
    raft.add(bear('Tips_bear', 0, 0));
    // Only the arrival starts the count, so nothing is counted while he is still on his way.
    tween<Node>(this, raft, { x: 0.5 * width }, RISE, { ease: 'quadOut', done: () => this.count(0) });
    this.showTip(box);
    const look = {
      fontSize: 120,
      color: '#ffffff',
      stroke: 14,
      strokeColor: '#2c3a70',
      align: 'center',
      valign: 'middle',
    };
    set(this.orderNum, {
      x: width / 2,
      y: 0.53 * height,
      width: 400,
      height: 170,
      anchorX: 0.5,
      anchorY: 0.5,
      ...look,
    } as Partial<Label>);
    box.add(set<Node>(this.orderNum, { zOrder: Order.TEXT }));
  }

  end() {
    this.start.end();
    end(this);
  }

  private showTip(box: Node) {
    const { STAGE_WIGTH: width, SIGHT_HEIGHT: height } = Global;
    const { tip } = this;
    tip.add(set(new Image(), { skin: 'common/tip.png', slice: '30,30,30,30', width: 560, height: 210 }));
    const phone = tip.add(sprite('phone.png', { x: 86, y: 105, anchorX: 0.5, anchorY: 0.5, rotation: -22 }));
    tween<Node>(this, phone, { rotation: 22 }, 800, { times: Number.POSITIVE_INFINITY, back: true, ease: 'sineInOut' });
    const text = {
      x: 164,
      y: 20,
      width: 372,
      height: 170,
      fontSize: 26,
      color: '#fff6dc',
      wrap: true,
      valign: 'middle',
    };
    tip.add(set(new Label(), { text: '左右倾斜手机，或按住小熊的一侧，让它跳上浮冰。', ...text } as Partial<Label>));
    box.add(set(tip, { x: (width - 560) / 2, y: 0.2 * height, alpha: 0, zOrder: Order.TEXT }));
    tween<Node>(this, tip, { alpha: 1 }, 300, { delay: 400 });
  }

  /**
   * Shows one text and calls itself a beat later with the next place.
   */
  private count(place: number) {
    const text = COUNT[place];
    // Place 4 is past the end of COUNT and gives undefined, which ends the chain.
    if (!text) {
      this.flood();
      return;
    }
    this.orderNum.text = text;
    SoundManager.playSound('miniGame/hop', 0.4, place < 3 ? 1 : 1.5);
    // Set back to 1.5 for each text, as the last tween left it at 1.
    set<Node>(this.orderNum, { scale: 1.5 });
    tween<Node>(this, this.orderNum, { scale: 1 }, 260, { ease: 'backOut' });
    after(this, 'count', BEAT, () => this.count(place + 1));
  }

  private flood() {
    this.orderNum.text = '';
    tween<Node>(this, this.tip, { alpha: 0 }, 200);
    // At -100 the wave is wholly above the view and only deep water is seen when done is called.
    tween<Node>(this, this.sea, { y: -100 }, FLOOD, { ease: 'quadIn', done: this.done });
  }
}
