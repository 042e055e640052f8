import { eventPanel, Panel, receive } from '../../../gamekit/events/page';
import { WxRankRewardPanel } from './WxRankRewardPanel';
import { WxSharePanel } from './WxSharePanel';

eventPanel(WxSharePanel, {
  ids: [Panel.SHARING],
  about: {
    GC_ABS_SHARE_PLATFORM_FIRST_TIP: () => ({ panelId: Panel.FIRST_SHARE }),
    GC_ABS_SHARE_PLATFORM_REWARDS_QUERY: () => ({ panelId: Panel.INVITATIONS }),
    GC_ABS_SHARE_PLATFORM_BOARD_QUERY: () => ({ panelId: Panel.INVITATION_RANKING }),
    GC_ABS_SHARE_PLATFORM_GROUP_QUERY: () => ({ panelId: Panel.MOMENTS_SHARE }),
  },
});
receive(WxRankRewardPanel);
receive({
  GC_YUNYING_GROUP_UPDATE({ panelId }) {
    if (panelId === Panel.SHARING) WxSharePanel.instance.refresh();
  },
});
