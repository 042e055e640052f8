import { Shop } from '../../../data/Shop';
import { SceneSwitcher } from '../../../gamekit/fights/SceneSwitcher';
import { openExchange } from '../../../gamekit/shop/openExchange';
import { opens, Panel, panel, receive } from '../../../uikit/panel';
import { ChatPanel } from '../../chat/ChatPanel';
import { FamilyPanel } from './FamilyPanel';
import { enterHouse } from './houses';

panel(FamilyPanel, { [Panel.GUILD]: (hall) => hall.show() });
// The relic opens over its hall.
opens({ [Panel.GUILD_RELIC]: () => FamilyPanel.instance.showmj() });
enterHouse.fill({ btnExchange: () => openExchange(Shop.GUILD) });

receive({
  /** Links in the chat lead to the guilds that were found. */
  GC_UNION_RECOMMEND() {
    if (ChatPanel.instance.inStage()) ChatPanel.instance.close();
  },
  GC_UNION_LEAVE() {
    if (FamilyPanel.instance.inStage()) SceneSwitcher.enterCity();
  },
});
