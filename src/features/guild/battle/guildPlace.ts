import { group, image, text } from '../../../gamekit/kit';

interface Place {
  x: number;
  y: number;
  /** Where its flag stands: beside the name, or above it. */
  flag: 'left' | 'right' | 'above';
  width: number;
}
const FLAG = { width: 60, height: 70 } as const;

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
  const top = isAbove ? FLAG.height + 2 : 4;
  return group(
    name,
    { ...place, width, height: isAbove ? 138 : FLAG.height },
    image({ name: 'flag', x: flagX, ...FLAG }),
    text({ name: 'txtName', ...line, y: top, height: 34 }),
    text({ name: 'txtServer', ...line, y: top + 34, height: 28, fontSize: 18, color: '#8a6a52' }),
  );
};
