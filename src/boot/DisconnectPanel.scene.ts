import { box } from '../engine/parts';
import { scene } from '../engine/scene';
import { button } from '../uikit/kit/buttons';
import { piece } from '../uikit/kit/frames';
import { middle } from '../uikit/kit/sizes';
import { text } from '../uikit/kit/texts';
import { notice } from './notices';

export const DisconnectPanelScene = scene(
  'disconnect/DisconnectPanel',
  box(
    { name: 'boxTip', width: 520, height: 280, centerX: 0, centerY: 0, solid: true },
    piece('common/panel_slim.png', { width: 520, height: 280 }),
    text({ name: 'txtContent', ...notice, ...middle }),
    button({ name: 'btnLeave', label: '退出游戏', tone: 'blue', x: 48, y: 176 }),
    button({ name: 'btnConfirm', y: 176 }),
  ),
  box({ name: 'imgLoading', width: 1, height: 1, centerX: 0, centerY: 0 }),
);
