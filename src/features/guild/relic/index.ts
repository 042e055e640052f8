/*
 * Ties the relic's panels to the rest of the game: to the panel ids, the guild hall's button,
 * calls for help, fights and the server's messages. It works by being loaded, since its statements
 * run once and mostly hand over callbacks that look up a panel's instance when they are called.
 * Two messages that belong to no single panel, the offer of tickets and the notice of rewards, are
 * dealt with here.
 */
import { Combat } from '../../../data/Combat';
import { buyItem } from '../../../gamekit/dialogs/buyItem';
import { RewardCommonPanel } from '../../../gamekit/dialogs/RewardCommonPanel';
import { fights } from '../../../gamekit/fights/fights';
import { helpInRelic, Support } from '../../../gamekit/helpInRelic';
import { Msg, Panel, panel, receive, Toast } from '../../../uikit/panel';
import { guildGrounds } from '../grounds';
import { enterHouse } from '../hall/houses';
import { FamilyMjStageReward } from './floor/FamilyMjStageReward';
import { FamilyMjTreasure } from './floor/FamilyMjTreasure';
import { FamilyMjAssist } from './help/FamilyMjAssist';
import { FamilyMjHeroAssistDialog } from './help/FamilyMjHeroAssistDialog';
import { FamilyMjHeroCollect } from './help/FamilyMjHeroCollect';
import { FamilyMjMemberAssist } from './help/FamilyMjMemberAssist';
import { FamilyMjMain } from './main/FamilyMjMain';
import { isOnFloor, Relic } from './Relic';
import { FamilyMjRankList } from './ranking/FamilyMjRankList';
import { FamilyMjShopPanel } from './shop/FamilyMjShopPanel';
import { FamilyMjMenshenDialog } from './statues/FamilyMjMenshenDialog';
import { FamilyMjMonsterInfo, FoundIn } from './statues/FamilyMjMonsterInfo';
import { FamilyMjSelectEvent, TOKENS } from './statues/FamilyMjSelectEvent';
import { MonsterDialog } from './statues/MonsterDialog';
import { FamilyMjTreasureDialog } from './treasure/FamilyMjTreasureDialog';
import { FamilyMjTreasureReward } from './treasure/FamilyMjTreasureReward';

panel(FamilyMjTreasure, { [Panel.GUILD_RELIC_FLOOR]: (floor) => floor.checkShow() });
panel(FamilyMjAssist, { [Panel.GUILD_RELIC_HELP]: (list) => list.open() });
enterHouse.fill({ btnRelic: () => FamilyMjMain.instance.open() });
// A call for help against a monster opens the monster's dialog, marked as found in the chat, while
// one for a hero passes the whole request on to the lending dialog.
helpInRelic.fill({
  [Support.MONSTER]: ({ uuid, gridId }) => FamilyMjMonsterInfo.instance.show2({ uuid, gridId, type: FoundIn.CHAT }),
  [Support.HERO]: (request) => FamilyMjHeroAssistDialog.instance.show(request),
});

// Given as a function, so that the two instances are fetched when the list is asked for and not
// while the modules load.
guildGrounds.add(() => [FamilyMjMain.instance, FamilyMjTreasure.instance]);
isOnFloor.when(() => FamilyMjTreasure.instance.inStage());

// Who goes into the relic is chosen once a day; then the floor opens.
fights({
  [Combat.RELIC_TREASURE]: { sent: () => FamilyMjTreasure.instance.awaitFloor() },
});

/**
 * Keyed by the kind in the reward notice. A kind without an entry shows no toast, but its reward
 * panel still opens.
 */
const gains: Readonly<Record<number, string>> = { 1: '获得宝箱奖励', 2: '获得支援奖励' };

receive({
  GC_UNION_TERR_BUY_TICKET_QUERY({ kind, item, price }) {
    // A function and not a number, so that the stock can be read afresh. Tokens are counted by the
    // event panel; for any other kind the stock is Relic.tili.
    const owned = () => (kind === TOKENS ? FamilyMjSelectEvent.instance.cnt : Relic.tili);
    buyItem(item, { price, owned }, (count) => Msg.CG_UNION_TERR_BUY_TICKET(kind, count));
  },
  GC_UNION_TERR_RELIC_REWARD_TIPS({ kind, items }) {
    // This marks the turning of a cell as answered before anything is shown, whatever the kind of
    // reward.
    Relic.turned.answered();
    if (gains[kind]) Toast.show(gains[kind]);
    RewardCommonPanel.instance.show(items);
  },
});
// These classes are handed over for their GC_ methods, whose names are those of the messages.
// FamilyMjTreasure and FamilyMjAssist are not in this list; they go to panel() above.
receive(FamilyMjMain);
receive(FamilyMjStageReward);
receive(FamilyMjHeroAssistDialog);
receive(FamilyMjHeroCollect);
receive(FamilyMjMemberAssist);
receive(FamilyMjRankList);
receive(FamilyMjShopPanel);
receive(FamilyMjMenshenDialog);
receive(FamilyMjMonsterInfo);
receive(FamilyMjSelectEvent);
receive(MonsterDialog);
receive(FamilyMjTreasureDialog);
receive(FamilyMjTreasureReward);
