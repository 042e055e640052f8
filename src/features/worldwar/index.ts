/*
 * Joins the world war to the game: it registers the widget, the map, the data and the panels that
 * take messages. Details of a building go to the dialog for its kind, which opens if the player
 * has asked for that building and otherwise only renews what it already holds.
 */
import { Combat } from '../../data/Combat';
import { defineWidgets } from '../../engine/view';
import { fights } from '../../gamekit/fights/fights';
import { ReceiveOrder } from '../../net/receive';
import { Panel, panel, receive } from '../../uikit/panel';
import { BuffItem } from './buffs/BuffItem';
import { BossTownPanel } from './buildings/BossTownPanel';
import { CommonTownPanel } from './buildings/CommonTownPanel';
import { BuildType } from './buildings/kinds';
import { ProblemPanel } from './buildings/ProblemPanel';
import { ProblemTownPanel } from './buildings/ProblemTownPanel';
import { WarLogPanel } from './log/WarLogPanel';
import { WorldWarPanel } from './map/WorldWarPanel';
import { WarMarketPanel } from './market/WarMarketPanel';
import { WarRewardPanel } from './rewards/WarRewardPanel';
import { WarBaoKuPanel } from './treasury/WarBaoKuPanel';
import { isOnLand, WorldWarData } from './WorldWarData';

// The key has to match the one in `buffItem`, or scenes would not find the class.
defineWidgets({ 'module/copy/worldwar/BuffItem': BuffItem });

panel(WorldWarPanel, { [Panel.WORLD_WAR]: (land) => land.open() });
receive(WorldWarData, ReceiveOrder.STORES);
isOnLand.when(() => WorldWarPanel.instance.inStage());
receive(ProblemPanel);
receive(WarBaoKuPanel);
receive(WarMarketPanel);
receive(WarLogPanel);
receive(WarRewardPanel);

fights({ [Combat.WORLD_WAR]: { staysOpen: true } });

/**
 * Kinds without a dialog of their own fall to CommonTownPanel.
 */
function dialogFor(type: number) {
  if (type === BuildType.FINALBOSS) return BossTownPanel.instance;
  return type === BuildType.QA ? ProblemTownPanel.instance : CommonTownPanel.instance;
}

receive({
  GC_WORLDWAR_BUILD_COMMON({ build }) {
    const dialog = dialogFor(build.buildType);
    // `isVisited` also notes the visit, so ask it once for each answer. `renewed` ignores
    // buildings other than its own.
    if (WorldWarData.isVisited(build.id)) dialog.show(build);
    else dialog.renewed(build);
  },
});
