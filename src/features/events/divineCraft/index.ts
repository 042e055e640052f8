/*
 * Registers the palace, the wheel, the shop and the goals under their panel ids, and the prize
 * dialog without one. Pages whose results arrive as server messages name those messages here.
 */
import { drawMore } from '../../../gamekit/draws/drawSources';
import { eventDialog, eventPage, Panel } from '../../../gamekit/events/page';
import { SGDraw } from './SGDraw';
import { SGdabiaoPanel } from './SGdabiaoPanel';
import { SGSelectReward } from './SGSelectReward';
import { SGShopPanel } from './SGShopPanel';
import { ShenGongPanel } from './ShenGongPanel';

eventPage(ShenGongPanel, {
  ids: [Panel.DIVINE_CRAFT],
  results: ['GC_ABS_ACT_SHENGONG_FANPAI'],
  standsAlone: true,
});
eventDialog(SGSelectReward);
eventPage(SGDraw, { ids: [Panel.DIVINE_CRAFT_DRAW], results: ['GC_ABS_ACT_DRAWTREASURE_DRAW'] });
// The instance is looked up when more draws are asked for, not while this module loads.
drawMore.fill({ [Panel.DIVINE_CRAFT_DRAW]: (times) => SGDraw.instance.onXuyuan(times) });
eventPage(SGShopPanel, { ids: [Panel.DIVINE_CRAFT_SHOP] });
eventPage(SGdabiaoPanel, {
  ids: [Panel.DIVINE_CRAFT_GOALS, Panel.DIVINE_CRAFT_GOALS_297, Panel.DIVINE_CRAFT_GOALS_298],
});
