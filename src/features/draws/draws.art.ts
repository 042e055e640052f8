// Cards that turn over when something is drawn.
import {
  at,
  circle,
  down,
  each,
  edge,
  fade,
  glow,
  goldDown,
  line,
  type Pictures,
  picture,
  rarityColours,
  rect,
  solid,
  tint,
} from '../../../art/draw';

const ground = (width: number, height: number, colour: string, trim: string) =>
  rect(3, 3, width - 6, height - 6, 15, trim, line(4)) +
  rect(8, 8, width - 16, height - 16, 11, down(tint(colour, 0.18), colour, tint(colour, -0.4)), line(2, '#43261a'));

/** Clouds of lacquer around a golden seal: nobody can tell what lies beneath. */
function back(width: number, height: number): string {
  const [x, y] = [width / 2, height / 2];
  const waves = [0, 1, 2, 3, 4, 5, 6].flatMap((row) =>
    [0, 1, 2, 3].map((column) => {
      const [cx, cy] = [16 + column * 30 + (row % 2) * 15, 24 + row * 19];
      return `<path d="M${cx - 12} ${cy} a12 12 0 0 1 24 0 M${cx - 6} ${cy} a6 6 0 0 1 12 0"/>`;
    }),
  );
  return [
    ground(width, height, '#a8301f', goldDown),
    `<svg x="10" y="10" width="${width - 20}" height="${height - 20}" viewBox="10 10 ${width - 20} ${height - 20}"><g fill="none" stroke="#f3cb66" stroke-width="1.8" opacity=".34">${waves.join('')}</g></svg>`,
    edge(13, 13, width - 26, height - 26, 8, '#f3cb66', 2),
    circle(x, y, 36, glow('#ffe9a0', '#ffcf5c55', '#ffcf5c00')),
    circle(x, y, 30, goldDown, line(3.4)),
    circle(x, y, 24, down('#c8402f', '#7d1f12'), line(2, '#5d3a0c')),
    at(x - 18, y - 18, solid('dragon-head', 36, '#f7d070')),
  ].join('');
}

/** In the colour of a rarity, with a plate for the name below the cell. */
function front(width: number, height: number, rarity: number): string {
  const colour = rarityColours[rarity]!;
  const shine = `<path d="M10 ${height * 0.5} L${width - 10} 14 V10 H10z" fill="#fff" opacity=".16"/>`;
  return [
    ground(width, height, colour, rarity > 3 ? goldDown : down(tint(colour, 0.5), tint(colour, -0.2))),
    shine,
    fade(0.8, edge(11, 11, width - 22, height - 22, 9, tint(colour, 0.6), 1.4)),
    rect(8, height - 42, width - 16, 36, 9, down('#fffaf0', '#f3e2bd'), line(1.8, '#5d3a0c')),
  ].join('');
}

export const pictures: Pictures = {
  'draws/card_back.png': picture(122, 152, back),
  ...each('draws/card_*.png', [1, 2, 3, 4, 5, 6, 7], (tier) =>
    picture(122, 152, (width, height) => front(width, height, tier - 1)),
  ),
};
