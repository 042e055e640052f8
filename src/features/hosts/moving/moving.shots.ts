/*
 * Sets up the views of these panels to be taken as shots. Each entry first brings about the state
 * its panel depends on, then opens the panel and hands back what opened() gives.
 */
import { turn } from '../../../../practice/frame';
import { playersHere } from '../../../../practice/frame/server';
import { HostKind } from '../../../boot/platform/codes';
import type { EventPage } from '../../../gamekit/events/EventPage';
import { Global, Panel, PanelManager } from '../../../uikit/panel';
import { opened, shots } from '../../../uikit/shots';
import { AchieveLevelPanel } from './AchieveLevelPanel';
import { ConvertTiktokPanel } from './ConvertTiktokPanel';
import { JoinShequnPanel } from './JoinShequnPanel';
import { WxToH5Panel } from './WxToH5Panel';

/**
 * The switch comes before the opening, so that the practice server already has the invitation to
 * offer.
 */
const invited = (panel: EventPage, id: Panel) => {
  turn('moving.invites', 'true');
  return opened(panel, () => PanelManager.open(id), 400);
};

shots({
  moveToWeb: () => opened(WxToH5Panel.instance, (panel) => panel.show(), 400),
  moveFromApp: () => {
    // Set before show(), because onShow asks for the host to choose between the two sets of
    // buttons.
    Global.GLOBAL_PF = HostKind.WX_MINI_GAME;
    return opened(WxToH5Panel.instance, (panel) => panel.show(), 400);
  },
  moveNotice: () => {
    // Here the host is set on the server's players, not in the client.
    for (const player of playersHere()) player.host = HostKind.WX_MINI_GAME;
    return opened(ConvertTiktokPanel.instance, () => PanelManager.open(Panel.MIGRATION_NOTICE), 400);
  },
  community: () => invited(JoinShequnPanel.instance, Panel.COMMUNITY),
  levelAchieved: () => invited(AchieveLevelPanel.instance, Panel.LEVEL_ACHIEVED),
});
