// Cards, lanterns, episodes and estates: all that stands in the lamplight.
import {
  at,
  ball,
  bamboo,
  boat,
  bodyNamed,
  circle,
  down,
  drawBust,
  drawHero,
  flame,
  glow,
  headOf,
  house,
  inside,
  line,
  type Pictures,
  palettes,
  picture,
  range,
  rect,
  tent,
  things,
  tint,
  title,
  tree,
  turn,
} from '../../../../art/draw';
import { cast } from './cast';
import { folder, hills, named, type Papers, papers } from './lightBox.draw';
import { CARD } from './sizes';

/**
 * In a scene, tones 0 and 1 colour the curtain on the left, 3 and 4 the hills, 4 and 5 the sky.
 */
const { ember, valley, dawn, night } = papers;

// Cards

const paperCard = (light: string, dark: string, body: string, rim = '#f3cb66') =>
  [
    rect(3, 5, CARD.width - 6, CARD.height - 8, 18, '#12061a', 'opacity=".5"'),
    rect(3, 2, CARD.width - 6, CARD.height - 8, 18, down(light, dark), line(4)),
    body,
    rect(9, 8, CARD.width - 18, CARD.height - 20, 13, 'none', line(3, rim)),
  ].join('');

/**
 * Drawn around 0,0, from -62 at the string to 64 at the longest tassel, so the caller places and
 * scales it with at.
 */
const hanging = (colour: string) =>
  [
    `<path d="M0 -62 V-44" ${line(4)}/><path d="M-20 -44 H20 V-36 H-20z" fill="#f3cb66" ${line(3.4)}/>`,
    `<path d="M-20 -36 Q-54 -4 -20 30 H20 Q54 -4 20 -36z" fill="${ball('#fff3b8', tint(colour, 0.25), tint(colour, -0.15))}" ${line(4.4)}/>`,
    `<path d="M-9 -36 Q-26 -4 -9 30 M9 -36 Q26 -4 9 30" fill="none" ${line(2.4, tint(colour, -0.35))} opacity=".6"/>`,
    `<path d="M-20 30 H20 V38 H-20z" fill="#f3cb66" ${line(3.4)}/><path d="M-8 38 V58 M0 38 V64 M8 38 V58" ${line(3, '#e8563c')}/>`,
  ].join('');

/**
 * Plain markup and not yet a picture, because it serves twice: as the blank card itself and,
 * through cardBack, inside the pictures of the home page. The lantern sits at fixed coordinates
 * while the frame follows CARD, so a new card size means moving the lantern too.
 */
const faceDown = paperCard(
  '#8c2440',
  '#3b1133',
  circle(82, 112, 66, glow('#ffd98a77', '#ffd98a00')) + at(82, 112, hanging('#e8563c'), 1.1),
);

/**
 * One colour for each number of stars, found at stars - 1.
 */
const grounds = ['#8d8a92', '#5fae57', '#4a8fd6', '#9a62cf', '#ee9a2d'];
/**
 * Takes 1 to 5 stars. The colour is darkened for the card and lightened for the window. Beams come
 * with four stars and more, and the pale gold rim with five.
 */
const faceUp = (stars: number) =>
  picture(CARD.width, CARD.height, () => {
    const colour = grounds[stars - 1]!;
    // Twelve wedges, 30 degrees apart, make a full circle around 82,96, the point they are turned
    // about.
    const beams = range(12).map((i) =>
      turn(i * 30, '<path d="M82 96 L72 -60 H92z" fill="#fff" opacity=".22"/>', 82, 96),
    );
    // Cuts off what is drawn too large on purpose: the beams reach up to y -60, and the ground is
    // 170 by 180 behind an opening of 140 by 150.
    const window = '<rect x="12" y="12" width="140" height="150" rx="10"/>';
    return paperCard(
      tint(colour, -0.2),
      tint(colour, -0.62),
      inside(
        window,
        `<rect width="170" height="180" fill="${glow('#fffbe0', tint(colour, 0.45), colour)}"/>${stars > 3 ? beams.join('') : ''}`,
      ),
      stars === 5 ? '#fff0a8' : tint(colour, 0.4),
    );
  });

