/*
 * Ties the grain transport into the game. The store and the panels are registered for the messages
 * they have methods for, and only the river itself is opened by a panel number; the others are
 * opened through their instances. Two more entries let the server ask for a defending team and let
 * the shared rankings lead here.
 */
import { Combat } from '../../data/Combat';
import { ReceiveOrder } from '../../net/receive';
import { Panel, panel, receive } from '../../uikit/panel';
import { Board, showBoard } from '../../uikit/panels/rankings';
import { LineupPanel } from '../lineup/LineupPanel';
import { ShipAltarPanel } from './altar/ShipAltarPanel';
import { ShipInfoPanel } from './raids/ShipInfoPanel';
import { ShipLogPanel } from './raids/ShipLogPanel';
import { ShipPlayerListPanel } from './raids/ShipPlayerListPanel';
import { ShipRankRewardPanel } from './ranks/ShipRankRewardPanel';
import { ShipTeQuanPanel } from './ranks/ShipTeQuanPanel';
import { ShipPanel } from './river/ShipPanel';
import { ShipData } from './ShipData';
import { TransportListPanel } from './transport/TransportListPanel';
import { TransportSupportPanel } from './transport/TransportSupportPanel';

// Takes its messages in the order of stores, unlike the panels, which read from it.
receive(ShipData, ReceiveOrder.STORES);
panel(ShipPanel, { [Panel.GRAIN_TRANSPORT]: (river) => river.open() });
receive(TransportListPanel);
receive(TransportSupportPanel);
receive(ShipPlayerListPanel);
receive(ShipInfoPanel);
receive(ShipLogPanel);
receive(ShipAltarPanel);
receive(ShipRankRewardPanel);
receive(ShipTeQuanPanel);
// Nobody sends a ship before somebody defends it.
receive({ GC_CAOYUN_SET_TEAM: () => LineupPanel.instance.show(Combat.GRAIN_SHIP_LINEUP) });
// Goes through open, which begins at the first tab unless the panel is already showing.
showBoard.fill({ [Board.GRAIN]: () => ShipRankRewardPanel.instance.open() });
