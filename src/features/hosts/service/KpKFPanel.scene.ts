import { at, dialog, image, middle, scene, text } from '../../../gamekit/kit';

export const KpKFPanelScene = scene(
  'platform/kp/KpKFPanel',
  dialog(
    '客服二维码',
    560,
    700,
    image({ name: 'imgBg', ...at(60, 70, 440, 520) }),
    text({ text: '截图后扫码，联系您的专属客服', ...at(40, 604, 480, 44), ...middle }),
  ),
);
