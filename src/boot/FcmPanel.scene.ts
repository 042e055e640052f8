import { box } from '../engine/parts';
import { scene } from '../engine/scene';
import { button } from '../uikit/kit/buttons';
import { piece } from '../uikit/kit/frames';
import { middle } from '../uikit/kit/sizes';
import { text } from '../uikit/kit/texts';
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
