import { expect, test } from 'vitest';
import { connection } from '../../../../practice/frame/server';
import { pieceFor } from '../../../../practice/items/gear';
import { Panel, startGame } from '../../../../test/game';
import { ItemConst } from '../../../data/ItemConst';
import { RewardCommonPanel } from '../../../gamekit/dialogs/RewardCommonPanel';
import { PanelManager } from '../../../uikit/panels/PanelManager';
import { RewardSuccessPanel } from '../../draws/RewardSuccessPanel';
import { GeneralsGift } from './GeneralsGift';
import { LongYuChooseJob } from './LongYuChooseJob';
import { LongYuExchange } from './LongYuExchange';
import { LongYuExchange2 } from './LongYuExchange2';
import { LongYuSelectPanel } from './LongYuSelectPanel';

const { ITEM_TREASYRE_POINTS: JADE, ITEM_TREASYRE_POINTS2: SEA_COIN } = ItemConst;
const WARRIOR = 1;
const MAGE = 2;
const PRIEST = 5;
const SWORD = 1;
const swordFor = (job: number) => pieceFor(SWORD, job)!.id;

const start = async () => {
  const items = { [JADE]: 60, [swordFor(WARRIOR)]: 1, [swordFor(MAGE)]: 1 };
  const game = await startGame({ player: { gold: 500_000, items } });
  const { ui } = await game.open(LongYuExchange, Panel.GEAR_EXCHANGE);
  const offered = () => {
    const { cell } = ui.slots[1];
    const data = cell.visible ? cell.getData() : undefined;
    return data && 'id' in data ? data.id : undefined;
  };
  return { game, offered };
};

test('a piece becomes the one that was shown, at the price that was shown, however quickly the player chose', async () => {
  const { game, offered } = await start();
  expect(game.faults()).toEqual([]);
  await game.press('btnChange');
  expect(game.text()).toContain('请放置置换装备');
  await game.press('slots[0]');
  expect([game.text('list[0].txtJob'), ...game.faults()]).toEqual(['属性限定：战士']);
  await game.press('list[0].btnChoose');
  expect([game.text('jobs[0]'), game.text('jobs[3]'), ...game.faults()]).toEqual(['法师', '牧师']);
  await game.step(300);
  connection.late = 900;
  await game.pressAtOnce('jobs[2]', 'btnSure');
  await game.step(200);
  await game.pressAtOnce('slots[1]');
  await game.step(300);
  await game.pressAtOnce('jobs[3]', 'btnSure');
  await game.step(200);
  await game.pressAtOnce('btnChange');
  await game.step(500);
  // The first answer is about a job that nobody wants any more.
  expect([offered(), game.text('txtTo')]).toEqual([undefined, '牧师']);
  await game.step(3500);
  expect([offered(), game.text('costs'), game.player.items[JADE]]).toEqual([
    swordFor(PRIEST),
    expect.stringContaining('60/20'),
    60,
  ]);
  await game.pressAtOnce('btnChange', 'btnChange');
  await game.step(5000);
  connection.late = 0;
  const { items } = game.player;
  expect([items[swordFor(WARRIOR)], items[swordFor(PRIEST)], items[JADE]]).toEqual([0, 1, 40]);
  expect(RewardSuccessPanel.instance.inStage()).toBe(true);
});

test('a piece that is made for the wanted job already is not changed', async () => {
  const { game, offered } = await start();
  await game.press('slots[0]', 'list[0].btnChoose', 'jobs[0]', 'btnSure');
  expect(offered()).toBe(swordFor(MAGE));
  await game.press('slots[0]', 'list[1].btnChoose');
  await game.press('LongYuChooseJob.btnClose');
  await game.press('btnChange');
  expect([offered(), game.text(), game.player.items[JADE]]).toEqual([
    undefined,
    expect.stringContaining('请选择想要置换的装备'),
    60,
  ]);
  await game.press('slots[0]', 'list[1].btnChoose');
  expect(game.text()).not.toContain('法师');
});

test('what the player chooses while a change is on its way stays when it is done', async () => {
  const { game, offered } = await start();
  await game.press('slots[0]', 'list[0].btnChoose', 'jobs[3]', 'btnSure');
  await game.pressAtOnce('btnChange');
  await game.step(100);
  await game.pressAtOnce('slots[0]');
  await game.step(300);
  const mage = LongYuSelectPanel.instance.ui.list.rows.findIndex(({ txtJob }) => txtJob.text.includes('法师'));
  await game.pressAtOnce(`list[${mage}].btnChoose`);
  expect(RewardSuccessPanel.instance.inStage()).toBe(false);
  await game.step(3000);
  expect([game.player.items[swordFor(PRIEST)], RewardSuccessPanel.instance.inStage()]).toEqual([1, true]);
  RewardSuccessPanel.instance.close();
  LongYuChooseJob.instance.close();
  expect([game.text('txtFrom'), offered()]).toEqual(['法师', swordFor(PRIEST)]);
  await game.press('btnChange');
  await game.step(3000);
  expect([game.player.items[swordFor(PRIEST)], LongYuExchange.instance.ui.txtFrom.visible]).toEqual([2, false]);
});

test('coins of the sea buy treasures, and each general brings a pack of his own', async () => {
  const game = await startGame({ player: { items: { [SEA_COIN]: 50 } } });
  await game.open(LongYuExchange2, Panel.DRAGON_EXCHANGE);
  expect(game.faults()).toEqual([]);
  await game.press('goods[1]', 'btnSure');
  RewardCommonPanel.instance.close();
  expect([game.player.items[SEA_COIN], game.text('itemCnt')]).toEqual([30, '30']);
  const bodies = [];
  for (const page of [
    Panel.GENERAL_GIFT,
    Panel.GENERAL_GIFT_3085,
    Panel.GENERAL_GIFT_4306,
    Panel.GENERAL_GIFT_4406,
  ] as const) {
    const { ui } = await game.open(GeneralsGift, () => PanelManager.open(page));
    await game.step(300);
    bodies.push(ui.role.bodyID);
    expect(game.faults()).toEqual([]);
  }
  expect(new Set(bodies).size).toBe(4);
});
