import {
  at,
  box,
  footBar,
  freesPicture,
  image,
  mark,
  type Part,
  plainButton,
  press,
  scene,
  scrollPanel,
  signButton,
  smallButton,
  storyTitle,
  titleBar,
} from '../../../gamekit/kit';
import { BAR, GATE } from './sizes';

const line = <const N extends string>(name: N, y: number, width: number, text = '') =>
  mark({ name, text, x: 30, y, width, height: 30, valign: 'middle', fontSize: 20 });

const TITLE = { ...at(28, 16, 330, 52), valign: 'middle', fontSize: 38 } as const;

/** A contest that can be entered: its picture, its name, and what there is to say of it. */
const gate = <const N extends string, const C extends Part[]>(name: N, picture: string, ...written: C) =>
  plainButton(
    { name, skin: `arenaHall/${picture}.png`, width: GATE.width, height: GATE.height },
    press({ downscale: 1.02 }),
    ...written,
  );

/** Beside that, another way. */
const way = <const N extends string>(name: N, label: string) =>
  smallButton({ name, label, tone: 'gold', x: GATE.width - 152, y: GATE.height - 78 });

const place = { width: GATE.width, height: GATE.height };

export const JingJiDoorScene = scene(
  'jingji/JingJiDoor',
  box(
    { left: 0, right: 0, top: 0, bottom: 0, solid: true },
    image({ skin: 'jingji/door/bg_jjc.jpg', centerY: 0, width: 720, height: 1575 }, freesPicture()),
    scrollPanel(
      { name: 'listPanel', left: (720 - GATE.width) / 2, width: GATE.width, top: BAR.top, bottom: BAR.bottom },
      box(
        { name: 'boxQy', ...place },
        gate(
          'btnQy',
          'league',
          storyTitle({ text: '群英联赛', ...TITLE }),
          line('txtQyRank', 74, 360),
          line('txtQyZdl', 104, 360),
          line('txtQyDesc', 138, 480, '每天21点邮件发放每日奖励'),
        ),
        way('btnShop', '兑换'),
      ),
      box(
        { name: 'boxWz', ...place },
        gate(
          'btnWz',
          'thrones',
          storyTitle({ text: '王者争霸', ...TITLE }),
          line('txtWzDesc', 138, 480, '挑战成功获得酷炫称号'),
        ),
      ),
      box(
        { name: 'boxJzsl', ...place },
        gate('btnJz', 'trial', storyTitle({ text: '君主试炼', ...TITLE }), line('txtJzDesc', 138, 480)),
        way('btnJzslRank', '排行'),
      ),
      box(
        { name: 'boxZd', ...place },
        gate(
          'btnZd',
          'teams',
          storyTitle({ text: '组队竞技', ...TITLE }),
          line('txtZdRank', 74, 360),
          line('txtZdZdL', 104, 360),
          line('txtZdDesc', 138, 480),
        ),
        way('btnZdRank', '排行'),
      ),
      box(
        { name: 'boxDfzz', ...place },
        gate('btnDfzz', 'peak', storyTitle({ text: '巅峰之战', ...TITLE }), line('txtDfzzDesc', 138, 480)),
        way('btnDfzzRank', '排行'),
      ),
      box(
        { name: 'boxCy', ...place },
        gate('btnCy', 'grain', storyTitle({ text: '漕运争锋', ...TITLE }), line('txtCyDesc', 138, 480)),
        way('btnCyRank', '排行'),
      ),
      box(
        { name: 'boxLm', ...place },
        gate('btnLm', 'lair', storyTitle({ text: '龙脉争夺', ...TITLE }), line('txtLmDesc', 138, 480)),
        way('btnLmReward', '奖励'),
      ),
      box(
        { name: 'boxFish', ...place },
        gate('btnFish', 'fishing', storyTitle({ text: '渔场', ...TITLE }), line('txtFishDesc', 138, 480)),
        way('btnFishReward', '奖励'),
      ),
    ),
    titleBar(),
    storyTitle({ text: '竞技场', ...at(160, 14, 400, 60), align: 'center', valign: 'middle', fontSize: 40 }),
    footBar(112),
    signButton('back', { name: 'btnBack', left: 24, bottom: 24 }),
  ),
);
