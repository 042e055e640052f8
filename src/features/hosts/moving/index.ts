/*
 * Registers the four panels under their ids when it is imported. The web move is opened through
 * its own show(), while the event panels need no opener here.
 */
import { eventPanel, Panel, panel } from '../../../gamekit/events/page';
import { AchieveLevelPanel } from './AchieveLevelPanel';
import { ConvertTiktokPanel } from './ConvertTiktokPanel';
import { JoinShequnPanel } from './JoinShequnPanel';
import { WxToH5Panel } from './WxToH5Panel';

panel(WxToH5Panel, { [Panel.MOVE_TO_WEB]: (move) => move.show() });
eventPanel(JoinShequnPanel, { ids: [Panel.COMMUNITY] });
eventPanel(AchieveLevelPanel, { ids: [Panel.LEVEL_ACHIEVED] });
eventPanel(ConvertTiktokPanel, { ids: [Panel.MIGRATION_NOTICE] });
