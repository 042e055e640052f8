import { Msg, type ReceivedFields } from '../../../uikit/panel';
import { CardPage } from './CardPage';
import { isBought, onceDeed, TAKEN } from './cardRules';

/** A card that holds for ever. */
export abstract class LifetimeCard extends CardPage {
  protected card!: ReceivedFields['GC_LIFE_QUERY'];

  GC_LIFE_QUERY(card: ReceivedFields['GC_LIFE_QUERY']) {
    this.card = card;
    this.answered();
  }

  /** Today's reward has come. */
  GC_ABS_ACT_GET() {
    if (!this.inStage() || !isBought(this.card.state)) return;
    this.card = { ...this.card, state: TAKEN };
    this.refresh();
  }

  protected activate() {
    return Msg.CG_LIFE_ACTIVE(this.card.activityId);
  }
}

/** It brings all that it has when it is bought. */
export abstract class OnceCard extends LifetimeCard {
  protected abstract readonly title: string;
  protected readonly sellsWhileOpen: boolean = false;

  protected get offer() {
    const { buyRewards: items, buyItems, vipExp, state } = this.card;
    return { title: this.title, items, vipExp, deed: onceDeed(state, this.sellsWhileOpen), product: buyItems[0] };
  }
}
