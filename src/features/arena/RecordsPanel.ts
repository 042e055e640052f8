import { ItemBag } from '../../gamekit/bags/ItemBag';
import { Money } from '../../gamekit/widgets/moneySources';
import type { RoleBaseInfo } from '../../net/records';
import { BasePanel, Toast } from '../../uikit/panel';
import { itemPicture } from '../../uikit/pictures';
import { toClockHMSBefore } from '../../uikit/times';
import type { recordsScene } from './recordsScene';
import { showChange, showMark } from './showMark';

interface Fought {
  roleBase: RoleBaseInfo;
  /** 1 is a victory. */
  result: number;
  jifenChange: number;
  /** Seconds ago. */
  time: number;
}

/** The player's last fights in a contest. Each can be seen again, and who has won can be called to account. */
export abstract class RecordsPanel<R extends Fought> extends BasePanel<ReturnType<typeof recordsScene>> {
  protected records: readonly R[] = [];
  protected leftFreeCnt = 0;
  /** What a revenge costs; it is written there where it is more than one. */
  protected abstract readonly price: number;

  /** Asks for the fight, or shows more of it. */
  protected abstract watch(record: R): boolean;
  protected abstract showRole(role: RoleBaseInfo): void;
  protected abstract avenge(role: RoleBaseInfo): void;

  override onShow() {
    const { ui, records, price } = this;
    ui.empty.visible = !records.length;
    ui.scroll.show(
      records,
      (row, record) => {
        const { roleBase, result, jifenChange, time } = record;
        const isWon = result === 1;
        showMark(row.result, isWon);
        row.head.setRoleBase(roleBase);
        row.head.setTopLeftLv1(roleBase.lv);
        this.press(row.head, () => this.showRole(roleBase));
        row.txtName.rawText = roleBase.name;
        row.txtTime.rawText = toClockHMSBefore(time);
        showChange(row.txtJiFen, jifenChange);
        this.ask(row.btnRecord, () => this.watch(record));
        row.btnCombat.visible = !isWon;
        row.btnCombat.y = price > 1 ? 20 : 32;
        row.price.visible = !isWon && price > 1;
        row.imgIcon.skin = itemPicture(Money.TICKETS);
        row.txtItemCnt.rawText = `×${price}`;
        this.press(row.btnCombat, () => this.fight(roleBase));
      },
      'top',
    );
  }

  private fight(role: RoleBaseInfo) {
    if (ItemBag.getCountByID(Money.TICKETS) < this.price && this.leftFreeCnt <= 0) {
      Toast.show('竞技场门票不足');
      return;
    }
    this.avenge(role);
  }
}
