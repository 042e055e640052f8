/*
 * Lets the player pick one of the heroes on offer. A new offer from the server clears the choice
 * and opens the dialog; tapping a grid then changes the choice, and showChoice() brings the marks
 * in line with it. Confirming sends the choice with the event's id.
 */
import { DataHero } from '../../../gamekit/cells/GridData';
import { gain, ink } from '../../../uikit/kit/colours';
import { BR, font } from '../../../uikit/markup';
import { numberFix } from '../../../uikit/numbers';
import { BasePanel, Lang, Msg, only, type ReceivedFields, Toast } from '../../../uikit/panel';
import { HeroBookPanel } from '../../heroes/book/HeroBookPanel';
import { CaveHelpHeroDialogScene } from './CaveHelpHeroDialog.scene';

/** Strangers want to join the player, and he can take one of them along. */
export class CaveHelpHeroDialog extends BasePanel<typeof CaveHelpHeroDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = CaveHelpHeroDialogScene;
  private offer!: ReceivedFields['GC_CAVE_HELP_HERO_QUERY'];
  /**
   * An index into offer.heros, counted from 0; -1 means that nobody is chosen.
   */
  private chosen = -1;

  GC_CAVE_HELP_HERO_QUERY(offer: ReceivedFields['GC_CAVE_HELP_HERO_QUERY']) {
    this.offer = offer;
    this.chosen = -1;
    this.present();
  }

  /** Only with something to show. */
  protected override get canOpen() {
    return this.offer;
  }

  protected override onFirst() {
    this.ui.places.forEach(({ grid, btnLook }, i) => {
      grid.setClick(() => {
        // Tapping the chosen hero again takes the choice back to -1; tapping another moves it
        // there directly.
        this.chosen = this.chosen === i ? -1 : i;
        this.showChoice();
      });
      this.press(btnLook, () => this.look(i));
    });
    this.ask('btnOK', () => this.take());
  }

  override onShow() {
    const { txtAbout, places } = this.ui;
    const say = (text: string, color: string) => font(Lang.getLang(text), color);
    txtAbout.text = [
      say('战役中遇到的侠义之士，希望加入你的队伍一起在乱世闯荡', ink) + BR,
      say('效果：', ink),
      say('选择一名临时武将', gain),
      say('加入队伍（仅在本次经典战役内生效）', ink),
    ].join('');
    places.forEach((place, i) => {
      // The places are fixed at four, whatever the offer holds. With two heroes, places 2 and 3
      // find nothing and are hidden before their missing data is read.
      const hero = this.offer.heros[i];
      place.visible = !!hero;
      if (!hero) return;
      place.grid.setData(new DataHero(hero));
      place.txtPower.rawText = numberFix(hero.zhandouli);
    });
    // Grids may still carry the mark from an earlier offer, so the marks are set again on each
    // show.
    this.showChoice();
  }

  private showChoice() {
    this.ui.places.forEach(({ grid }, i) => {
      // Goes through all places, so that the mark on the previous choice disappears when the new
      // one appears.
      grid.setChoose(i === this.chosen);
    });
  }

  /** He has a number of his own here: nobody owns him. */
  private look(place: number) {
    const { heros, entryIds } = this.offer;
    // The book gets the whole offer as well as the one picked, and the picked hero is taken from
    // that same array, so both are the same object.
    const heroes = heros.map((hero) => new DataHero(hero));
    HeroBookPanel.instance.show(heroes[place], heroes, false, entryIds);
  }

  /**
   * The message counts places from 1, so a choice of 0 is sent as 1. Without a choice only a toast
   * appears and nothing is sent; the dialog closes only if the message call reports success.
   */
  private take() {
    if (this.chosen < 0) Toast.show('您还未选择助战武将');
    else if (Msg.CG_CAVE_HELP_HERO_DO(this.offer.eventId, this.chosen + 1)) this.close();
  }
}
