/*
 * Lets the player compare the groups that were put aside and take one. The panel below hands over
 * the groups and a take function through choose, which has to come before showing, since onShow
 * draws nothing without a choice. Pressing a card changes the place and repaints; the button asks
 * for confirmation and then calls take.
 */
import { GridPreset } from '../../../data/GridPreset';
import { thingOf } from '../../../gamekit/draws/drawnThing';
import { EventPage, HeroBriefInfo, only, type ThousandDrawGroupInfo } from '../../../gamekit/events/page';
import { ifSure } from '../../../uikit/ifSure';
import { bestFirst } from './groups';
import { qianchouSuccessPanelScene } from './qianchouSuccessPanel.scene';

interface Choice {
  groups: readonly ThousandDrawGroupInfo[];
  /** None was taken yet. */
  isOpen: boolean;
  /**
   * Tells whether the request was sent, which decides if the dialog closes.
   */
  take(group: number): boolean;
}

/** Of the groups that were put aside, the player takes one. */
export class qianchouSuccessPanel extends EventPage<typeof qianchouSuccessPanelScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = qianchouSuccessPanelScene;
  private choice?: Choice;
  /** Its place, from 1. */
  private place = 1;

  choose(choice: Choice, group: number) {
    this.choice = choice;
    this.place = group;
  }

  /** The panel below it knows all. */
  protected override query() {
    return undefined;
  }

  protected override onFirst() {
    this.ui.choices.forEach((choice, i) => {
      this.press(choice, () => this.look(i + 1));
    });
    this.press('btnGet', () => {
      // Both are read before the question is asked, so the answer applies to the group that was on
      // view at that moment.
      const { choice, place } = this;
      ifSure(['您确定领取该组武将吗？'], () => choice?.take(place) && this.close());
    });
  }

  private look(group: number) {
    // An empty group cannot be looked at, and the former place stays.
    if (!this.choice?.groups[group - 1]?.heros.length) return;
    this.place = group;
    this.refresh();
  }

  override onShow() {
    const { choice, place, ui } = this;
    if (!choice) return;
    // Sorted best first, so entry 0 of a group is also the picture on its card.
    const groups = choice.groups.map(({ heros }) => bestFirst(heros).map((one) => thingOf(one)));
    ui.choices.forEach(({ chosen, cell }, i) => {
      const best = groups[i]?.[0];
      chosen.visible = i + 1 === place;
      cell.visible = !!best;
      if (best) cell.setItemData(best);
    });
    const shown = groups[place - 1] ?? [];
    ui.members.forEach((cell, i) => {
      const thing = shown[i];
      cell.visible = !!thing;
      if (!thing) return;
      // Cells are reused from group to group, so the type is set anew before the data goes in.
      cell.setType(thing instanceof HeroBriefInfo ? GridPreset.HERO1 : GridPreset.ITEM1);
      cell.setItemData(thing);
    });
    ui.btnGet.visible = choice.isOpen;
    ui.txtTaken.visible = !choice.isOpen;
  }
}
