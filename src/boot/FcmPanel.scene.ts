import { box, button, middle, piece, scene, text } from '../uikit/kit';
import { notice } from './notices';

export const FcmPanelScene = scene(
  'disconnect/FcmPanel',
  box(
    { width: 520, height: 280, centerX: 0, centerY: 0, solid: true },
    piece('common/panel_slim.png', { width: 520, height: 280 }),
    text({ name: 'txtContent', ...notice, ...middle }),
    button({ name: 'btnConfirm', centerX: 0, y: 176 }),
  ),
);
