/*
 * Builds the opening scene and waits for a tap on the button. The tap asks for tilt, sends the
 * title, button and bear out of view and then hands this instance to started. The ice and island
 * stay and keep floating, because the owner's endless tweens run until end is called; BearGameTips
 * does that when it ends itself.
 */
import { SoundManager } from '../../../base/SoundManager';
import type { FrameClip } from '../../../engine/controls/FrameClip';
import type { Node } from '../../../engine/Node';
import { end } from '../../../engine/owner';
import { tilt } from '../../../engine/tilt';
import { tween } from '../../../engine/tweens';
import { Global } from '../../../uikit/panel';
import { bear, GROUND, Order, sprite } from './sprites';

/** For everything to leave but the ice. */
const LEAVE = 600;

/** The island in the northern light where it all begins. */
export class BearGameStart {
  private readonly title: Node;
  private readonly button: Node;
  private readonly bear: FrameClip;

  constructor(
    box: Node,
    private readonly started: (start: BearGameStart) => void,
  ) {
    const { STAGE_WIGTH: width, SIGHT_HEIGHT: height } = Global;
    // The ground on the island, 74 below the top of its picture. In a view 1000 high it lies at
    // 774, with the tree's picture from 456 and the bear's feet at 844. The tree's 318 is the
    // depth of its foot within the picture.
    const surface = 0.7 * height + 74;
    box.add(sprite('start_bg.jpg', { y: (height - GROUND) / 2 }));
    this.title = box.add(sprite('start_title.png', { x: 100, y: 0.15 * height }));
    const floe = box.add(sprite('game_bin.png', { x: 8, y: 0.76 * height, width: 144, height: 66 }));
    box.add(sprite('start_di.png', { x: 0.235 * width, y: 0.7 * height, width: 0.8 * width, zOrder: Order.ISLAND }));
    box.add(sprite('start_tree.png', { x: 0.68 * width, y: surface - 318, zOrder: Order.TREE }));
    this.bear = box.add(bear('Start_bear', 0.5 * width, surface + 70));
    this.button = box.add(
      sprite('start_menu.png', {
        x: 210,
        y: height - 150,
        zOrder: Order.BEAR,
      }),
    );
    // The name by which the test presses it.
    this.button.name = 'start_startMenu';
    const forEver = { times: Number.POSITIVE_INFINITY, back: true, ease: 'sineInOut' } as const;
    tween<Node>(this, this.title, { y: 0.15 * height - 14 }, 2200, forEver);
    tween<Node>(this, floe, { y: 0.76 * height + 10 }, 2600, forEver);
    this.button.on('tap', this, () => this.onGameStartClick());
  }

  end() {
    end(this);
  }

  private onGameStartClick() {
    const { STAGE_WIGTH: width, SIGHT_HEIGHT: height } = Global;
    SoundManager.playOnClickSound();
    // Some phones tell how they are held only after they were asked from a tap.
    void tilt.follow();
    // Taken off at once, so a second tap during the 600 ms cannot start the game twice.
    this.button.off('tap', this);
    tween<Node>(this, this.title, { y: -200 }, LEAVE, { ease: 'backIn' });
    tween<Node>(this, this.button, { y: height + 40 }, LEAVE, { ease: 'backIn' });
    tween<Node>(this, this.bear, { x: width + 100 }, LEAVE, {
      ease: 'quadIn',
      // One callback serves for all three, since their tweens start together and last equally
      // long.
      done: () => {
        for (const gone of [this.title, this.button, this.bear]) gone.remove();
        this.started(this);
      },
    });
  }
}
