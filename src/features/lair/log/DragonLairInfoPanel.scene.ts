/*
 * Builds the log's scene from the shared news layout, giving it a title and the words for an empty
 * list.
 */
import { newsScene } from '../../../gamekit/contests/newsScene';

export const DragonLairInfoPanelScene = newsScene('dragonlair/DragonLairInfoPanel', '信息', '龙脉上还没有消息');
