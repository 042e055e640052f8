import type { GridData } from '../../../gamekit/cells/GridData';
import { showRewards } from '../../../gamekit/dialogs/reward';
import { BasePanel, ItemInfo, Lang, Msg, only, type ReceivedFields, set } from '../../../uikit/panel';
import { Question } from '../../../uikit/Question';
import { GemFenjiePanelScene } from './GemFenjiePanel.scene';

/** Splits gems into what others are made with. */
export class GemFenjiePanel extends BasePanel<typeof GemFenjiePanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = GemFenjiePanelScene;
  private gem!: GridData;
  /** What one of them leaves. */
  private items: readonly ItemInfo[] = [];
  private readonly leavings = new Question((gem: GridData) => Msg.CG_LIANBAO_GEM_FENJIE_QUERY(gem.id));

  show(gem: GridData) {
    this.gem = gem;
    this.present();
  }

  protected override query() {
    return this.leavings.ask(this.gem);
  }
  GC_LIANBAO_GEM_FENJIE_QUERY({ items }: ReceivedFields['GC_LIANBAO_GEM_FENJIE_QUERY']) {
    if (this.leavings.answered() !== this.gem) return;
    this.items = items;
    this.answered();
  }

  protected override onFirst() {
    const { numdrag } = this.ui;
    numdrag.change = (count) => this.showLeavings(count);
    this.ask('btnReset', () => {
      Msg.CG_LIANBAO_GEM_FENJIE_DO(this.gem.id, numdrag.getCount());
      this.close();
    });
  }

  override onShow() {
    const { txtDesc, numdrag } = this.ui;
    txtDesc.text = Lang.getLangArg('分解 {1} 可获得以下资源，是否确定分解？', [this.gem.name]);
    numdrag.setMaxCount(this.gem.cnt);
    numdrag.setCount(1);
  }

  private showLeavings(count: number) {
    const { box, items } = this.ui;
    const all = this.items.map((item) => set(new ItemInfo(), { ...item, cnt: item.cnt * count }));
    showRewards(box, items, all, 1);
  }
}
