/*
 * Registers one shot, sideBar, for which the panel is opened first.
 */
import { opened, shots } from '../../../uikit/shots';
import { DyRecommendPanel } from './DyRecommendPanel';

shots({ sideBar: () => opened(DyRecommendPanel.instance, (panel) => panel.open(), 400) });
