import { Image } from '../../../engine/Image';
import { CARD, type Card } from './heap';
import { FOLDER } from './tables';

/** In the shade of the cards that cover it. */
const COVERED = 0x8c93a6;

/** One card of the heap, around its middle. */
export class ThreeEliminateCardItem extends Image {
  constructor() {
    super();
    this.anchorX = this.anchorY = 0.5;
  }

  /** Another face. */
  refreshCard(kind: number) {
    this.skin = `${FOLDER}/Game/game${kind + 1}.png`;
  }

  setTouch(isFree: boolean) {
    this.tint = isFree ? 0xffffff : COVERED;
  }
}

/** The middle of a card, by its upper left corner. */
export const middleOf = ({ x, y }: Pick<Card, 'x' | 'y'>) => ({ x: x + CARD.width / 2, y: y + CARD.height / 2 });
