import { at, box, dialog, image, middle, note, press, ribbon, scene, several, text } from '../../../../gamekit/kit';
import { wayNames } from '../Territory';

const WIDTH = 680;
const CARD = { width: 188, height: 296 };

export const FamilyMjRoadChosesDialogScene = scene(
  'family/familyMj/FamilyMjRoadChosesDialog',
  dialog(
    '选择线路',
    WIDTH,
    478,
    note({ text: '你的队伍将在这条路上迎战', ...at(40, 66, WIDTH - 80, 34), ...middle, fontSize: 20 }),
    several('roads', 3, (i) =>
      box(
        { ...CARD, x: 40 + i * 206, y: 112 },
        press(),
        image({ skin: `familyMj/road${i + 1}.png`, width: CARD.width, height: 250 }),
        ribbon({ label: wayNames[i], ...at(14, 206, 160, 50) }),
        text({ name: 'txtCnt', ...at(0, 258, CARD.width, 38), ...middle, fontSize: 22 }),
      ),
    ),
  ),
);
