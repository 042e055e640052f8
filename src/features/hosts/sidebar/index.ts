/*
 * Makes btnTuiJian, one of the main buttons, open the side bar's panel.
 */
import { follow } from '../../../uikit/panels/mainButtons';
import { DyRecommendPanel } from './DyRecommendPanel';

follow.fill({ btnTuiJian: () => DyRecommendPanel.instance.open() });
