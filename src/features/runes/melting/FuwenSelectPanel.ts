import { RuneBag } from '../../../gamekit/bags/RuneBag';
import type { DataFuwen } from '../../../gamekit/cells/GridData';
import { BasePanel, EventBus, only, Toast } from '../../../uikit/panel';
import { FuwenSelectPanelScene } from './FuwenSelectPanel.scene';
import { choose, MOST, meltable } from './melt';

const ALL = -1;
const RARITIES = [6, 5, 4, 3, 2];

/** Chooses the runes to be melted. Whoever wants to know hears "open_fuwen". */
export class FuwenSelectPanel extends BasePanel<typeof FuwenSelectPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = FuwenSelectPanelScene;
  private fuwenArr: readonly DataFuwen[] = [];
  private subIndex = ALL;

  show(indexes: readonly number[]) {
    this.fuwenArr = indexes.flatMap((index) => RuneBag.getGridDataByIndex(index) ?? []);
    this.subIndex = ALL;
    this.present();
    if (this.inStage()) this.ui.list.toTop();
  }

  protected override onFirst() {
    const { btnSubTab, list } = this.ui;
    this.press(btnSubTab, () => {
      this.subIndex = btnSubTab.selected === this.subIndex ? ALL : btnSubTab.selected;
      this.refresh();
      list.toTop();
    });
    this.press('btnConfirm', () => {
      const chosen = this.fuwenArr.map(({ index }) => index);
      this.close();
      EventBus.event('open_fuwen', chosen);
    });
  }

  override onShow() {
    const { btnSubTab, list, empty, boxCnt } = this.ui;
    // Some may have been used up meanwhile.
    this.fuwenArr = this.fuwenArr.filter((rune) => RuneBag.getGridDataByIndex(rune.index) === rune);
    const runes = meltable(RARITIES[this.subIndex]);
    btnSubTab.selected = this.subIndex;
    empty.visible = !runes.length;
    boxCnt.txtCnt.rawText = `${this.fuwenArr.length}/${MOST}`;
    list.show(runes, ({ bg, info, label }, rune) => {
      info.setChoose(this.fuwenArr.includes(rune));
      label.setTopText(`+${rune.lv}`);
      bg.setClickCallFun(() => this.touch(rune));
    });
  }

  private touch(rune: DataFuwen) {
    const chosen = choose(this.fuwenArr, rune);
    if (typeof chosen === 'string') Toast.show(chosen);
    else {
      this.fuwenArr = chosen;
      this.refresh();
    }
  }
}
