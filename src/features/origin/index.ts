/*
 * Opens the gate's panel for the summons number, lets the two dialogs receive their messages, and
 * gives `drawMore` the gate's way of buying again.
 */
import { drawMore } from '../../gamekit/draws/drawSources';
import { Panel, panel, receive } from '../../uikit/panel';
import { OriginCallPanel } from './OriginCallPanel';
import { OriginRewardPanel } from './OriginRewardPanel';
import { OriginZhihuanPanel } from './OriginZhihuanPanel';

panel(OriginCallPanel, { [Panel.ORIGIN_SUMMONS]: (gate) => gate.open() });
receive(OriginRewardPanel);
receive(OriginZhihuanPanel);
drawMore.fill({ [Panel.ORIGIN_SUMMONS]: () => OriginCallPanel.instance.onBuyAgain() });
