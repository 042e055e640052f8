/*
 * Draws the pictures of the line-drawing game as SVG and lists them by path. Seasons become
 * backgrounds, each of the people gets a head and a home, and the help picture is put together
 * from the same heads and homes. Paths and numbers have to match those that ConnectGame and its
 * scene ask for.
 */
import {
  at,
  ball,
  bodyNamed,
  circle,
  dice,
  down,
  flag,
  glow,
  grass,
  headOf,
  house,
  inside,
  line,
  type Pictures,
  picture,
  pine,
  range,
  rock,
  star,
  tint,
  title,
  tree,
} from '../../../../art/draw';
import { people } from './people';

/**
 * Higher than the level's 1280: centred on such a stage, 240 are cut off above and below.
 */
const [WIDTH, HEIGHT] = [720, 1760];
const folder = 'MiniGame/connectGame';

interface Season {
  ground: string;
  fields: readonly string[];
  trees: readonly string[];
  petals: string;
}
/**
 * The place in this list plus one is the number in the file name, so every layout needs a season
 * here.
 */
const seasons: readonly Season[] = [
  {
    ground: '#9fcf6c',
    fields: ['#b4dc7c', '#8cc25e'],
    trees: ['#f3a6bf', '#6fa552'],
    petals: '#ffd4e2',
  },
  {
    ground: '#7fbf62',
    fields: ['#97cf6a', '#6cab56'],
    trees: ['#4f8f4a', '#6fa552'],
    petals: '#fff3a0',
  },
  {
    ground: '#dcb45c',
    fields: ['#e8c874', '#cc9c48'],
    trees: ['#e8782c', '#d8542f'],
    petals: '#f08a3c',
  },
  {
    ground: '#e6f0f6',
    fields: ['#f6fbff', '#d2e2ee'],
    trees: ['#cfe0e8', '#a8c4d0'],
    petals: '#ffffff',
  },
  {
    ground: '#56709c',
    fields: ['#6480ac', '#4a628c'],
    trees: ['#3f6478', '#4c7488'],
    petals: '#ffe9a0',
  },
];

/** The land as on a painted map: fields and flowers, and a wood around it. */
const land = ({ ground, fields, trees, petals }: Season, seed: number) =>
  picture(WIDTH, HEIGHT, (w, h) => {
    // The same seed gives the same land. The numbers are used up in order, so one more call to
    // next changes whatever is drawn from it afterwards.
    const next = dice(seed);
    // A blob with eight corners, 45 degrees apart. For r = 100 they lie 75 to 125 from the centre,
    // before the height is pressed to 0.8.
    const patch = (x: number, y: number, r: number, fill: string) => {
      const points = range(8).map((i) => {
        const far = r * (0.75 + next() * 0.5);
        return [x + Math.cos((i * Math.PI) / 4) * far, y + Math.sin((i * Math.PI) / 4) * far * 0.8] as const;
      });
      // The middle between a corner and the next. The outline runs from middle to middle with the
      // corners as control points, which makes it round; the remainder closes it from corner 7 to
      // corner 0.
      const between = (i: number) => {
        const [a, b] = [points[i % 8]!, points[(i + 1) % 8]!];
        return `${((a[0] + b[0]) / 2).toFixed(0)} ${((a[1] + b[1]) / 2).toFixed(0)}`;
      };
      return `<path d="M${between(7)}${points.map((p, i) => `Q${p[0].toFixed(0)} ${p[1].toFixed(0)} ${between(i)}`).join('')}z" fill="${fill}"/>`;
    };
    // A row above, one spread over both sides and one below leave the middle free for the lines.
    // Sorted by height, so that what stands lower is painted later and overlaps what is behind it.
    const wood = [
      ...range(9).map((i) => [i * 90 + next() * 30 - 10, 300 + next() * 70] as const),
      ...range(9).map((i) => [next() > 0.5 ? next() * 26 : w - next() * 26, 420 + i * 110] as const),
      ...range(9).map((i) => [i * 90 + next() * 30 - 10, 1480 + next() * 240] as const),
    ].sort((a, b) => a[1] - b[1]);
    // Later parts cover earlier ones. In the wood the sorted place decides: 3 and 8 are rocks, 0
    // and 6 pines, 1 and 2 trees in the two colours. Only the fifth land gets a glow.
    return [
      `<rect width="${w}" height="${h}" fill="${down(tint(ground, 0.12), ground, tint(ground, -0.06))}"/>`,
      range(16)
        .map((i) => patch(next() * w, next() * h, 70 + next() * 110, fields[i % 2]!))
        .join(''),
      grass(w, 0, h, 110, tint(fields[1]!, -0.22), seed),
      range(90)
        .map(() =>
          circle(next() * w, next() * h, 2 + next() * 4, petals, `opacity="${(0.4 + next() * 0.5).toFixed(2)}"`),
        )
        .join(''),
      wood
        .map(([x, y], i) =>
          at(
            x,
            y,
            i % 5 === 3 ? rock(0.6, '#9a9086', i) : i % 3 ? tree(0.62, trees[i % 2], i) : pine(0.62, trees[1], i),
          ),
        )
        .join(''),
      seed === 5 ? circle(590, 470, 420, glow('#ffe9a055', '#ffe9a000')) : '',
    ].join('');
  });

