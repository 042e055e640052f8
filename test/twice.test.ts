// On a slow line the player taps again, news come in between, and nothing is done or paid for twice.
import { beforeAll, expect, test } from 'vitest';
import { playerOf } from '../practice/frame';
import { connection } from '../practice/frame/server';
import { startGame } from './game';
import { controlAt, isHeard, tap } from './screen';
import { step } from './time';
import { lookAt, shotViews, type View } from './views';

const LATE = 2000;
const OPENING = 250;

let views: Map<string, View>;
beforeAll(async () => {
  views = new Map((await shotViews(() => {})).map((view) => [view.name, view]));
});

async function begin(view: string) {
  const game = await startGame();
  await lookAt(views.get(view)!);
  await step(OPENING);
  return game;
}

/** Some have to be agreed to. */
async function press(controls: string) {
  for (const control of controls.split(' ')) {
    if (isHeard(control)) tap(control);
    await step(OPENING);
  }
}

const deeds: readonly [view: string, controls: string, request: string][] = [
  ['naming', 'btnConfirm', 'CG_ROLE_CHANGE_NAME'],
  ['wishesAdvanced', 'btnRefresh', 'CG_ZHUANPAN_REFRESH'],
  ['wishes', 'btnOne.press', 'CG_ZHUANPAN_GET_REWARD'],
  ['crystalRises', 'btnUp btnConfirm', 'CG_SHUIJING_UPLV_DO'],
  ['smithyCraft', 'btnHecheng', 'CG_EQUIP_HECHENG_DO'],
  ['drill', 'btnOnekey', 'CG_DRILL_SAODANG'],
  ['sweep', 'btnSd', 'CG_BATTLE_MOPUP_FIGHT'],
  ['fieldHelp', 'own[0].btnDo btnConfirm', 'CG_GARDEN_BATTLE_HELP_SEND_DO'],
  ['caveFoes', 'btnFight', 'CG_COMBAT_BEGIN'],
  ['goddessOfBlessings', 'btnLife', 'CG_DRILL_OPER_BUFF'],
  ['dailyBuy', 'btnBuy', 'CG_COPY_BUY_CHALLENGE_CNT'],
  ['guildDungeonBuying', 'btnBuy', 'CG_UNION_COPY_BUY_CNT'],
  ['fief', 'btnGet', 'CG_GARDEN_GET_ALL_OUT'],
  ['grainAltar', 'offerings0.btnOffer', 'CG_CAOYUN_JITAN_DO'],
  ['grainSend', 'list[0].btnSend btnConfirm', 'CG_CAOYUN_YUNSHU_DO'],
  ['eggs', 'btnRefresh', 'CG_ABS_ACT_REFRESH_EGG'],
  ['craftShop', 'daily', 'CG_ABS_ACT_GET'],
  ['wealthPrizes', 'slots0.buy.press', 'CG_ABS_ACT_CAISHEN_TASK_DH'],
  ['sevenTargetPacks', 'packs[0].buy.press', 'CG_SEVENDAYTARGET_LIBAO_BUY'],
  ['runeOffer', 'buttons0 btnConfirm', 'CG_SHOP_BUY'],
];

test.each(deeds)('%s: %s', async (view, controls, request) => {
  const game = await begin(view);
  const requests = () => game.sent.filter(([name]) => name === request).length;
  const before = requests();
  connection.late = LATE;
  playerOf('test').send.GC_BROADCAST({ content: '曹操攻下了洛阳' });
  await step(LATE / 2);
  await press(controls);
  await step(LATE / 2);
  await press(controls);
  expect(requests() - before).toBe(1);
});

test.each(deeds.slice(0, 3))('%s: %s can be pressed again after a refusal', async (view, controls) => {
  await begin(view);
  connection.refuse = '不行';
  await press(controls);
  expect(controlAt(controls).locked).toBe(false);
});
