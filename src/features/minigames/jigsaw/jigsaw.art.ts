/*
 * Draws every picture of the jigsaw for both of its sets. A `Look` holds what differs between
 * them, colours and scenes, and `picturesOf` turns it into drawings under the file names that the
 * pages ask for through JigsawPaths. Sizes and offsets repeat those of the two layouts, so a part
 * moved there has to be moved here too.
 */
import {
  at,
  bamboo,
  circle,
  down,
  drawHero,
  each,
  edge,
  fade,
  fromTo,
  goldDown,
  house,
  line,
  lotus,
  type Pictures,
  picture,
  range,
  rect,
  things,
  tint,
  tree,
  view,
} from '../../../../art/draw';
import { MAP, PICTURE, sets, TRAY } from './puzzle';

/**
 * Taller than the stage of 1280, so that a centred ground reaches 240 beyond it above and below.
 */
const HEIGHT = 1760;
/** The stage in the middle of its ground. */
const TOP = (HEIGHT - 1280) / 2;
const { width: WIDE, height: HIGH } = PICTURE;

/**
 * The horizon is only a default that `how` may replace; width and height come last and cannot be
 * replaced, since the pieces are cut for pictures of this size.
 */
const painting = (place: Parameters<typeof view>[0], how: Parameters<typeof view>[1]) =>
  view(place, { horizon: 0.5, ...how, width: WIDE, height: HIGH });
/**
 * One height for all heroes, so that those in the same painting stand on one line.
 */
const who = (name: string, x: number, size = 2.5) => [x, 0.86, drawHero(name), size] as const;

type Drawing = ReturnType<typeof picture>;

/**
 * What one set has of its own.
 */
interface Look {
  /** Lacquer and silk of the workshop. */
  main: string;
  silk: string;
  /**
   * Ground of the town tab.
   */
  town: Drawing;
  /**
   * Ground of the levels and of the hall of fame.
   */
  room: Drawing;
  /**
   * In the order of the levels: level 1 is at index 0.
   */
  pictures: readonly Drawing[];
}
/**
 * The keys are those of `sets`, so a set without a look doesn't compile.
 */
const looks: Readonly<Record<keyof typeof sets, Look>> = {
  ptyx: {
    main: '#2f7f8a',
    silk: '#3f6f86',
    town: view('garden', {
      light: 'day',
      height: HEIGHT,
      things: [
        [0.16, 0.3, tree(1.2, '#f3a6bf', 3)],
        [0.72, 0.34, drawHero('貂蝉'), 1.2],
        [0.36, 0.42, drawHero('诸葛亮'), 1.2],
      ],
    }),
    room: view('study', { light: 'day', height: HEIGHT, tone: 'jade' }),
    pictures: [
      painting('garden', { light: 'dawn', things: [who('貂蝉', 0.28), who('小乔', 0.72)] }),
      painting('river', { light: 'day', things: [who('诸葛亮', 0.24), [0.72, 0.7, lotus(3)]] }),
      painting('market', { light: 'dusk', things: [who('刘备', 0.2), who('关羽', 0.5), who('张飞', 0.8)] }),
      painting('mountain', { light: 'autumn', things: [who('赵云', 0.5), [0.1, 0.6, tree(2.6, '#e8782c', 4)]] }),
    ],
  },
  ptyx2: {
    main: '#a8452a',
    silk: '#8a4a3c',
    town: view('market', {
      light: 'dusk',
      height: HEIGHT,
      things: [
        [0.24, 0.36, drawHero('孙尚香'), 1.2],
        [0.7, 0.4, drawHero('周瑜'), 1.2],
      ],
    }),
    room: view('treasure', { light: 'dusk', height: HEIGHT, tone: 'red' }),
    pictures: [
      painting('farm', { light: 'day', things: [who('张飞', 0.3), [0.74, 0.7, house({ width: 200 }), 1.6]] }),
      painting('heaven', { light: 'day', things: [who('周瑜', 0.3), who('孙尚香', 0.7)] }),
      painting('forest', { light: 'autumn', things: [who('黄忠', 0.5), [0.12, 0.7, bamboo(2.6)]] }),
      painting('arena', { light: 'dusk', things: [who('吕布', 0.25), who('曹操', 0.75)] }),
    ],
  },
};

/**
 * The coin is drawn to a measure of 100, so 48 scales it by 0.48 and 64 by 0.64.
 */
const coin = (size: number) => picture(size, size, () => at(0, 0, things.coin('#ffc53a'), size / 100));

/** A hanging scroll where the picture belongs, and a tray for its pieces. */
const workshop = ({ main, silk }: Look) =>
  picture(720, HEIGHT, (w, h) => {
    // Positions on the stage moved down by `TOP`: the frame, at 216 in the layout, comes to 240 +
    // 216 = 456, and the tray to 896.
    const [frame, tray] = [TOP + 216, TOP + 656];
    // Later shapes cover earlier ones: silk, its pattern of rings, the scroll with its two rods,
    // then the tray. Odd rows of rings are shifted by 48, half their distance; the last of the 15
    // rows lies at 14 * 120 + 40 = 1720, still within 1760.
    return [
      `<rect width="${w}" height="${h}" fill="${down(tint(silk, 0.12), silk, tint(silk, -0.25))}"/>`,
      range(15 * 8)
        .map((i) =>
          circle(
            (i % 8) * 96 + (Math.floor(i / 8) % 2) * 48,
            Math.floor(i / 8) * 120 + 40,
            40,
            'none',
            `${line(3, tint(silk, 0.25))} opacity=".35"`,
          ),
        )
        .join(''),
      rect(34, frame - 18, w - 68, HIGH + 36, 6, down('#fdf3d8', '#f0dcae'), line(5)),
      [frame - 34, frame + HIGH + 12].map((y) => rect(14, y, w - 28, 24, 12, goldDown, line(5))).join(''),
      rect(26, tray - 16, w - 52, MAP.height - TRAY.y + 12, 26, down(tint(main, 0.1), tint(main, -0.2)), line(6)),
      rect(38, tray - 4, w - 76, MAP.height - TRAY.y - 12, 18, down('#fff2d4', '#ecd4a0'), line(4, '#f0c65a')),
    ].join('');
  });

