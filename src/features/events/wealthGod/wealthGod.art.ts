import {
  at,
  circle,
  down,
  eventView,
  glow,
  goldDown,
  line,
  medallion,
  type Pictures,
  picture,
  range,
  things,
  title,
} from '../../../../art/draw';

const WIDTH = 660;
const HEIGHT = 540;
/** Of the table's top, and of the plate on it. */
const TOP = 236;
const MIDDLE = WIDTH / 2;

const candle = (x: number) =>
  at(
    x,
    TOP + 14,
    `${circle(0, -108, 64, glow('#ffdf8aaa', '#ffb04a00'))}<path d="M-16 0 L-9 -14 H9 L16 0z" fill="${goldDown}" ${line(4)}/><path d="M-10 -14 V-78 H10 V-14z" fill="${down('#e8503c', '#a3241a')}" ${line(4)}/><path d="M0 -112 q14 18 0 32 q-14 -14 0 -32z" fill="#ffc53a" ${line(3.4)}/><path d="M0 -98 q5 8 0 14 q-5 -6 0 -14z" fill="#fff6d0"/>`,
  );

const heap = (x: number, size: number) =>
  at(
    x,
    TOP - 34,
    [
      [-58, 0],
      [2, 4],
      [-28, -40],
    ]
      .map(([left, top]) => at(left!, top!, things.ingot('#ffc53a'), 0.62))
      .join(''),
    size,
  );

/** A table with candles and ingots, and a golden plate for what is offered. */
const altar = () => {
  const tassels = range(11).map(
    (i) => `<path d="M${60 + i * 54} 320 q0 26 -9 34 h18 q-9 -8 -9 -34z" fill="#ffc53a" ${line(3)}/>`,
  );
  const cloud = (x: number, turned: number) =>
    `<path d="M${x} 440 q${turned * 34} -44 ${turned * 74} -12 q${turned * 30} 30 ${turned * -8} 34 q${turned * -26} -4 ${turned * -12} -20" fill="none" ${line(6, '#f3cb66')}/>`;
  return [
    `<path d="M40 ${TOP + 40} H${WIDTH - 40} L${WIDTH - 16} ${HEIGHT - 10} Q${MIDDLE} ${HEIGHT + 8} 16 ${HEIGHT - 10}z" fill="${down('#d8382c', '#a8241c', '#7c1a14')}" ${line(5)}/>`,
    cloud(70, 1),
    cloud(WIDTH - 70, -1),
    `<path d="M36 ${TOP + 36} H${WIDTH - 36} L${WIDTH - 30} 322 H30z" fill="${goldDown}" ${line(4.6)}/>`,
    tassels.join(''),
    `<path d="M70 ${TOP - 22} H${WIDTH - 70} L${WIDTH - 20} ${TOP + 46} H20z" fill="${down('#b5633a', '#7d3d20')}" ${line(5)}/>`,
    `<path d="M84 ${TOP - 12} H${WIDTH - 84}" ${line(4, '#e0a066')}/>`,
    candle(104),
    candle(WIDTH - 104),
    heap(186, 1),
    heap(WIDTH - 150, 1),
    circle(MIDDLE, TOP - 50, 170, glow('#fff6d0ee', '#ffe08a66', '#ffe08a00')),
    `<path d="M${MIDDLE - 44} ${TOP + 30} L${MIDDLE - 18} ${TOP - 4} H${MIDDLE + 18} L${MIDDLE + 44} ${TOP + 30}z" fill="${goldDown}" ${line(4.6)}/>`,
    `<ellipse cx="${MIDDLE}" cy="${TOP - 8}" rx="112" ry="30" fill="${down('#fff3b8', '#ffc53a', '#c98a1c')}" ${line(5)}/><ellipse cx="${MIDDLE}" cy="${TOP - 13}" rx="88" ry="20" fill="${down('#c98a1c', '#ffd76c')}" ${line(3)}/>`,
  ].join('');
};

export const pictures: Pictures = {
  'caishen/tjcs_bg_tjcs.jpg': eventView('treasure', { hero: '财神', light: 'dusk', tone: 'red' }),
  'caishen/BG_caishenrenwu.jpg': eventView('altar', { hero: '财神', light: 'dawn', tone: 'gold' }),
  'caishen/altar.png': picture(WIDTH, HEIGHT, altar),
  'cn/caishen/prayer.png': title(['财神祈福', 'God of wealth']),
  'cn/caishen/prizes.png': title(['财神大奖', 'Great prizes']),
  'yunying/sub/232.png': medallion(things.ingot('#ffc53a'), '#c8402f'),
  'yunying/sub/234.png': medallion(things.hammer('#ffc53a', '#d8432f'), '#8a5cc0'),
  'yunying/main/409.png': medallion(things.sack('#d8432f', '#ffc53a'), '#b8452f'),
};
