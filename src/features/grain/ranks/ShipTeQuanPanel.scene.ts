/*
 * Lays out two privileges, one below the other, with a picture above and one button for both. The
 * rows start at 272 and 424 and are 140 high, so 12 lie between them and 30 between the last and
 * the button.
 */
import { at, box, button, dialog, gold, image, piece, scene, several, story, text } from '../../../gamekit/kit';

const WIDTH = 640;

export const ShipTeQuanPanelScene = scene(
  'ship/ShipTeQuanPanel',
  dialog(
    '漕运特权',
    WIDTH,
    720,
    image({ skin: 'ship/privilege.jpg', ...at(38, 58, 564, 200) }),
    several('privileges', 2, (i) =>
      box(
        at(38, 272 + i * 152, 564, 140),
        piece('common/row.png', { width: 564, height: 140 }),
        image({ skin: `common/icon_${i ? 'star' : 'sail'}.png`, ...at(24, 34, 72, 72) }),
        text({ name: 'txtName', ...at(118, 14, 430, 40), valign: 'middle', fontSize: 26, color: gold }),
        story({ name: 'txtDesc', ...at(118, 58, 430, 70) }),
      ),
    ),
    button({ name: 'btnActive', x: 220, y: 594 }),
  ),
);
