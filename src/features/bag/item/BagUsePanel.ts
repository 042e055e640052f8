import type { GridData } from '../../../gamekit/cells/GridData';
import { ItemInfoPanel, type Worn } from './ItemInfoPanel';
import { ItemButton } from './itemButtons';

/**
 * How panels show one item with what can be done with it: `BagUsePanel.instance.show(item)`, and for equipment on a hero
 * `show(item, [hero, piecesOfItsSuit])`.
 */
export const BagUsePanel = {
  ...ItemButton,
  instance: { show: (item: GridData, worn?: Worn) => ItemInfoPanel.instance.show(item, worn) },
};
