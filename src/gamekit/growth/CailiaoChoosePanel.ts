import { ink } from '../../uikit/kit/colours';
import { BasePanel, Lang, only, Toast } from '../../uikit/panel';
import type { DataHero } from '../cells/GridData';
import { CailiaoChoosePanelScene } from './CailiaoChoosePanel.scene';

type Chosen = (heroes: readonly DataHero[], index: number) => void;
/** Somebody who can't be chosen, by his place in the hero bag. */
interface Locked {
  bagIndex: number;
}

/** Lets the player choose heroes to be given. The caller says who can be chosen, and judges the choice. */
export class CailiaoChoosePanel extends BasePanel<typeof CailiaoChoosePanelScene> {
  static get instance() {
    return only(CailiaoChoosePanel);
  }
  readonly scene = CailiaoChoosePanelScene;
  private cnt = 1;
  private canSelectHero: readonly DataHero[] = [];
  private selectHero: readonly DataHero[] = [];
  private index = 0;
  private callback?: Chosen;
  private isShowJD = 0;
  private lockAry?: readonly Locked[];

  /** `index` comes back with the choice. A list of locked heroes counts instead of what the player has locked. */
  show(
    cnt: number,
    canSelectHero: readonly DataHero[],
    selectHero: readonly DataHero[],
    index: number,
    callback: Chosen,
    isShowJD = 0,
    lockAry?: readonly Locked[],
  ) {
    this.cnt = cnt;
    this.canSelectHero = canSelectHero.toSorted((a, b) => a.weightLv - b.weightLv);
    this.selectHero = [...selectHero];
    this.index = index;
    this.callback = callback;
    this.isShowJD = isShowJD;
    this.lockAry = lockAry;
    this.present();
    if (this.inStage()) this.ui.list.toTop();
  }

  protected override onFirst() {
    this.press('btnSure', () => {
      this.callback?.(this.selectHero, this.index);
      this.close();
    });
  }

  override onShow() {
    const { list, empty, txtCount } = this.ui;
    empty.visible = !this.canSelectHero.length;
    txtCount.rawText = this.isShowJD ? Lang.fill('已选择：{1}', [`${this.selectHero.length}/${this.cnt}`]) : '';
    list.show(this.canSelectHero, ({ bg, info, label }, hero) => {
      label.setName(hero.name, ink);
      label.setTopText(hero.lv);
      info.setLock(this.isLocked(hero));
      info.setChoose(this.isChosen(hero));
      bg.setClickCallFun(() => this.touch(hero));
    });
  }

  private isLocked({ index, isLock }: DataHero) {
    return this.lockAry ? this.lockAry.some(({ bagIndex }) => bagIndex === index) : isLock === 1;
  }
  private isChosen({ index }: DataHero) {
    return this.selectHero.some((hero) => hero.index === index);
  }

  private touch(hero: DataHero) {
    const { selectHero, cnt } = this;
    if (this.isLocked(hero)) Toast.show('该武将已被锁定');
    else if (this.isChosen(hero)) this.selectHero = selectHero.filter(({ index }) => index !== hero.index);
    else if (cnt <= 1) this.selectHero = [hero];
    else if (selectHero.length >= cnt) Toast.show('选择数量已达上限');
    else this.selectHero = [...selectHero, hero];
    this.refresh();
  }
}
