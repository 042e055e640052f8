/*
 * Shows the stars of every battlefield and leads into the chosen one. What is shown comes from
 * HangUpGameData at each showing, and the choice goes back there as Current. Chapters count from 1
 * and cells from 0, hence the shifts by one.
 */
import { BasePanel, only, Toast } from '../../../uikit/panel';
import { ChapterScene } from './Chapter.scene';
import { HangUpFight } from './fights/HangUpFight';
import { hangUpWipe } from './fights/hangUpWipe';
import { Result } from './fights/Result';
import { HangUpGameData } from './HangUpGameData';
import { FOLDER } from './tables';

/** Fifty battlefields. Each can be chosen at any time. */
export class Chapter extends BasePanel<typeof ChapterScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = ChapterScene;

  protected override onFirst() {
    this.setFull();
    this.press('backBtn', () => hangUpWipe(() => this.close()));
  }

  override onShow() {
    const { chapterList } = this.ui;
    const { stars, Current } = HangUpGameData;
    chapterList.show(stars, ({ place, paper, level, stars: lights }, star, i) => {
      paper.skin = `${FOLDER}/fight/img_chapter${i + 1 === Current ? '_on' : ''}.png`;
      level.text = i + 1;
      lights.forEach((light, k) => {
        light.skin = `common/star${k < star ? '' : '_off'}.png`;
      });
      this.press(place, () => this.choose(i + 1));
    });
    chapterList.scrollToItem(Current - 1);
    // Both are requested while the player is still choosing, before a fight needs them.
    HangUpFight.instance.fetch();
    Result.instance.fetch();
  }

  private choose(chapter: number) {
    // An empty purse keeps the player out; one ingot is enough, and nothing is taken here.
    if (!HangUpGameData.Ingot) {
      Toast.show('元宝不足');
      return;
    }
    // Stored before the wipe, so that Current names the new chapter when the fight opens.
    HangUpGameData.Current = chapter;
    hangUpWipe(() => HangUpFight.instance.open());
  }
}
