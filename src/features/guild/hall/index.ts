import { Shop } from '../../../data/Shop';
import { openExchange } from '../../../gamekit/shop/openExchange';
import { panelEvents } from '../../../uikit/BasePanel';
import { Msg, opens, Panel, panel, receive } from '../../../uikit/panel';
import { ChatPanel } from '../../chat/ChatPanel';
import { GuildData } from '../GuildData';
import { guildGrounds } from '../grounds';
import { FamilyPanel } from './FamilyPanel';
import { enterHouse } from './houses';

panel(FamilyPanel, { [Panel.GUILD]: (hall) => hall.show() });
guildGrounds.add(() => [FamilyPanel.instance]);
opens({ [Panel.GUILD_RELIC]: () => FamilyPanel.instance.showWith(() => enterHouse('btnRelic')) });
enterHouse.fill({ btnExchange: () => openExchange(Shop.GUILD) });

// Whatever closes above the hall may have changed what is new in its houses.
panelEvents.on('hidden', FamilyPanel, (one) => {
  if (FamilyPanel.instance.inStage() && GuildData.unionData && !one.isOpened) Msg.CG_CLOSE_PAGE();
});

receive({
  /** Links in the chat lead to the guilds that were found. */
  GC_UNION_RECOMMEND() {
    if (ChatPanel.instance.isOpened) ChatPanel.instance.close();
  },
});
