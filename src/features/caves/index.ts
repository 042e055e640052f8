/*
 * Connects the caves with the rest of the program as soon as it is loaded: server messages, the
 * cave panel, the fights and the ways back into a cave. Handlers registered with inCave pass
 * through Cave.play, which runs them while the cave can be seen, keeps them while it is covered
 * and drops them if the player is in none. The others take their messages at once.
 */
import { CityOrder, cityEntered } from '../../boot/cityEntry';
import { Combat } from '../../data/Combat';
import { RewardCommonPanel } from '../../gamekit/dialogs/RewardCommonPanel';
import { fights } from '../../gamekit/fights/fights';
import { cityShown } from '../../gamekit/fights/SceneSwitcher';
import { ReceiveOrder } from '../../net/receive';
import { ifSure } from '../../uikit/ifSure';
import { Msg, Panel, panel, receive } from '../../uikit/panel';
import { openClassics } from '../../uikit/panels/openClassics';
import { CaveDoorDetailDialog } from './doors/CaveDoorDetailDialog';
import { CaveDoorPanel } from './doors/CaveDoorPanel';
import { CaveEndDialog } from './doors/CaveEndDialog';
import { CaveRewardReviewDialog } from './doors/CaveRewardReviewDialog';
import { CaveHelpHeroDialog } from './events/CaveHelpHeroDialog';
import { CaveMonsterDialog } from './events/CaveMonsterDialog';
import { CaveNpcDialog } from './events/CaveNpcDialog';
import { CaveQADialog } from './events/CaveQADialog';
import { CaveReatDialog } from './events/CaveReatDialog';
import { CaveTeamDialog } from './events/CaveTeamDialog';
import { Party } from './events/Party';
import { Cave, inCave } from './scene/Cave';
import { CaveOrders } from './scene/CaveOrders';
import { CavePanel } from './scene/CavePanel';
import { CaveHouqinDialog } from './tactics/CaveHouqinDialog';
import { CaveTrophyDialog } from './tactics/CaveTrophyDialog';

openClassics.fill(() => CaveDoorPanel.instance.open());
receive(CaveDoorPanel);
receive(CaveDoorDetailDialog);
receive(CaveRewardReviewDialog);

panel(CavePanel, { [Panel.CAVE]: (cave) => cave.open() });
// PartyDialog listens to the same hero list and calls answered on its last piece, after which the
// dialogs read Party. The store therefore has to be served before them.
receive(Party, ReceiveOrder.STORES);
receive(CaveTeamDialog);
receive(CaveHouqinDialog);
// All that is registered with inCave shares one queue in Cave. What arrives while the cave is
// covered is played in order of arrival, and playing stops again as soon as one of the entries
// covers the cave.
receive(CaveOrders, undefined, inCave);
receive(CaveNpcDialog, undefined, inCave);
receive(CaveMonsterDialog, undefined, inCave);
receive(CaveQADialog, undefined, inCave);
receive(CaveReatDialog, undefined, inCave);
receive(CaveHelpHeroDialog, undefined, inCave);
receive(CaveTrophyDialog, undefined, inCave);
// These are plain functions without inCave, so the first two call Cave.play themselves. The
// question about a reset does not wait for the cave to be seen, and the reset is sent only from
// the callback of ifSure.
receive({
  GC_CAVE_ITEM_GET_LIST: ({ items }) => Cave.play(() => RewardCommonPanel.instance.show(items)),
  GC_CAVE_FINISH: () => Cave.play(congratulate),
  GC_CAVE_COPY_RESET_TIP: ({ question }) => ifSure([question], () => Msg.CG_CAVE_COPY_RESET()),
});

/** What was won last is seen before. */
function congratulate() {
  const rewards = RewardCommonPanel.instance;
  // The map and its name are read when this runs, which may be after the rewards, and not when the
  // message arrives.
  const show = () => CaveEndDialog.instance.show(Cave.mapID, Cave.name);
  // While the rewards are still up, the end dialog is hung on their callback instead of being
  // opened over them.
  if (rewards.showFlag) rewards.callback = show;
  else show();
}

fights({
  [Combat.CAVE_MONSTER]: {
    // A function, so the party is read when a fight asks for it; when this module loads, both
    // lists in the store are still empty.
    heroes: () => Party.fighters,
    showsLife: 'percent',
    staysOpen: true,
    left: () => CavePanel.instance.resume(),
  },
});

// Whatever has led out of the cave, the way back to the city leads into it again.
cityShown.add(() => CavePanel.instance.open());
// After a lost connection the server says where the player is.
cityEntered.add((isFirst) => isFirst && CavePanel.instance.close(), CityOrder.CITY);
