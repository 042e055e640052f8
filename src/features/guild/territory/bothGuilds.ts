import { box, group, image, mark, several } from '../../../gamekit/kit';

const HEIGHT = 118;
const FLAG = { width: 80, height: 93 } as const;
/** In the middle, for what stands between them. */
const BETWEEN = 92;

/** The player's guild on red, and the one that it fights on blue: `bothGuilds('guilds', { y: 70, width: 612 })`, 118 high. */
export const bothGuilds = <const N extends string>(
  name: N,
  { width, ...place }: { x?: number; y: number; width: number },
) => {
  const room = (width - BETWEEN) / 2 - FLAG.width - 20;
  return group(
    name,
    { ...place, width, height: HEIGHT },
    image({ skin: 'familyMj/guilds.png', width, height: HEIGHT }),
    several('sides', 2, (i) => {
      const side = { x: i ? 0 : FLAG.width + 8, width: room, align: i ? 'right' : 'left', valign: 'middle' } as const;
      return box(
        { x: i ? width - room - FLAG.width - 20 : 12, width: room + FLAG.width + 8, height: HEIGHT },
        image({ name: 'flag', x: i ? room + 8 : 0, y: 10, ...FLAG }),
        mark({ name: 'txtName', ...side, y: 8, height: 38, fontSize: 26 }),
        mark({ name: 'txtServer', ...side, y: 46, height: 26, fontSize: 20, color: '#ffe6b8' }),
        mark({ name: 'txtMore', ...side, y: 72, height: 34, fontSize: 24, color: '#fff283' }),
      );
    }),
  );
};
