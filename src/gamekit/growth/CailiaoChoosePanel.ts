import { ink } from '../../uikit/kit/colours';
import { BasePanel, Lang, only, Toast } from '../../uikit/panel';
import type { DataHero } from '../cells/GridData';
import { CailiaoChoosePanelScene } from './CailiaoChoosePanel.scene';

interface Choice {
  /** What they are chosen for, and what becomes of them. */
  title: string;
  note: string;
  /** So many are needed. */
  cnt: number;
  /** Who can be given. */
  heroes: readonly DataHero[];
  /** Who is chosen already. */
  chosen?: readonly DataHero[];
  /** Says how many are chosen. */
  showsCount?: boolean;
  /** Places in the hero bag of those who can't be chosen. Without it they are those whom the player has locked. */
  locked?: readonly number[];
}

/**
 * Lets the player choose some of his heroes. The caller says who can be chosen, and judges the choice, which may be empty:
 * `CailiaoChoosePanel.instance.show({ title: '武将派遣', note: '被派遣的武将不会被消耗', cnt: 1, heroes }, ([hero]) => ...)`
 */
export class CailiaoChoosePanel extends BasePanel<typeof CailiaoChoosePanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = CailiaoChoosePanelScene;
  private choice: Choice = { title: '', note: '', cnt: 1, heroes: [] };
  private chosen: readonly DataHero[] = [];
  private done?: (heroes: readonly DataHero[]) => void;

  show(choice: Choice, done: (heroes: readonly DataHero[]) => void) {
    this.choice = { ...choice, heroes: choice.heroes.toSorted((a, b) => a.weightLv - b.weightLv) };
    this.chosen = choice.chosen ?? [];
    this.done = done;
    this.present();
    if (this.inStage()) this.ui.list.toTop();
  }

  protected override onFirst() {
    this.press('btnSure', () => {
      this.done?.(this.chosen);
      this.close();
    });
  }

  override onShow() {
    const { txtTitle, txtNote, list, empty, txtCount } = this.ui;
    const { title, note, cnt, heroes, showsCount } = this.choice;
    txtTitle.text = title;
    txtNote.text = note;
    empty.visible = !heroes.length;
    txtCount.rawText = showsCount ? Lang.fill('已选择：{1}', [`${this.chosen.length}/${cnt}`]) : '';
    list.show(heroes, ({ bg, info, label }, hero) => {
      label.setName(hero.name, ink);
      label.setTopText(hero.lv);
      info.setLock(this.isLocked(hero));
      info.setChoose(this.isChosen(hero));
      bg.setClickCallFun(() => this.touch(hero));
    });
  }

  private isLocked({ index, isLock }: DataHero) {
    return this.choice.locked?.includes(index) ?? isLock === 1;
  }
  private isChosen({ index }: DataHero) {
    return this.chosen.some((hero) => hero.index === index);
  }

  private touch(hero: DataHero) {
    const { chosen } = this;
    const { cnt } = this.choice;
    if (this.isLocked(hero)) Toast.show('该武将已被锁定');
    else if (this.isChosen(hero)) this.chosen = chosen.filter(({ index }) => index !== hero.index);
    else if (cnt <= 1) this.chosen = [hero];
    else if (chosen.length >= cnt) Toast.show('选择数量已达上限');
    else this.chosen = [...chosen, hero];
    this.refresh();
  }
}
