/*
 * Lets the player pick the job a piece shall be changed to. `showFor` takes the page beneath, the
 * piece's own job, the job wanted so far and a callback. Taps change the choice in this dialog
 * alone; the callback hears of it when the button is pressed.
 */
import { EventPage, only } from '../../../gamekit/events/page';
import { getJobStr } from '../../../uikit/names';
import { LongYuChooseJobScene } from './dragonJade.scene';

const JOBS = [1, 2, 3, 4, 5];

/** The four jobs that a piece is not made for. */
export class LongYuChooseJob extends EventPage<typeof LongYuChooseJobScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = LongYuChooseJobScene;
  private others: readonly number[] = [];
  /** 0 for none. */
  private wanted = 0;
  private choose: (job: number) => void = () => {};

  showFor(page: EventPage, own: number, wanted: number, choose: (job: number) => void) {
    // Set before the dialog is shown, because `onShow` reads them. For `own` 3 the others are 1,
    // 2, 4 and 5, in the order of the views.
    Object.assign(this, { others: JOBS.filter((job) => job !== own), wanted, choose });
    this.showOver(page);
  }

  protected override query() {
    return undefined;
  }

  protected override onFirst() {
    this.ui.jobs.forEach((view, i) => {
      this.press(view, () => {
        this.wanted = this.others[i];
        this.refresh();
      });
    });
    this.press('btnSure', () => {
      // Closed first, so whatever the callback does finds this dialog gone. It may receive 0 if
      // nothing was picked.
      this.close();
      this.choose(this.wanted);
    });
  }

  override onShow() {
    this.ui.jobs.forEach(({ card, icon, txtJob }, i) => {
      const job = this.others[i];
      card.skin = `common/card${job === this.wanted ? '_on' : ''}.png`;
      icon.skin = `grid/icon_zhiye${job}.png`;
      txtJob.text = getJobStr(job);
    });
  }
}