/**
 * Has the size and the corner radius of the window in faceUp, so that it fills the opening when
 * laid over it. Change the two together.
 */
const portrait = (name: string) =>
  picture(140, 150, () =>
    inside('<rect width="140" height="150" rx="10"/>', at(70, 122, drawBust(bodyNamed(name), 'happy', 'low'), 0.74)),
  );

// The home page

const cardBack = at(-CARD.width / 2, -CARD.height / 2, faceDown);
/**
 * The band is drawn after the cards and hides whatever hangs below about y 300. Its edges follow
 * the width, but the cards come in finished coordinates, so the caller must centre them on half
 * the width: 145 for 290, 170 for 340.
 */
const drawOffer = (width: number, cards: string) =>
  picture(width, 430, (w) =>
    [
      circle(w / 2, 160, 170, glow('#fff6cccc', '#ffd98a55', '#ffd98a00')),
      cards,
      `<path d="M18 306 Q${w / 2} 292 ${w - 18} 306 L${w - 10} 416 Q${w / 2} 428 10 416z" fill="${down('#a8323f', '#6b1c40')}" ${line(4.6)}/>`,
      `<path d="M26 314 Q${w / 2} 301 ${w - 26} 314" fill="none" ${line(3, '#f3cb66')}/>`,
    ].join(''),
  );
const one = drawOffer(290, at(145, 160, cardBack, 1.06));
/**
 * Five cards stand for the ten. Each is set 152 above a shared pivot at 170,300 and then turned,
 * from -28 to 28 degrees in steps of 14. The middle one lands at 170,148, the first at about
 * 99,166. Later cards lie over earlier ones.
 */
const ten = drawOffer(
  340,
  range(5)
    .map((i) => at(170, 300, turn((i - 2) * 14, at(0, -152, cardBack, 0.86))))
    .join(''),
);

/**
 * The colour must be written as # and six digits, because two more are appended for its opacity:
 * '#9a62cf' becomes '#9a62cf00', which lets the glow run out without a change of hue.
 */
const lantern = (colour: string) =>
  picture(160, 170, () =>
    [
      circle(80, 76, 78, glow(`${tint(colour, 0.5)}cc`, `${colour}00`)),
      `<path d="M44 16 H116 V28 H44z" fill="#f3cb66" ${line(4)}/>`,
      `<path d="M44 28 Q-6 74 44 122 H116 Q166 74 116 28z" fill="${ball(tint(colour, 0.55), colour, tint(colour, -0.35))}" ${line(5)}/>`,
      `<path d="M62 28 Q34 74 62 122 M98 28 Q126 74 98 122" fill="none" ${line(3, tint(colour, -0.4))} opacity=".5"/>`,
      `<path d="M22 122 H138 L132 160 H28z" fill="${down('#7d3a2c', '#4b1f28')}" ${line(4.4)}/><path d="M30 128 H130" ${line(2.6, '#f3cb66')}/>`,
    ].join(''),
  );

/**
 * Ground and body are cut to the rounded shape, and the two borders follow outside the cut, so
 * that nothing covers them and their outer half is not lost.
 */
const vignette = (ground: string, body: string) =>
  [
    inside('<rect x="3" y="3" width="144" height="170" rx="18"/>', ground + body),
    rect(3, 3, 144, 170, 18, 'none', line(5)),
    rect(7, 7, 136, 162, 14, 'none', line(2.6, '#f3cb66')),
  ].join('');
const warm = `<rect width="150" height="180" fill="${glow('#fffbe0', '#ffd98a', '#e8763c')}"/>`;
/**
 * Three vignettes below one another, 196 apart. The last begins at 392 and its frame ends at 565,
 * just inside the height of 568.
 */
const help = picture(150, 568, () =>
  [
    at(0, 0, vignette(warm, at(75, 88, cardBack, 0.62))),
    at(0, 196, vignette(warm, at(74, 150, house({ width: 90, floors: 2, storey: 40, taper: 26 }), 0.9))),
    at(0, 392, vignette(warm, at(75, 160, drawHero('赵云'), 0.52))),
  ].join(''),
);

// Where expeditions lead

