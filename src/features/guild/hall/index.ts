import { Shop } from '../../../data/Shop';
import { openExchange } from '../../../gamekit/shop/openExchange';
import { opens, Panel, panels, receive, receiver } from '../../../uikit/panel';
import { ChatPanel } from '../../chat/ChatPanel';
import { SceneSwitcher } from '../../city/SceneSwitcher';
import { FamilyPanel } from './FamilyPanel';
import { enterHouse } from './houses';

panels({ [Panel.GUILD]: () => FamilyPanel.instance });
opens({
  [Panel.GUILD]: () => FamilyPanel.instance.show(),
  [Panel.GUILD_RELIC]: () => FamilyPanel.instance.showmj(),
});
enterHouse.fill({ btnExchange: () => openExchange(Shop.GUILD) });

receive({
  ...receiver(
    () => FamilyPanel.instance,
    'GC_UNION_QUERY',
    'GC_UNION_MSG',
    'GC_UNION_CHANGE_MSG',
    'GC_CLOSE_PAGE',
    'GC_UNION_APPLY_JOIN',
    'GC_UNION_LING_DI_QUERY',
  ),
  /** Links in the chat lead here as well. */
  GC_UNION_RECOMMEND(recommended) {
    FamilyPanel.instance.GC_UNION_RECOMMEND(recommended);
    if (ChatPanel.instance.inStage()) ChatPanel.instance.close();
  },
  GC_UNION_LEAVE() {
    if (FamilyPanel.instance.inStage()) SceneSwitcher.enterCity();
  },
});
