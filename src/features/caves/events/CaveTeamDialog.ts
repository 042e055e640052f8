/*
 * Lists the living heroes of the party, of all camps or of one. The index selected in the camp
 * filter is the only state, with -1 for all: the handlers and onShow set or read it and then call
 * fill, which builds the list anew from Party.
 */
import { CAMPS } from '../../../data/camps';
import { only } from '../../../uikit/panel';
import { CaveTeamDialogScene } from './CaveTeamDialog.scene';
import { byRank, isAlive, Party } from './Party';
import { PartyDialog } from './PartyDialog';
import { showHeroes } from './showHeroes';

/** Who is still on his feet. */
export class CaveTeamDialog extends PartyDialog<typeof CaveTeamDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = CaveTeamDialogScene;

  protected override onFirst() {
    const { btnAll, camps } = this.ui;
    this.press(btnAll, () => {
      camps.selected = -1;
      this.fill();
    });
    this.press(camps, () => this.fill());
  }

  override onShow() {
    this.ui.camps.selected = -1;
    this.fill();
  }

  private fill() {
    const { btnAll, camps, list } = this.ui;
    // An index of -1 finds nothing in CAMPS, so camp is undefined; that marks btnAll as selected
    // and leaves the list unfiltered.
    const camp = CAMPS[camps.selected];
    btnAll.selected = !camp;
    const living = Party.all.filter(isAlive).sort(byRank);
    showHeroes(list, camp ? living.filter((hero) => hero.camp === camp) : living);
    // A new selection starts at the top, not at the offset to which the last one was scrolled.
    list.scrollTo(0, 0);
  }
}
