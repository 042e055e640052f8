import { box, button, middle, piece, scene, text } from '../uikit/kit';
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
