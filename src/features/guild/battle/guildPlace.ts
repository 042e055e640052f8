import { group, image, note, text } from '../../../gamekit/kit';

interface Place {
  x: number;
  y: number;
  /** Where its flag stands: beside the name, or above it. */
  flag: 'left' | 'right' | 'above';
  width: number;
}
const FLAG = { width: 54, height: 63 } as const;
/** Long ones take two lines. */
const NAME = 50;

/** A guild with its flag, its name and its server, on paper: `showGuild(row.left, guild)`. 70 high, or 138 with the flag above. */
export const guildPlace = <const N extends string>(name: N, { flag, width, ...place }: Place) => {
  const isAbove = flag === 'above';
  const room = isAbove ? width : width - FLAG.width - 8;
  const flagX = { left: 0, right: width - FLAG.width, above: (width - FLAG.width) / 2 }[flag];
  const line = {
    x: flag === 'left' ? FLAG.width + 8 : 0,
    width: room,
    align: isAbove ? 'center' : flag,
    valign: 'middle',
  } as const;
  const top = isAbove ? FLAG.height + 2 : 0;
  return group(
    name,
    { ...place, width, height: isAbove ? 138 : 70 },
    image({ name: 'flag', x: flagX, y: isAbove ? 0 : 3, ...FLAG }),
    text({ name: 'txtName', ...line, y: top, height: NAME, fontSize: 19, wrap: true, overflow: 'clip' }),
    note({ name: 'txtServer', ...line, y: top + NAME, height: 22 }),
  );
};
