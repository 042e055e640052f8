/*
 * Draws the pictures of the draw event in code: the banner, the stand with its curtain and dais,
 * the stone figure for an empty stand, and the round icon.
 */
import {
  at,
  banner,
  carved,
  down,
  drawHero,
  glow,
  goldDown,
  line,
  medallion,
  type Pictures,
  picture,
  rect,
  text,
  things,
} from '../../../../art/draw';

/**
 * Must equal the stand's size in the panel's scene. The dais sits around y 302, and the scene puts
 * the hero's feet at 300, so moving one means moving the other.
 */
const [WIDTH, HEIGHT] = [204, 380];

/** A niche with a curtain, and a dais for whoever comes. */
const stand = () =>
  [
    rect(2, 2, WIDTH - 4, HEIGHT - 4, 18, goldDown, line(4.4)),
    rect(10, 10, WIDTH - 20, HEIGHT - 20, 12, glow('#ffe9b0', '#c8603a', '#7a2a20', '#45130f'), line(3.4)),
    `<path d="M12 56 Q58 92 ${WIDTH / 2} 62 Q${WIDTH - 58} 92 ${WIDTH - 12} 56 V22 Q${WIDTH - 12} 12 ${WIDTH - 22} 12 H22 Q12 12 12 22z" fill="${down('#f7ead0', '#e8cf9a')}" ${line(3.6)}/>`,
    `<ellipse cx="${WIDTH / 2}" cy="312" rx="84" ry="20" fill="${down('#8a5cc0', '#553080')}" ${line(4)}/><ellipse cx="${WIDTH / 2}" cy="304" rx="84" ry="19" fill="${goldDown}" ${line(4)}/><ellipse cx="${WIDTH / 2}" cy="302" rx="68" ry="13" fill="${down('#a8783c', '#e8c070')}"/>`,
  ].join('');

/** Somebody whom nobody knows yet, in stone. */
const nobody = () =>
  at(85, 214, carved('#a08a7a', drawHero('赵云', { shadow: false })), 0.76) +
  text(88, 126, '?', { size: 84, fill: '#ffe07a', stroke: '#2b1d1a', width: 12 });

/**
 * The sizes match those in the scene: the banner's 632 is the panel's width of 704 less 72.
 */
export const pictures: Pictures = {
  'qianchou/banner.jpg': banner('arena', { hero: '吕布', width: 632, height: 180, light: 'dusk' }),
  'qianchou/stand.png': picture(WIDTH, HEIGHT, stand),
  'qianchou/nobody.png': picture(170, 220, nobody),
  'yunying/main/276.png': medallion(things.scroll('#8a5cc0', '#ffc53a'), '#c8402f'),
};
