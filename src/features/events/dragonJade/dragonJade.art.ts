import {
  at,
  blur,
  circle,
  curls,
  down,
  each,
  eventView,
  glow,
  goldDown,
  line,
  medallion,
  type Pictures,
  picture,
  range,
  star,
  things,
  title,
  turn,
  view,
} from '../../../../art/draw';

const RING = 212;
const MIDDLE = RING / 2;

/** Eight signs around a light that turns. */
const ring = () => {
  const trigram = (i: number) =>
    turn(
      i * 45,
      range(3)
        .map((row) => {
          const y = 13 + row * 7;
          return (i >> row) & 1
            ? `<path d="M${MIDDLE - 13} ${y} h26" ${line(4, '#fff6c0')}/>`
            : `<path d="M${MIDDLE - 13} ${y} h10 M${MIDDLE + 3} ${y} h10" ${line(4, '#fff6c0')}/>`;
        })
        .join(''),
      MIDDLE,
      MIDDLE,
    );
  return [
    circle(MIDDLE, MIDDLE, 96, 'none', `stroke="#ffb03a" stroke-width="14" opacity=".5" ${blur(6)}`),
    circle(MIDDLE, MIDDLE, 100, 'none', line(4, '#ffd45a')),
    circle(MIDDLE, MIDDLE, 72, 'none', line(3, '#ffd45a')),
    range(8).map(trigram).join(''),
  ].join('');
};

/** Two plates of jade on a table of stone, and an arrow of gold between them. */
const altar = () => {
  const plateAt = (x: number) =>
    [
      `<ellipse cx="${x}" cy="132" rx="132" ry="114" fill="#1a0d06" opacity=".3"/>`,
      circle(x, 122, 116, goldDown, line(5)),
      circle(x, 122, 104, glow('#5fc8a0', '#2f7a5e', '#17483c'), line(4)),
      circle(x, 122, 80, 'none', line(3, '#8fe0c0')),
      range(8)
        .map((i) => turn(i * 45, `<path d="${star(x, 30, 8, 4, 4)}" fill="${goldDown}" ${line(2.4)}/>`, x, 122))
        .join(''),
    ].join('');
  return [
    `<path d="M40 120 H640 L672 226 Q340 268 8 226z" fill="${down('#8a7a8c', '#5f5268', '#3b3346')}" ${line(5.6)}/>`,
    `<path d="M22 206 Q340 246 658 206" fill="none" ${line(4.6, '#f3cb66')}/>`,
    at(340, 206, curls('#ffd76c'), 1),
    plateAt(150),
    plateAt(530),
    `<path d="M278 108 H364 V84 L412 124 L364 164 V140 H278z" fill="${goldDown}" ${line(5)}/>`,
  ].join('');
};

const generals: Readonly<Record<number, { hero: string; colour: string }>> = {
  114: { hero: '关羽', colour: '#3f9c5f' },
  3085: { hero: '赵云', colour: '#3f7fb5' },
  4306: { hero: '周瑜', colour: '#3f5f9c' },
  4406: { hero: '貂蝉', colour: '#8a5cc0' },
};
const pages = Object.keys(generals).map(Number);
const places = { 114: 'hall', 3085: 'altar', 4306: 'river', 4406: 'heaven' } as const;

export const pictures: Pictures = {
  'longyu/ground.jpg': view('cave', { width: 720, height: 1200, light: 'spirit', horizon: 0.42 }),
  'longyu/altar.png': picture(680, 270, altar),
  'longyu/ring.png': picture(RING, RING, ring),
  'cn/longyu/gear.png': title(['龙玉置换', 'Dragon jade']),
  'dragonTreasure/ggcs_bg_mjdh.jpg': eventView('altar', { hero: '大乔', light: 'spirit', tone: 'blue' }),
  'cn/dragonTreasure/226.png': title(['龙宫兑换', 'Sea shop']),
  ...each('dragonTreasure/general_*.jpg', pages, (id) =>
    view(places[id as keyof typeof places], { width: 720, height: 1200, light: 'dusk', horizon: 0.44, tone: 'red' }),
  ),
  ...each('cn/dragonTreasure/*.png', pages, () => title(['名将豪礼', 'Great general'])),
  ...each('yunying/sub/*.png', pages, (id) => medallion(things.helmet('#ffc53a', '#d8432f'), generals[id]!.colour)),
  'yunying/sub/116.png': medallion(things.sword('#c8402f', '#ffc53a'), '#3f9c7f'),
  'yunying/sub/226.png': medallion(things.coins('#4f9fe0', '#ffc53a'), '#553080'),
};
