import type { Scene } from '../../engine/scene';
import { Msg } from '../../uikit/panel';
import { EventGroups, type EventTab } from './EventGroups';
import { EventPage } from './EventPage';

/** An event with a panel of its own: its group has one tab, and nobody sees that. `eventPanel` registers it. */
export abstract class EventPanel<S extends Scene = Scene> extends EventPage<S> {
  /** The panel id under which it was opened. */
  protected group = 0;

  show(group: number) {
    this.group = group;
    this.present();
  }

  /** Which event runs is asked each time, and then how it stands. Under the tab of a group that is known. */
  protected override query(): boolean | undefined {
    return this.group ? Msg.CG_YUNYING_GROUP_LIST(this.group) : super.query();
  }

  /** Of the events in its group, the one to show. */
  protected chosen(tabs: readonly EventTab[]): EventTab | undefined {
    return tabs[0];
  }

  onListed(group: number) {
    if (group !== this.group) return;
    this.tab = this.chosen(EventGroups.tabsOf(group));
    if (this.tab) super.query();
    else this.onEnd();
  }
}
