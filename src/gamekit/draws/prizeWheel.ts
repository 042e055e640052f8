import { box, image } from '../../engine/parts';
import { type Part, several } from '../../engine/scene';
import { at, middle } from '../../uikit/kit/sizes';
import { mark } from '../../uikit/kit/texts';
import { grid } from '../cells/parts';
import { angleOf } from './wheel';

interface Look {
  /** Of the whole, from whose middle the prizes are so far away. */
  size: number;
  reach: number;
  /** Under each of them, 124 by 124. */
  plate: string;
  /** Where the first prize stands, in degrees from the top. */
  from?: number;
}

const PLATE = 124;

/**
 * Eight prizes around a pointer, which is drawn around 0,0 and looks up: `...prizeWheel({ ... }, image({ ... }))`. `PrizePointer`
 * turns it, and `showPrizes(ui.prizes, items)` fills the plates.
 */
export const prizeWheel = ({ size, reach, plate, from = 0 }: Look, ...pointer: Part[]) => {
  const center = size / 2;
  const prize = (i: number) => {
    const angle = ((angleOf(i) + from) * Math.PI) / 180;
    return box(
      {
        x: center + Math.sin(angle) * reach,
        y: center - Math.cos(angle) * reach,
        width: PLATE,
        height: PLATE,
        anchorX: 0.5,
        anchorY: 0.5,
      },
      image({ name: 'bubble', skin: plate, width: PLATE, height: PLATE }),
      grid({ name: 'cell', x: 18, y: 14, scale: 0.8 }),
      mark({ name: 'count', ...at(0, 88, PLATE, 36), ...middle, fontSize: 26 }),
    );
  };
  return [
    box({ x: center, y: center, rotation: from, through: true }, box({ name: 'pointer', through: true }, ...pointer)),
    box({ name: 'slots', width: size, height: size, through: true }, several('prizes', 8, prize)),
    box({ x: center, y: center, rotation: from, through: true }, box({ name: 'imgSelect', through: true })),
  ] as const;
};