const scene = (paper: Papers, seed: string, body: string) =>
  picture(660, 210, (w, h) =>
    [
      inside(
        `<rect x="4" y="4" width="${w - 8}" height="${h - 12}" rx="26"/>`,
        [
          `<rect width="${w}" height="${h}" fill="${down(paper[4], paper[5])}"/>`,
          circle(430, 110, 150, glow('#ffffffee', `${paper[5]}00`)),
          hills(paper[4], 130, 60, `${seed}1`, '', w, 200),
          hills(paper[3], 172, 36, `${seed}2`, '', w, 200),
          body,
          `<path d="M0 0 H330 Q250 100 330 ${h} H0z" fill="${paper[0]}" opacity=".8"/>`,
          `<path d="M0 0 H300 Q220 100 300 ${h} H0z" fill="${paper[1]}" opacity=".75"/>`,
        ].join(''),
      ),
      rect(4, 4, w - 8, h - 12, 26, 'none', line(7)),
      rect(8, 8, w - 16, h - 20, 22, 'none', line(3, '#f3cb66')),
    ].join(''),
  );
/**
 * Puts his feet at y 196. Who should stand higher is shifted from outside, as the passenger of the
 * fourth scene is by -14 to fit into his boat. A negative width mirrors him so that he faces the
 * others.
 */
const man = (name: string, x: number, size = 0.5, looksLeft = false) =>
  at(x, 196, drawHero(name), looksLeft ? `${-size} ${size}` : size);
/**
 * A thin light stroke on a thicker dark one gives the shaft its outline.
 */
const arrow = turn(-28, `<path d="M0 0 H34" ${line(4)}/><path d="M0 0 H34" ${line(1.8, '#f3e2b0')}/>`);
/**
 * The order decides which number each picture gets. Keep the figures to the right of about x 330,
 * since the scene lays its curtain over the body on the left. The arrows look scattered, but (i *
 * 37) % 60 gives the same heights whenever they are drawn: 34, 71, 48, 85 and so on.
 */
const expeditions = [
  scene(
    ember,
    'e1',
    at(350, 190, tree(1, '#f9b4c4', 3)) +
      at(620, 192, tree(1.1, '#f7a3b8', 5)) +
      man('关羽', 424) +
      man('刘备', 492, 0.54) +
      man('张飞', 560),
  ),
  scene(
    dawn,
    'e2',
    man('张飞', 372, 0.44) + man('刘备', 428, 0.44) + man('关羽', 484, 0.44) + man('吕布', 588, 0.6, true),
  ),
  scene(
    valley,
    'e3',
    at(380, 196, bamboo(0.8, 2)) +
      at(470, 190, house({ width: 96, floors: 1, storey: 50, roof: '#8a6a3a' })) +
      man('诸葛亮', 582, 0.54),
  ),
  scene(
    night,
    'e4',
    at(430, 178, boat, 0.62) +
      at(590, 186, boat, 0.56) +
      at(0, -14, man('诸葛亮', 430, 0.44)) +
      range(9)
        .map((i) => at(372 + i * 30, 34 + ((i * 37) % 60), arrow))
        .join(''),
  ),
  scene(
    ember,
    'e5',
    at(400, 190, boat, 0.5) +
      at(560, 186, boat, 0.66) +
      [372, 420, 530, 580, 630]
        .map((x, i) => at(x, 168 - (i % 2) * 14, flame(palettes.fire, 46 + (i % 3) * 12)))
        .join('') +
      man('周瑜', 486, 0.52),
  ),
];

// Estates

const estate = (body: string) =>
  picture(300, 230, () =>
    [
      `<ellipse cx="150" cy="196" rx="136" ry="24" fill="#12303a" opacity=".35"/><path d="M14 190 Q30 158 96 164 Q160 150 220 164 Q280 160 288 190 Q270 214 150 214 Q30 214 14 190z" fill="${down('#b5d98a', '#6fae72')}" ${line(4.4)}/>`,
      body,
    ].join(''),
  );
/**
 * From a hut to a palace, in the order of their numbers. Within each estate the parts are drawn
 * from back to front: whatever stands lower on the picture comes later, so the main house at 196
 * covers the edges of its wings at 184.
 */