/**
 * By person, like the file numbers: head and roof of the same person share a colour. Whoever is
 * added to people needs one here.
 */
const colours = ['#3f9c7f', '#c8402f', '#4a5468', '#3f7fb5', '#d98a2b', '#b8609a'] as const;

/**
 * The head is clipped to a radius of 47, and the golden ring at 49 is painted last, over that
 * edge.
 */
const head = (name: string, i: number) =>
  picture(120, 120, () =>
    [
      circle(60, 64, 54, '#2b1d1a', 'opacity=".3"'),
      circle(60, 58, 54, ball('#fffdf0', tint(colours[i]!, 0.55), tint(colours[i]!, 0.1)), line(5)),
      inside('<circle cx="60" cy="58" r="47"/>', at(8, 8, headOf(bodyNamed(name), 104))),
      circle(60, 58, 49, 'none', line(5, '#ffd76c')),
    ].join(''),
  );

const home = (i: number) =>
  picture(150, 150, (w, h) =>
    [
      `<ellipse cx="${w / 2}" cy="${h - 20}" rx="70" ry="15" fill="#2b1d1a" opacity=".25"/>`,
      at(w / 2, h - 20, house({ width: 150, floors: 2, storey: 50, taper: 50, roof: colours[i], lit: true }), 0.66),
      at(w - 44, h - 16, flag(colours[i]!, '', 110), 0.5),
    ].join(''),
  );

/**
 * File numbers begin at 1 while the lists begin at 0.
 */
export const pictures: Pictures = {
  [`cn/${folder}/title.png`]: title(['各回各家', 'Homeward'], 400, 116),
  ...Object.fromEntries([
    ...seasons.map((season, i) => [`${folder}/bg/bg_${i + 1}.jpg`, land(season, i + 1)]),
    ...people.flatMap((name, i) => [
      [`${folder}/roleHead/role_${i + 1}.png`, head(name, i)],
      [`${folder}/homeCity/home_${i + 1}.png`, home(i)],
    ]),
  ]),
  [`${folder}/gameUI/bump.png`]: picture(180, 180, () =>
    [
      `<path d="${star(90, 90, 84, 44, 11)}" fill="${ball('#fff6c4', '#ffb43a', '#e8542f')}" ${line(6)}/>`,
      `<path d="${star(90, 90, 48, 26, 9, -70)}" fill="#ffffff"/>`,
    ].join(''),
  ),
  [`${folder}/gameUI/tip.png`]: picture(500, 250, (w, h) => {
    // The path is drawn twice, 17 wide and then 10 in colour, so a rim of 3.5 stays on both sides,
    // much like the lines in the game.
    const way = (d: string, colour: string) =>
      `<path d="${d}" fill="none" ${line(17)}/><path d="${d}" fill="none" ${line(10, colour)}/>`;
    // Person 0 is joined with home 0 below and person 1 with home 1 above. Heads and homes come
    // after the lines and cover their ends.
    return [
      inside(
        `<rect x="3" y="3" width="${w - 6}" height="${h - 6}" rx="20"/>`,
        [
          `<rect width="${w}" height="${h}" fill="${down('#b4dc7c', '#8cc25e')}"/>`,
          way('M70 180 Q170 230 260 184 T420 190', '#00ff00'),
          way('M70 66 Q170 20 260 64 T420 60', '#ffff00'),
        ].join(''),
      ),
      `<rect x="3" y="3" width="${w - 6}" height="${h - 6}" rx="20" fill="none" ${line(5)}/>`,
      at(20, 130, head(people[0], 0).body(120, 120, 'cn'), 0.8),
      at(20, 14, head(people[1], 1).body(120, 120, 'cn'), 0.8),
      at(370, 10, home(1).body(150, 150, 'cn'), 0.76),
      at(370, 128, home(0).body(150, 150, 'cn'), 0.76),
    ].join('');
  }),
};
