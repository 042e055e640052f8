import { ItemConst } from '../../../data/ItemConst';
import { getJobStr } from '../../../uikit/names';
import { BasePanel, Lang, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { Question } from '../../../uikit/Question';
import { TecResetPanelScene } from './TecResetPanel.scene';

const CELL = 115;
const ROOM = { x: 45, width: 570 };

/** What comes back when the skill of a job begins anew, and what that costs. */
export class TecResetPanel extends BasePanel<typeof TecResetPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = TecResetPanelScene;
  /** The price does not say for which job it is. */
  private readonly prices = new Question((job: number) => Msg.CG_UNION_SKILL_RESET_QUERY(job));
  private jobType = 1;
  private told!: ReceivedFields['GC_UNION_SKILL_RESET_QUERY'];

  show(job: number) {
    this.jobType = job;
    this.present();
  }

  protected override query() {
    return this.prices.ask(this.jobType);
  }

  GC_UNION_SKILL_RESET_QUERY(told: ReceivedFields['GC_UNION_SKILL_RESET_QUERY']) {
    if (this.prices.answered() !== this.jobType) return;
    this.told = told;
    this.answered();
  }
  GC_UNION_SKILL_RESET() {
    this.close();
  }

  protected override onFirst() {
    this.ask('btnReset', () => Msg.CG_UNION_SKILL_RESET(this.jobType));
  }

  override onShow() {
    const { txtDesc, items, empty, price, btnReset, box } = this.ui;
    const { price: ingots, returned } = this.told;
    const name = `${Lang.getLang('遁甲')}-${getJobStr(this.jobType)}`;
    txtDesc.text = Lang.fill('公会科技{1}重置为0级，重置后100%返还消耗材料', [name]);
    items.show(returned, (row, item) => row.cell.setItemData(item), 'top');
    items.width = Math.min(ROOM.width, returned.length * CELL);
    items.x = ROOM.x + (ROOM.width - items.width) / 2;
    empty.visible = btnReset.disabled = !returned.length;
    price.setCost(ItemConst.ITEM_ZUANSHI, ingots);
    price.x = (box.width - price.width) / 2;
  }
}
