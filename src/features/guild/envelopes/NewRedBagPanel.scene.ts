/*
 * Places one pressable envelope picture 16 from the right edge. The seal with its word and the
 * caption strip come after the envelope image, so they are drawn on top of it.
 */
import { at, box, group, image, press, scene } from '../../../gamekit/kit';
import { grabWord } from './grabWord';

export const NewRedBagPanelScene = scene(
  'family/familyRed/NewRedBagPanel',
  box(
    { right: 16, centerY: -120, width: 110, height: 150, through: true },
    group(
      'icon',
      { ...at(55, 70, 100, 136), anchorX: 0.5, anchorY: 0.5 },
      press(),
      image({ skin: 'familyRed/gh_frame_hb2.png', width: 100, height: 136 }),
      box({ ...at(24, 32, 76, 76), scale: 0.68 }, image({ skin: 'familyRed/seal.png' }), grabWord(34)),
      image({ skin: 'cn/main/image_hongbaorukou.png', ...at(-2, 100, 104, 44) }),
    ),
  ),
);
