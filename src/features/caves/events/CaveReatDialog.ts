/*
 * Shows what a healing item would do for the party and tells the server when the player uses it.
 * The message is stored before present is called, because canOpen and onShow read it. The hero
 * list is requested through PartyDialog and read from Party, not from the message.
 */
import { Msg, only, type ReceivedFields } from '../../../uikit/panel';
import { CaveReatDialogScene } from './CaveReatDialog.scene';
import { byRank, isAlive, Party } from './Party';
import { PartyDialog } from './PartyDialog';
import { showHeroes } from './showHeroes';

/** Brings back the fallen, too. */
const NECTAR = 6;

/** Something that heals: the player sees whom, and uses it now or later. */
export class CaveReatDialog extends PartyDialog<typeof CaveReatDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = CaveReatDialogScene;
  private tip!: ReceivedFields['GC_CAVE_SURE_TIP'];

  GC_CAVE_SURE_TIP(tip: ReceivedFields['GC_CAVE_SURE_TIP']) {
    this.tip = tip;
    this.present();
  }

  /** Only with something to show. */
  protected override get canOpen() {
    return this.tip;
  }

  protected override onFirst() {
    this.ask('btnUse', () => {
      if (Msg.CG_CAVE_SURE_SET(this.tip.eventId, 1)) this.close();
    });
  }

  override onShow() {
    const { ui } = this;
    const isNectar = this.tip.type === NECTAR;
    ui.txtTitle.text = isNectar ? '杨枝甘露' : '大盘烤鸡';
    ui.meal.skin = `caves/${isNectar ? 'nectar' : 'chicken'}.png`;
    ui.txtContent.text = this.tip.content;
    // Party.all builds a new array at each read and filter makes another, so the sort below cannot
    // disturb the order in the store.
    const heroes = Party.all.filter((hero) => isNectar || isAlive(hero));
    // The fallen count as 0 and the living as 1, so the fallen come first; byRank decides only
    // within each group. A fallen hero with 3 stars therefore stands before a living one with 5.
    showHeroes(
      ui.list,
      heroes.sort((a, b) => Number(isAlive(a)) - Number(isAlive(b)) || byRank(a, b)),
    );
  }
}
