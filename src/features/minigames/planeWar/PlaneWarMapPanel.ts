/*
 * Shows one region's levels at a time and starts the one that is pressed. What is open follows
 * from `cleared` alone: a level can be flown if its id is at most one above it. `onShow` picks the
 * region and `onTab` repaints the spots from `cleared`, so progress made in a flight is seen on
 * return.
 */
import { ActionName } from '../../../data/ActionName';
import { keepMagic } from '../../../uikit/figures/playMagic';
import { BasePanel, Global, only, Toast } from '../../../uikit/panel';
import { PlaneWarMapPanelScene } from './PlaneWarMapPanel.scene';
import { PlaneWarPanel } from './PlaneWarPanel';
import { cleared } from './progress';
import { regions } from './regions';

const HAND = 10200;
const SIZE = 0.56;

/** Where the player chooses what to fly through next. */
export class PlaneWarMapPanel extends BasePanel<typeof PlaneWarMapPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = PlaneWarMapPanelScene;

  show() {
    this.open();
  }

  protected override onFirst() {
    const { regions: tabs, spots } = this.ui;
    // The server is told of the next arrival in the city only after a lost connection.
    Global.isFirst = true;
    tabs.on('choose', this, () => this.onTab(tabs.selected));
    spots.forEach((spot, i) => {
      spot.ruler.setScale(SIZE);
      this.press(spot, () => this.fly(i));
    });
  }

  override onShow() {
    // The first region with a level still to be won. When all are won, findIndex gives -1 and the
    // last region is taken.
    const next = regions.findIndex(({ levels }) => levels.some(({ id }) => id > cleared.value));
    this.ui.regions.selected = next < 0 ? regions.length - 1 : next;
    this.onTab(this.ui.regions.selected);
  }

  private onTab(region: number) {
    const last = cleared.value;
    this.ui.spots.forEach((spot, i) => {
      const { id, level, showBody } = regions[region].levels[i];
      // With 3 levels cleared, ids 1 to 4 are lit and 5 is dark.
      const isOpen = id <= last + 1;
      spot.bg.skin = `planeWar/imageLevel${isOpen ? 1 : 2}.png`;
      spot.ruler.body = showBody;
      spot.ruler.play(ActionName.STAND);
      spot.ruler.tint = isOpen ? 0xffffff : 0x5a6478;
      spot.plate.visible = isOpen;
      spot.labName.text = level;
      spot.imgSelect.visible = id <= last;
      keepMagic(spot.hand, 0, 0, id === 1 && !last ? HAND : 0);
    });
  }

  /**
   * `spot` is a place within the selected region, not a level id. Dark spots can still be pressed,
   * since `onTab` merely recolours them, so the lock is checked here.
   */
  private fly(spot: number) {
    const { id } = regions[this.ui.regions.selected].levels[spot];
    if (id > cleared.value + 1) {
      Toast.show('通关前一关解锁');
      return;
    }
    // It comes in place of the map, which is there again afterwards.
    PlaneWarPanel.instance.show(id);
  }
}
