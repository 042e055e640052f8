import { BasePanel, type RoleBaseInfo, type Written } from '../../uikit/panel';
import { itemPicture } from '../../uikit/pictures';
import { toClockHMSBefore } from '../../uikit/times';
import { Money } from '../widgets/moneySources';
import { hasTickets } from './hasTickets';
import type { recordsScene } from './recordsScene';
import { showFaces } from './showFaces';
import { showChange, showMark } from './showMark';

/** Where the way to the fight itself stands. */
const BESIDE_REVENGE = 384;
const ALONE = 500;

/** What is told of a fight. */
export interface Fought {
  /** Whom the player has met. */
  name: string;
  members: readonly RoleBaseInfo[];
  isWon: boolean;
  /** Of the player's points, or else the server from which the other one has come. */
  change: number | Written;
  /** Seconds since then. */
  ago: number;
}

interface Duel {
  roleBase: RoleBaseInfo;
  /** 1 is a victory. */
  result: number;
  jifenChange: number;
  time: number;
}

/** A fight against a single player, as messages tell of it. */
export const duelOf = ({ roleBase, result, jifenChange, time }: Duel): Fought => ({
  name: roleBase.name,
  members: [roleBase],
  isWon: result === 1,
  change: jifenChange,
  ago: time,
});

/** The last fights in a contest. Each can be seen again, and in some contests who has won can be called to account. */
export abstract class RecordsPanel<R> extends BasePanel<ReturnType<typeof recordsScene>> {
  protected records: readonly R[] = [];
  protected leftFreeCnt = 0;
  /** Tickets for a revenge; written there where it is more than one. */
  protected readonly price: number = 0;
  /** Before the points that were gained. */
  protected readonly plus: string = '+';

  /** Beside the heads. */
  protected readonly hasLevels: boolean = true;

  protected abstract lineOf(record: R): Fought;
  /** Asks for the fight, or shows more of it. */
  protected abstract watch(record: R): boolean;
  protected showRole?(role: RoleBaseInfo): void;
  protected avenge?(record: R): void;

  override onShow() {
    const { ui, records, price } = this;
    ui.empty.visible = !records.length;
    ui.scroll.show(
      records,
      (row, record) => {
        const { name, members, isWon, change, ago } = this.lineOf(record);
        const canAvenge = !isWon && !!this.avenge;
        showMark(row.result, isWon);
        showFaces(row.faces, members, this.showRole && ((role) => this.showRole?.(role)), this.hasLevels);
        row.txtName.rawText = name;
        row.txtTime.rawText = toClockHMSBefore(ago);
        const hasPoints = typeof change === 'number';
        row.points.visible = hasPoints;
        row.txtServer.rawText = hasPoints ? '' : change;
        if (hasPoints) showChange(row.txtJiFen, change, this.plus);
        row.btnRecord.x = this.avenge ? BESIDE_REVENGE : ALONE;
        this.ask(row.btnRecord, () => this.watch(record));
        row.btnCombat.visible = canAvenge;
        row.btnCombat.y = row.btnRecord.y - (price > 1 ? 12 : 0);
        row.price.visible = canAvenge && price > 1;
        row.imgIcon.skin = itemPicture(Money.TICKETS);
        row.txtItemCnt.rawText = `×${price}`;
        this.press(row.btnCombat, () => {
          if (hasTickets(price, this.leftFreeCnt)) this.avenge?.(record);
        });
      },
      'top',
    );
  }
}
