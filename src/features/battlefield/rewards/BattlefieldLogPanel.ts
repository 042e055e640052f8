import { tween } from '../../../engine/tweens';
import { BasePanel, type BattlefieldRecordInfo, Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { toDate4 } from '../../../uikit/times';
import { BattlefieldLogPanelScene } from './BattlefieldLogPanel.scene';

const AWAY = -700;
const SLIDES = 150;

/** What has happened on the battlefield, the last of it first. */
export class BattlefieldLogPanel extends BasePanel<typeof BattlefieldLogPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = BattlefieldLogPanelScene;
  private records: readonly BattlefieldRecordInfo[] = [];

  protected override query() {
    return Msg.CG_GARDEN_BATTLE_RECORD();
  }
  GC_GARDEN_BATTLE_RECORD({ records }: ReceivedFields['GC_GARDEN_BATTLE_RECORD']) {
    this.records = records.toSorted((a, b) => b.ts - a.ts);
    this.answered();
  }

  protected override onFirst() {
    this.setCloseDialogOnSide(false);
    this.setMaskEffect(false);
    this.press('btnFold', () => this.slide(AWAY, () => this.close()));
  }

  override onShow() {
    const { list, empty } = this.ui;
    empty.visible = !this.records.length;
    list.show(this.records, ({ txtTime, txtDesc }, { ts, desc }) => {
      txtTime.rawText = toDate4(ts, '-');
      txtDesc.text = desc;
    });
  }

  protected override onAppear() {
    this.ui.box.x = AWAY;
    this.slide(0);
  }

  /** It can't be touched on its way. */
  private slide(x: number, done = () => {}) {
    const { ui } = this;
    ui.locked = true;
    tween(this.shown, ui.box, { x }, SLIDES, {
      done() {
        ui.locked = false;
        done();
      },
    });
  }
}
