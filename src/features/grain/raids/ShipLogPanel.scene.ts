/*
 * Lays out the river's news, with words for an empty list.
 */
import { newsScene } from '../../../gamekit/contests/newsScene';

export const ShipLogPanelScene = newsScene('ship/ShipLogPanel', '信息记录', '河上还没有消息');
