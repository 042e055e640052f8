import { clock } from '../../engine/clock';
import { every } from '../../engine/timers';
import type { CopyDoorInfo } from '../../net/records';
import { askAfter } from '../../uikit/countdown';
import { effect2List } from '../../uikit/motion';
import { BasePanel, EventBus, Msg, only, PanelManager, type ReceivedFields, RoleData, Toast } from '../../uikit/panel';
import { MenuTab } from '../../uikit/panels/menuTabs';
import { CopyDoorScene } from './CopyDoor.scene';
import { clockOf, locksOf, signOf } from './doors';

/** The hall of the dungeons: each has its door, and the server says which are open. */
export class CopyDoor extends BasePanel<typeof CopyDoorScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = CopyDoorScene;
  private doors: readonly CopyDoorInfo[] = [];
  /** When the server has told of them: their clocks run from there. */
  private toldAt = 0;

  show() {
    this.present();
  }

  protected override query() {
    return Msg.CG_COPY_LIST_QUERY();
  }

  GC_COPY_LIST_QUERY({ doors }: ReceivedFields['GC_COPY_LIST_QUERY']) {
    this.doors = doors;
    this.toldAt = clock.now;
    this.answered();
  }

  protected override onFirst() {
    this.setFull();
  }

  override onShow() {
    const { lv } = RoleData.roleBase;
    this.ui.list.show(this.doors, (row, door) => {
      const { title, colour } = signOf(door);
      const { level, day } = locksOf(door, lv);
      row.imgBg.skin = `copy/image_bg${door.bg}.png`;
      row.txtTitle.text = title;
      row.txtTitle.color = colour;
      row.txtDesc.text = door.desc;
      row.rewards.setSpaceX(-4);
      row.rewards.setDatas(door.showReward);
      row.boxLock.visible = !!(day || level);
      row.txtLock.text = day || level;
      row.imgRed.visible = door.isRed === 1;
      row.txtTime.text = this.clockOn(door);
      // Rewards say themselves what they are.
      row.card.on('tap', this, ({ target }) => row.rewards.contains(target) || this.enter(door));
    });
    every(this.shown, 'clocks', 1000, () => this.showClocks());
    askAfter(this.shown, 'clocks', ...this.doors.map(({ startLefTime }) => this.toldAt + startLefTime * 1000));
  }

  protected override onAppear() {
    EventBus.event('open_head', this);
    EventBus.event('open_menu', this, MenuTab.COPY);
    effect2List(this.ui.list);
  }

  private showClocks() {
    this.doors.forEach((door, i) => {
      const row = this.ui.list.rowOf(i);
      if (row) row.txtTime.text = this.clockOn(door);
    });
  }

  /** The first second is already running when the server tells of it. */
  private clockOn(door: CopyDoorInfo) {
    const passed = 1 + Math.floor((clock.now - this.toldAt) / 1000);
    return clockOf(door, door.startLefTime - passed, RoleData.roleBase.lv);
  }

  private enter(door: CopyDoorInfo) {
    const { level, day } = locksOf(door, RoleData.roleBase.lv);
    if (!level && !day) {
      PanelManager.open(door.panelID);
      return;
    }
    Toast.show(level || day);
    EventBus.event('system_locked', door.roleSystemID);
  }
}