const estates = [
  estate(
    at(150, 190, house({ width: 92, floors: 1, storey: 50, roof: '#b08a4a' })) +
      at(56, 192, tree(0.62, '#7fb85c', 1)) +
      at(240, 194, tent('#d8a04a', 0.5)),
  ),
  estate(
    at(110, 186, house({ width: 96, floors: 1, storey: 48, roof: '#a86a3a' })) +
      at(212, 192, house({ width: 70, floors: 1, storey: 40, roof: '#b08a4a' })) +
      at(40, 194, tree(0.6, '#6fa552', 2)),
  ),
  estate(
    at(80, 184, house({ width: 70, floors: 1, storey: 40, roof: '#3f7a6c' })) +
      at(222, 184, house({ width: 70, floors: 1, storey: 40, roof: '#3f7a6c' })) +
      at(150, 196, house({ width: 100, floors: 2, storey: 44, taper: 28, roof: '#3f7a6c' })),
  ),
  estate(
    at(70, 186, house({ width: 76, floors: 2, storey: 34, taper: 22, roof: '#35598f' })) +
      at(232, 186, house({ width: 76, floors: 2, storey: 34, taper: 22, roof: '#35598f' })) +
      at(150, 198, house({ width: 120, floors: 2, storey: 50, taper: 34, roof: '#35598f' })),
  ),
  estate(
    at(62, 190, house({ width: 72, floors: 2, storey: 34, taper: 20, roof: '#c8402f' })) +
      at(240, 190, house({ width: 72, floors: 2, storey: 34, taper: 20, roof: '#c8402f' })) +
      at(150, 200, house({ width: 136, floors: 3, storey: 42, taper: 34, roof: '#c8402f' })),
  ),
];

/**
 * Sized by the picture it is drawn in, with a margin of 2 so that the outline is not cut off.
 */
const purse = picture(178, 52, (w, h) =>
  rect(2, 2, w - 4, h - 4, 24, '#2a0c2a', `opacity=".86" ${line(2.8, '#f3cb66')}`),
);
/**
 * The glow reaches full transparency at the rim, so no edge of the circle shows.
 */
const spark = picture(40, 40, () => circle(20, 20, 20, glow('#fffbe0', '#ffd98a99', '#ffd98a00')));

/**
 * Keys are the paths by which the pages ask for a skin. The lists passed to named carry no numbers
 * of their own, so their order matters. Large portraits and small heads both run through cast,
 * because heroViews.ts finds the two by the same icon number.
 */
export const pictures: Pictures = {
  [`cn/${folder}/start/title.png`]: title(['灯影群英', 'Lamplight Heroes'], 620, 150),
  [`${folder}/home/img_help.png`]: help,
  [`${folder}/home/oneBtn.png`]: one,
  [`${folder}/home/tenBtn.png`]: ten,
  [`${folder}/home/bagBtn.png`]: lantern('#9a62cf'),
  [`${folder}/home/expeditionBtn.png`]: lantern('#4a8fd6'),
  [`${folder}/home/manorBtn.png`]: lantern('#4fa56a'),
  [`${folder}/home/chapterBtn.png`]: lantern('#e8563c'),
  [`${folder}/common/img_purse.png`]: purse,
  [`${folder}/common/img_spark.png`]: spark,
  [`${folder}/common/img_coin.png`]: picture(100, 100, () => things.coin('#d8843c')),
  [`${folder}/common/img_gold.png`]: picture(100, 100, () => things.ingot('#f5b82e')),
  [`${folder}/common/img_card_null.png`]: picture(CARD.width, CARD.height, () => faceDown),
  ...named(
    'common/img_card_bg',
    range(5).map((i) => faceUp(i + 1)),
  ),
  ...named(
    'hero/big-hero-',
    cast.map(([name]) => portrait(name)),
  ),
  ...named(
    'hero/hero-',
    cast.map(([name]) => picture(92, 92, () => headOf(bodyNamed(name), 92))),
  ),
  ...named('expedition/img_item_bg', expeditions),
  ...named('manor/img_item_', estates),
};
