import { tween } from '../../../engine/tweens';
import { type CaveBufferInfo, Msg, only, type ReceivedFields, set, Toast } from '../../../uikit/panel';
import { byRank, isAlive, Party } from '../events/Party';
import { PartyDialog } from '../events/PartyDialog';
import { showHeroes } from '../events/showHeroes';
import { CaveTrophyDialogScene } from './CaveTrophyDialog.scene';
import { select, showTrophy } from './showTrophy';
import { helps } from './strategies';

const places = [15, 260, 505].map((x) => ({ x, y: 110 }));
const GONE = { x: 315, y: 890, alpha: 0.2, scaleX: 0.2, scaleY: 0.2 };
const FLIES = 300;

/** One of three strategies for the rest of the campaign. The player sees whom each would help. */
export class CaveTrophyDialog extends PartyDialog<typeof CaveTrophyDialogScene> {
  static get instance() {
    return only(this);
  }
  readonly scene = CaveTrophyDialogScene;
  private offer!: ReceivedFields['GC_CAVE_BUFFER_SELECT_LIST'];
  private chosen?: CaveBufferInfo;

  GC_CAVE_BUFFER_SELECT_LIST(offer: ReceivedFields['GC_CAVE_BUFFER_SELECT_LIST']) {
    this.offer = offer;
    this.present();
  }

  /** Only with something to show. */
  protected override get canOpen() {
    return this.offer;
  }

  private get cards() {
    const { card0, card1, card2 } = this.ui;
    return [card0, card1, card2];
  }

  protected override onFirst() {
    this.setDialog(false);
    this.cards.forEach((card, i) => {
      this.press(card, () => this.choose(this.offer.buffers[i]));
    });
    this.ask('btnChoose', () => this.take());
  }

  override onShow() {
    this.chosen = undefined;
    this.ui.below.visible = true;
    this.cards.forEach((card, i) => {
      const strategy = this.offer.buffers[i];
      set(card, { ...places[i], alpha: 1, scale: 1, visible: !!strategy });
      if (strategy) showTrophy(card, strategy);
    });
    this.showParty();
  }

  private choose(strategy: CaveBufferInfo) {
    this.chosen = strategy;
    this.cards.forEach((card, i) => {
      select(card, this.offer.buffers[i] === strategy);
    });
    this.showParty();
  }

  private showParty() {
    const { chosen } = this;
    const living = Party.heroes.filter(isAlive).sort(byRank);
    showHeroes(this.ui.list, living, (hero) => !!chosen && helps(chosen, hero));
  }

  /** It flies into the luggage. */
  private take() {
    const { chosen, offer } = this;
    if (!chosen) {
      Toast.show('您还未选择');
      return;
    }
    if (!Msg.CG_CAVE_BUFFER_SELECT(offer.eventId, chosen.bufferID)) return;
    this.ui.below.visible = false;
    this.cards.forEach((card, i) => {
      card.visible = offer.buffers[i] === chosen;
      if (card.visible) tween(this.shown, card, GONE, FLIES, { done: () => this.close() });
    });
  }
}
