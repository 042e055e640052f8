import { at, box, image, label } from '../../../gamekit/kit';

/** An item, and how much of it comes by itself: `showRates` fills several of them. */
export const rateSign = (x: number, y: number, color: string) =>
  box(
    at(x, y, 150, 44),
    image({ name: 'icon', width: 44, height: 44 }),
    label({ name: 'rate', ...at(50, 0, 98, 44), valign: 'middle', fontSize: 22, color }),
  );
