import {
  at,
  box,
  button,
  dailyGift,
  dialog,
  image,
  inset,
  mark,
  middle,
  note,
  piece,
  plate,
  rewardRows,
  scene,
  stamp,
  story,
  text,
} from '../../../gamekit/kit';

// Pages of the hub of privileges: 618 by 832.
const WIDTH = 618;
const HEIGHT = 832;
const TOP = 250;
const BAR = 138;

interface Look {
  /** Some funds bring it with each season. */
  ground?: string;
  title: string;
  /** How the rewards are earned. */
  rule?: string;
  /** There is no more to say about it. */
  isPlain?: boolean;
}

/** A fund: what it pays back, and what for; below it the button that buys it. */
const fundPage = ({ ground = '', title, rule = '', isPlain }: Look) =>
  box(
    { width: WIDTH, height: HEIGHT },
    // It ends where the board covers it.
    box(
      { width: WIDTH, height: TOP + 20, clip: true },
      image({ name: 'ground', skin: ground, width: WIDTH, height: HEIGHT }),
    ),
    image({ skin: `cn/superfund/${title}.png`, ...at(6, 8, 360, 94) }),
    mark({ name: 'txtWorth', ...at(14, 104, 350, 50), ...middle, fontSize: 32, color: '#ffe07a', stroke: 7 }),
    piece('common/toast.png', { ...at(-26, 152, 440, 84), visible: !isPlain }),
    story({
      name: 'txtDesc',
      ...at(14, 154, 360, 80),
      color: '#fff6dc',
      stroke: 5,
      strokeColor: '#3b2118',
      fontSize: 20,
      leading: 4,
      ...middle,
    }),
    inset(4, TOP, WIDTH - 8, HEIGHT - TOP - 4),
    rewardRows('tasks', { x: 12, y: TOP + 8, width: WIDTH - 24, height: HEIGHT - TOP - BAR - 12 }),
    note({ text: rule, ...at(20, HEIGHT - BAR, WIDTH - 40, 34), ...middle, fontSize: 20 }),
    plate({ name: 'exp', tone: 'red', ...at(12, HEIGHT - 84, 156, 38) }),
    button({ name: 'btnCharge', ...at((WIDTH - 250) / 2, HEIGHT - 100, 250, 76) }),
    stamp({ name: 'done', label: '已购买', x: WIDTH / 2, y: HEIGHT - 62, scale: 1.2 }),
    dailyGift('btnReward', { label: '全民福利', x: 488, y: HEIGHT - 130 }),
  );

const byLevel = '购买基金后可领取对应等级奖励';
const ground = (name: string) => `superfund/${name}.jpg`;

export const FundPanelScene = scene(
  'yuying/tequan/fund/FundPanel',
  fundPage({ ground: ground('ingots'), title: 'ingots', rule: byLevel }),
);
export const GodFundPanelScene = scene(
  'yuying/tequan/godfund/GodFundPanel',
  fundPage({ ground: ground('gods'), title: 'gods', rule: byLevel }),
);
export const Superfund1PanelScene = scene(
  'yuying/superfund/Superfund1Panel',
  fundPage({ ground: ground('supreme1'), title: 'supreme1' }),
);
export const Superfund2PanelScene = scene(
  'yuying/superfund/Superfund2Panel',
  fundPage({ ground: ground('supreme2'), title: 'supreme2' }),
);
export const SaodangFundPanelScene = scene(
  'yuying/superfund/saodang/SaodangFundPanel',
  fundPage({ title: 'sweeps', rule: '购买基金后达标可获得对应奖励', isPlain: true }),
);

const DIALOG = 680;

export const SuperfundRewardPanelScene = scene(
  'yuying/superfund/SuperfundRewardPanel',
  dialog(
    '全民福利',
    DIALOG,
    980,
    image({ skin: 'superfund/everybody.jpg', ...at(40, 62, DIALOG - 80, 190) }),
    piece('common/toast.png', at(30, 88, 440, 90)),
    mark({ text: '跨服狂欢 共享豪礼', ...at(60, 84, 380, 48), ...middle, fontSize: 32, color: '#ffe07a', stroke: 7 }),
    mark({ text: '购买玩家越多，奖励越多！', ...at(60, 134, 380, 36), ...middle }),
    mark({ name: 'txtEnd', ...at(60, 196, 380, 36), ...middle, color: '#9dffc4' }),
    text({ name: 'txtCount', ...at(50, 262, DIALOG - 100, 40), ...middle, fontSize: 26 }),
    inset(32, 306, DIALOG - 64, 632),
    rewardRows('tasks', { x: 40, y: 314, width: DIALOG - 80, height: 616 }),
  ),
);

export type FundScene = typeof FundPanelScene;
