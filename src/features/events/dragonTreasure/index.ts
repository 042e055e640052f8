/*
 * Registers both treasure pages for their panel ids: the old one for a single id, the newer for
 * five that share its code. Both list the same two results.
 */
import { eventPage, Panel } from '../../../gamekit/events/page';
import { DragonTreasurePanel } from './DragonTreasurePanel';
import { DragonTreasurePanel2 } from './DragonTreasurePanel2';

const results = ['GC_ABS_ACT_DRAWTREASURE_DRAW', 'GC_ABS_ACT_DRAWTREASURE_DESC_QUERY'] as const;

eventPage(DragonTreasurePanel, { ids: [Panel.DRAGON_TREASURE], results });
eventPage(DragonTreasurePanel2, {
  ids: [
    Panel.DRAGON_TREASURE_225,
    Panel.DRAGON_TREASURE_278,
    Panel.DRAGON_TREASURE_306,
    Panel.DRAGON_TREASURE_307,
    Panel.DRAGON_TREASURE_308,
  ],
  results,
});
