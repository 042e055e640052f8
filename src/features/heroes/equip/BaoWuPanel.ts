import { DataEquip } from '../../../gamekit/cells/GridData';
import type { ItemData } from '../../../gamekit/cells/GridDataFactory';
import { showOpenSlot } from '../../../gamekit/cells/gearSlots';
import { RewardCommonPanel } from '../../../gamekit/dialogs/RewardCommonPanel';
import { burst } from '../../../gamekit/growth/celebrate';
import { BasePanel, type ItemInfo, Msg, only, type ReceivedFields, Toast } from '../../../uikit/panel';
import { ItemInfoPanel } from '../../bag/item/ItemInfoPanel';
import { BaoWuChoosePanel } from './BaoWuChoosePanel';
import { BaoWuPanelScene } from './BaoWuPanel.scene';
import { findFood, Meal } from './feeding';

/** `args` of a treasure: it can rise no further. */
const AT_TOP = 0;

/** The treasure on a hero takes in others, and rises to the next kind. */
export class BaoWuPanel extends BasePanel<typeof BaoWuPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = BaoWuPanelScene;
  protected override readonly showsAtOnce = true;
  private oldData!: DataEquip;
  private heroId = 0;
  private heroIndex = -1;
  /** What the treasure becomes, and what that takes. */
  private next?: { equip: ItemInfo; needExp: number };
  private readonly meal = new Meal();

  show(treasure: DataEquip, heroId: number, heroIndex: number) {
    this.heroId = heroId;
    this.heroIndex = heroIndex;
    this.begin(treasure);
  }

  private begin(treasure: DataEquip) {
    this.take(treasure);
    this.present();
  }
  private take(treasure: DataEquip) {
    this.oldData = treasure;
    this.next = undefined;
    this.meal.clear();
  }

  protected override query() {
    return Msg.CG_SHENQI_UPLV_QUERY(this.heroId, this.heroIndex);
  }

  GC_SHENQI_UPLV_QUERY({ heroIndex, needExp, nextItem: equip }: ReceivedFields['GC_SHENQI_UPLV_QUERY']) {
    if (heroIndex !== this.heroIndex) return;
    this.next = { equip, needExp };
    this.answered();
  }

  GC_SHENQI_UPLV_DO({ heroIndex, returned }: ReceivedFields['GC_SHENQI_UPLV_DO']) {
    if (returned.length) RewardCommonPanel.instance.show(returned, undefined, '溢出经验已替换成翠玉返还');
    if (!this.isOpened || heroIndex !== this.heroIndex || !this.next) return;
    const risen = new DataEquip(this.next.equip);
    if (risen.args[AT_TOP]) this.close();
    else if (this.inStage()) {
      this.begin(risen);
      burst(this.ui.now, { isGolden: true });
    } else this.take(risen);
  }

  protected override onFirst() {
    const { now, next } = this.ui;
    now.setClick(() => ItemInfoPanel.instance.show(this.oldData));
    next.setClick(() => {
      if (this.next) ItemInfoPanel.instance.show(new DataEquip(this.next.equip));
    });
    this.ui.foods.forEach((cell, i) => {
      cell.setClick(() => {
        const food = this.meal.foods[i];
        if (food && this.meal.take(food.id)) this.refresh();
      });
    });
    this.ask('btnUp', () => {
      const { ids, counts } = this.meal.all;
      return Msg.CG_SHENQI_UPLV_DO(this.heroId, this.heroIndex, ids, counts);
    });
  }

  override onShow() {
    const { ui, meal, next } = this;
    const needExp = next?.needExp ?? 0;
    ui.now.setData(this.oldData);
    ui.next.setItemData(next?.equip);
    ui.bar.value = needExp ? Math.min(1, meal.exp / needExp) : 0;
    ui.txtExp.rawText = needExp ? `${meal.exp}/${needExp}` : '';
    this.ui.foods.forEach((cell, i) => {
      const food = meal.foods[i];
      if (food) {
        cell.setData(food);
        cell.setBottomText(meal.countOf(food.id));
      } else showOpenSlot(cell);
    });
    const food = findFood();
    ui.empty.visible = !food.length;
    ui.list.show(food, ({ bg, info, label }, item) => {
      const chosen = meal.countOf(item.id);
      info.setChoose(chosen > 0);
      if (chosen) label.setBottomText(item.cnt > chosen ? item.cnt - chosen : '');
      bg.setClickCallFun(() => this.touch(item, food.indexOf(item)));
    });
  }

  private touch(item: ItemData, index: number) {
    const { meal } = this;
    if (meal.take(item.id)) this.refresh();
    else if (meal.isFull) Toast.show('最多只能放入4种材料');
    else {
      BaoWuChoosePanel.instance.show(item, index, (_food, count) => {
        meal.put(item.id, count);
        this.refresh();
      });
    }
  }
}
