import type { DataFuwen } from '../../../gamekit/cells/GridData';
import { TipRouter } from '../../../gamekit/tips/TipRouter';
import { BasePanel, only, Toast } from '../../../uikit/panel';
import { FuwenSelectPanelScene } from '../melting/FuwenSelectPanel.scene';

/** Chooses the rune that refining takes. */
export class FuwenSelectJinglianPanel extends BasePanel<typeof FuwenSelectPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FuwenSelectPanelScene;
  private runes: readonly DataFuwen[] = [];
  private chosen = 0;
  private done?: (index: number) => void;

  show(chosen: number, runes: readonly DataFuwen[], done: (index: number) => void) {
    this.runes = runes.toSorted((a, b) => a.rare - b.rare || a.index - b.index);
    this.chosen = chosen;
    this.done = done;
    this.present();
    if (this.inStage()) this.ui.list.toTop();
  }

  protected override onFirst() {
    const { btnSubTab, boxCnt, btnConfirm, box } = this.ui;
    btnSubTab.visible = boxCnt.visible = false;
    btnConfirm.x = (box.width - btnConfirm.width) / 2;
    this.press(btnConfirm, () => {
      if (!this.runes.some(({ index }) => index === this.chosen)) Toast.show('请在列表中选择符文');
      else {
        this.close();
        this.done?.(this.chosen);
      }
    });
  }

  override onShow() {
    const { list, empty } = this.ui;
    empty.visible = !this.runes.length;
    list.show(this.runes, ({ bg, info, label }, rune) => {
      info.setChoose(rune.index === this.chosen);
      label.setTopText(`+${rune.lv}`);
      bg.setClickCallFun(() => this.touch(rune));
    });
  }

  /** A second tap explains it. */
  private touch(rune: DataFuwen) {
    if (rune.index === this.chosen) TipRouter.show(rune);
    else {
      this.chosen = rune.index;
      this.refresh();
    }
  }
}
