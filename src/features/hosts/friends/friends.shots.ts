import { turn } from '../../../../practice/frame';
import { playersHere } from '../../../../practice/frame/server';
import { HostKind } from '../../../boot/platform/codes';
import { Panel } from '../../../uikit/panel';
import { opened, passed, shots } from '../../../uikit/shots';
import { WxRankRewardPanel } from './WxRankRewardPanel';
import { WxSharePanel } from './WxSharePanel';

const on = (page: Panel) => () => {
  for (const player of playersHere()) player.host = HostKind.WX_MINI_GAME;
  for (let i = 0; i < 4; i++) turn('invitations.comes', '');
  return opened(WxSharePanel.instance, (panel) => panel.showGroup(Panel.SHARING, page), 400);
};

shots({
  friendsInvited: on(Panel.FIRST_SHARE),
  friendsGifts: on(Panel.INVITATIONS),
  friendsRanking: on(Panel.INVITATION_RANKING),
  friendsMoments: on(Panel.MOMENTS_SHARE),
  friendsPlaces: async () => {
    await passed(100);
    await opened(WxRankRewardPanel.instance, (panel) => panel.show(), 400);
  },
});
