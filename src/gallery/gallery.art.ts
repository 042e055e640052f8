// Drawings to copy from. `npm run art -- gallery` shows them.
import {
  appear,
  at,
  ball,
  banner,
  breathe,
  drawHero,
  during,
  type Figures,
  figure,
  flash,
  halo,
  line,
  loop,
  medallion,
  once,
  type Pictures,
  palettes,
  scatter,
  shake,
  shining,
  spark,
  stoneLion,
  things,
  throne,
  title,
  view,
} from '../../art/draw';

export const pictures: Pictures = {
  'gallery/forge.jpg': view('forge', { things: [[0.66, 0.22, drawHero('黄忠')]] }),
  'gallery/guild.jpg': view('hall', {
    tone: 'red',
    things: [
      [0.5, 0.06, throne('gold')],
      [0.2, 0.2, stoneLion],
      [0.8, 0.2, stoneLion],
    ],
  }),
  'gallery/event.jpg': banner('market', { hero: '小乔', light: 'dusk' }),
  'gallery/event.png': medallion(things.gift('#d8432f', '#ffc53a'), '#3f9c7f'),
  'cn/gallery/event.png': title(['限时特惠', 'Limited offer']),
};

const egg = (colour: string) =>
  `<path d="M0 -190 Q88 -170 92 -78 Q92 0 0 2 Q-92 0 -92 -78 Q-88 -170 0 -190z" fill="${ball('#ffffff', colour)}" ${line(7)}/>`;
const middle = { y: -90 };

export const figures: Figures = {
  'gallery/sword': () => shining(at(-150, -150, things.sword('#c8402f', '#ffc53a'), 3), palettes.fire, 170),
  'gallery/egg': () =>
    figure(
      {
        light: halo(palettes.ice, 180),
        egg: egg('#8fd4ff'),
        bird: at(-70, -150, things.bell('#ffd45a', '#e2452a'), 1.4),
        spark: spark(palettes.ice, 24),
      },
      {
        idle: loop(1900, breathe('light', middle), shake('egg', 3)),
        open: once(
          1400,
          during(0, 800, shake('egg', 12)),
          during(800, 1400, flash('light', middle), appear('bird'), scatter('spark', 10, 200, middle)),
        ),
      },
    ),
};
