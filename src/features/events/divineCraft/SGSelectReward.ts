/*
 * Lets the player choose the prize for the present floor of the palace. Opening it asks the server
 * for the groups of prizes, onShow lays them out in rows, and a tap only changes choice here. The
 * server hears of it when the button is pressed, and ShenGongPanel handles the reply.
 */
import { GridDataFactory } from '../../../gamekit/cells/GridDataFactory';
import type { EventTab } from '../../../gamekit/events/EventGroups';
import { EventBus, EventPage, Lang, Msg, only, type ReceivedFields, Toast } from '../../../gamekit/events/page';
import type { ItemInfo, ShengongBigRewardInfo } from '../../../net/records';
import { rarityInk } from '../../../uikit/kit/colours';
import { choiceRows } from './choices';
import { SGSelectRewardScene } from './SGSelectReward.scene';

/** What the player wants to find on a floor. The best things wait on higher ones. */
export class SGSelectReward extends EventPage<typeof SGSelectRewardScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = SGSelectRewardScene;
  private level = 0;
  private groups: readonly ShengongBigRewardInfo[] = [];
  private choice?: ItemInfo;

  protected override askAbout({ id }: EventTab) {
    return Msg.CG_ABS_ACT_SHENGONG_QUERY_REWARD_BIG(id);
  }

  GC_ABS_ACT_SHENGONG_QUERY_REWARD_BIG(all: ReceivedFields['GC_ABS_ACT_SHENGONG_QUERY_REWARD_BIG']) {
    this.level = all.nowLv;
    this.groups = all.groups;
    // The new answer brings new objects, while onShow and choose compare items by identity. So the
    // choice is found again by its id, and it becomes undefined if that id is no longer offered.
    this.choice = all.groups.flatMap(({ items }) => items).find(({ item }) => item.id === this.choice?.id)?.item;
    this.answered();
  }

  protected override onFirst() {
    this.ask('btnSelect', () => {
      // The dialog closes only if the request went out. Otherwise it stays open with the choice
      // intact.
      if (!this.choice) Toast.show('请选择最终奖励');
      else if (this.tab && Msg.CG_ABS_ACT_SHENGONG_SET_REWARD_BIG(this.tab.id, this.choice.id)) this.close();
    });
  }

  /**
   * A choice that was not confirmed does not carry over to the next opening.
   */
  protected override onLeft() {
    this.choice = undefined;
  }

  override onShow() {
    const { spBox, txtName } = this.ui;
    txtName.text = this.choice?.name ?? '';
    if (this.choice) txtName.color = rarityInk[this.choice.rare];
    spBox.show(choiceRows(this.groups), (row, { title, items }) => {
      row.txtTitle.visible = !!title;
      row.txtTitle.label = title;
      row.items.forEach((place, i) => {
        // The last row of a group may be short. With 7 prizes the second row holds 2, so the other
        // three places get no item and are hidden. A prize without needLv counts as open from the
        // start.
        const { item, needLv = 0 } = items[i] ?? {};
        // A prize for exactly this floor can be taken: on floor 3, needLv 3 is free and needLv 4
        // is grey and labelled with its floor.
        const isHigher = needLv > this.level;
        place.visible = !!item;
        if (!item) return;
        place.cell.setItemData(item);
        place.cell.setGray(isHigher);
        place.cell.setChoose(item === this.choice);
        place.txtFloor.text = isHigher ? Lang.getLangArg('{1}层', [needLv]) : '';
        place.cell.on('tap', place.cell, () => this.choose(item, isHigher));
      });
    });
  }

  /**
   * A tap on a prize that waits higher up, or on the one already chosen, opens its tip instead of
   * changing the choice.
   */
  private choose(item: ItemInfo, isHigher: boolean) {
    if (isHigher || item === this.choice) EventBus.event('open_tip', GridDataFactory.getGridData(item));
    else {
      this.choice = item;
      this.refresh();
    }
  }
}
