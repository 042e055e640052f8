import { Component } from '../../engine/Component';
import { clock } from '../../engine/clock';
import { end } from '../../engine/owner';
import { store } from '../../engine/store';
import { every } from '../../engine/timers';
import { defineScripts } from '../../engine/view';
import { Global } from '../../uikit/panel';
import { SmallGameLauncher } from './SmallGameLauncher';

/** Between two looks at the clock. */
const LOOK = 500;

const state = store(
  class {
    /** When the first page with a way out was seen. */
    begun?: number;
  },
);

/**
 * On the button that leads from a small game into the city. It comes `XYX_DELAYTIME` after the first page that has one was
 * seen, and then stands on all of them. In the city there is nothing to skip.
 */
export class WayOut extends Component {
  /** It is there from the beginning, but for servers on which the game is tested. */
  isAtOnce = false;

  override onEnable() {
    this.node.on('tap', this, () => SmallGameLauncher.enterFromXYX(true));
    state.begun ??= clock.time;
    every(this, 'look', LOOK, () => this.look());
    this.look();
  }

  override onDisable() {
    end(this);
  }

  private look() {
    const isDue = clock.time - (state.begun ?? 0) >= Global.XYX_DELAYTIME * 1000;
    this.node.visible = SmallGameLauncher.isPlaying && (isDue || (this.isAtOnce && !Global.isTest));
  }
}

defineScripts({ 'minigames/WayOut': WayOut });
