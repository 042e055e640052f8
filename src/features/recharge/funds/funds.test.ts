import { expect, test } from 'vitest';
import { playerOf } from '../../../../practice/frame/server';
import { privileges } from '../../../../practice/privileges/held';
import { Panel, startGame } from '../../../../test/game';
import { ItemConst } from '../../../data/ItemConst';
import { RewardCommonPanel } from '../../../gamekit/dialogs/RewardCommonPanel';
import { deliver } from '../../../net/receive';
import { hostOf } from '../../events/host/hosts';
import { MonthCard2Panel } from '../cards/monthCards';
import { FundPanel } from './levelFunds';
import { SaodangFundPanel } from './SaodangFundPanel';
import { Superfund1Panel } from './superFunds';

const rich = { player: { lv: 36, diamonds: 0, items: { [ItemConst.ITEM_DJQ]: 200 } } };

test('a fund offers what was reached already, and pays for it once it is bought', async () => {
  const game = await startGame(rich);
  await game.open(FundPanel, Panel.INGOT_FUND);
  expect(game.text('txtWorth')).toBe('返还14000元宝');
  expect(game.text('tasks[0]')).toContain('购买可领取');
  await game.press('tasks[0].claim.take', 'btnConfirm');
  expect(game.text('tasks[3]')).toMatch(/达到40级.*36\/40.*未达成/s);
  await game.press('tasks[0].claim.take');
  expect(game.player.diamonds).toBe(500);
  expect(game.faults()).toEqual([]);
});

test('super funds are for holders of the supreme card, and all buyers together bring more', async () => {
  const game = await startGame(rich);
  await game.open(Superfund1Panel, Panel.SUPER_FUND);
  await game.press('btnCharge');
  expect(game.text()).toContain('须先激活至尊终身卡');
  await game.press('btnConfirm');
  await game.step(500);
  expect(MonthCard2Panel.instance.inStage()).toBe(true);
  hostOf(Panel.PRIVILEGES).close();

  privileges(playerOf('test')).bought.push(Panel.SUPREME_CARD);
  Superfund1Panel.instance.present();
  await game.step(100);
  await game.press('btnCharge', 'btnConfirm');
  RewardCommonPanel.instance.close();
  expect(game.player.diamonds).toBe(300);
  await game.press('tasks[0].claim.take');
  RewardCommonPanel.instance.close();
  expect(game.player.diamonds).toBe(600);

  await game.press('btnReward');
  await game.step(500);
  expect(game.text('txtCount')).toContain('400');
  await game.press('tasks[0].claim.take');
  RewardCommonPanel.instance.close();
  expect(game.player.diamonds).toBe(650);
});

test('the same page shows both funds for sweeps, each with what belongs to it', async () => {
  const game = await startGame(rich);
  await game.open(SaodangFundPanel, Panel.SWEEP_FUND);
  expect(game.text('btnCharge')).toBe('￥30');
  hostOf(Panel.FUNDS).show(Panel.SWEEP_FUND_228);
  await game.step(500);
  expect(game.text('btnCharge')).toBe('￥68');
  await game.press('btnCharge', 'btnConfirm');
  expect(game.text('tasks[0]')).toContain('前往');
  deliver('GC_SAODANG_FUND_GET', { panelId: Panel.SWEEP_FUND, taskId: 1 });
  expect(game.text('tasks[0]')).toContain('前往');
  deliver('GC_SAODANG_FUND_GET', { panelId: Panel.SWEEP_FUND_228, taskId: 1 });
  expect(game.text('tasks[0]')).toContain('0/3');
  RewardCommonPanel.instance.close();
});