/**
 * The rods come last to cover the ends of the paper. The second stands at 420 - 38 = 382 and ends
 * at 412, as far from the right edge as the first is from the left.
 */
const scrollTitle = picture(420, 110, (w) =>
  [
    rect(24, 12, w - 48, 84, 4, down('#fff6dc', '#f0dcae'), line(5)),
    rect(40, 22, w - 80, 64, 2, 'none', line(2.4, '#c89a4a')),
    [8, w - 38].map((x) => rect(x, 2, 30, 104, 14, goldDown, line(5))).join(''),
  ].join(''),
);

/** A frame on the wall; nobody sees yet what hangs in a locked one. */
const card = (state: 'open' | 'chosen' | 'locked') =>
  picture(292, 196, (w, h) => {
    const rim = { open: '#b57a3c', chosen: '#ffc53a', locked: '#8d857b' }[state];
    // The dark hollow at 16, 14 measures 292 - 32 = 260 by 112, exactly the window of a level
    // button, where the painting is hung. In a locked card that window is hidden, and the chest
    // drawn here shows instead.
    return [
      rect(4, 8, w - 8, h - 12, 18, tint(rim, -0.5), line(5)),
      rect(4, 4, w - 8, h - 14, 18, down(tint(rim, 0.35), rim), line(5)),
      rect(16, 14, w - 32, 112, 8, down('#6a645c', '#4a453e')),
      state === 'locked' ? at(w / 2 - 38, 28, things.chest('#b8b0a4', '#b8b0a4'), 0.76) : '',
      rect(16, 14, w - 32, 112, 8, 'none', line(4)),
      rect(16, 132, w - 32, 46, 8, '#fff2d4', line(3)),
      state === 'chosen' ? at(w - 66, 4, things.feather('#e8432f', '#ffc53a'), 0.62) : '',
    ].join('');
  });

const tabs = [house({ width: 96, floors: 2, storey: 34, taper: 26 }), '', ''];
/**
 * The signs of town, levels and ranking, in the order of the tabs; the map alone takes its colour
 * from the set.
 */
const tabSign = (i: number, { main }: Look) =>
  [
    at(108, 84, tabs[0]!, 0.62),
    at(72, 14, things.map('#ffe0a0', main), 0.74),
    at(72, 14, things.crown('#ffc53a', '#ffc53a'), 0.74),
  ][i]!;
/**
 * Both states have the same shape, so a tab doesn't jump when it is selected; it turns gold and
 * its sign loses the slight fading.
 */
const tab = (i: number, look: Look, isOn: boolean) =>
  picture(216, 136, (w, h) =>
    [
      rect(4, 6, w - 8, h - 10, 24, tint(look.main, -0.6), line(5)),
      rect(4, 4, w - 8, h - 16, 24, isOn ? goldDown : down(tint(look.main, 0.3), look.main), line(5)),
      edge(12, 12, w - 24, h - 32, 18, isOn ? '#fff6cf' : tint(look.main, 0.45), 3),
      isOn ? tabSign(i, look) : fade(0.85, tabSign(i, look)),
    ].join(''),
  );

/**
 * For places 1 to 4; the fifth row of the hall of fame shares the last one.
 */
const medals = ['#ffc53a', '#cfd8e2', '#d99a5c', '#a8c4b0'];

/**
 * Every name must be one that the pages build. For the tabs, i = 1 gives 7 at rest and 10 when
 * selected, the same sum as in ChoLvScene. Coins are drawn twice because each page takes its own
 * from its own folder.
 */
const picturesOf = (folder: string, look: Look): Pictures => ({
  [`${folder}/Main/qwete-12.jpg`]: look.town,
  [`${folder}/Main/qwete-22.jpg`]: look.room,
  [`${folder}/Main/qwete-1.png`]: coin(48),
  [`${folder}/Main/qwete-2.png`]: card('open'),
  [`${folder}/Main/qwete-3.png`]: card('chosen'),
  [`${folder}/Main/qwete-4.png`]: card('locked'),
  [`${folder}/Main/qwete-5.png`]: scrollTitle,
  ...Object.fromEntries(
    range(3).flatMap((i) => [
      [`${folder}/Main/qwete-${6 + i}.png`, tab(i, look, false)],
      [`${folder}/Main/qwete-${9 + i}.png`, tab(i, look, true)],
    ]),
  ),
  ...each(`${folder}/Main/place*.png`, fromTo(1, 4), (place) =>
    picture(60, 60, () => at(0, 0, things.coin(medals[place - 1]!), 0.6)),
  ),
  [`${folder}/Game/bg.jpg`]: workshop(look),
  [`${folder}/Game/coin.png`]: coin(64),
  ...each(`${folder}/Game/cha*.jpg`, fromTo(1, 4), (level) => look.pictures[level - 1]!),
});

export const pictures: Pictures = {
  ...picturesOf(sets.ptyx, looks.ptyx),
  ...picturesOf(sets.ptyx2, looks.ptyx2),
};
