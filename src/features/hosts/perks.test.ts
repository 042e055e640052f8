import { afterEach, expect, test, vi } from 'vitest';
import { playerOf, turn } from '../../../practice/frame';
import { Panel, startGame } from '../../../test/game';
import { CityState } from '../../boot/cityEntry';
import { logics } from '../../boot/platform/hooks';
import { hostTold } from '../../boot/platform/hostTold';
import { SessionHandler } from '../../boot/SessionHandler';
import { Global, PanelManager } from '../../uikit/panel';
import { ActivityIcons } from '../city/main/ActivityIcons';
import { FocusPanel } from './following/FocusPanel';
import { phoneFault } from './phone/phoneRules';
import { RVBindPhoneView } from './phone/RVBindPhoneView';
import { KpKFPanel } from './service/KpKFPanel';
import { VipServicePanel } from './service/VipServicePanel';
import { SimpleSharePanel } from './sharing/SimpleSharePanel';
import { WxFirstSharePanel } from './sharing/WxFirstSharePanel';

afterEach(() => {
  delete logics[''];
});

const iconOf = (panel: Panel) => ActivityIcons.getDataByPanel(panel);

test.each([
  // What the page says, what the server says, and then: an icon, a panel that opens by itself
  [-1, 0, false, false],
  [0, 0, true, true],
  [0, 1, true, true],
  [1, 0, true, true],
  [1, 1, false, false],
])('page %i, reward taken %i: icon %s, opens %s', async (state, isGet, hasIcon, opens) => {
  const game = await startGame();
  playerOf('test').saved.perks = { follows: !!isGet, hasPhone: false };
  // The player fights: nothing may open there.
  CityState.isInCity = false;
  if (state >= 0) hostTold.follows.come(state);
  await game.step(500);
  expect([!!iconOf(Panel.FOLLOWING), FocusPanel.instance.inStage()]).toEqual([hasIcon, false]);
  SessionHandler.GC_ENTER_CITY();
  await game.step(500);
  expect(FocusPanel.instance.inStage()).toBe(opens);
});

test('the first friend’s reward is told once, in the city, as the server has said it last', async () => {
  const game = await startGame();
  turn('hosts.firstShare', '');
  turn('hosts.firstShare', '');
  await game.step(500);
  expect(WxFirstSharePanel.instance.inStage()).toBe(false);
  const share = vi.fn();
  logics[''] = { share };
  for (const opens of [true, false]) {
    SessionHandler.GC_ENTER_CITY();
    await game.step(500);
    expect(WxFirstSharePanel.instance.inStage()).toBe(opens);
    if (opens) await game.press('btnDo');
  }
  expect(share).toHaveBeenCalledOnce();
});

test('sharing is counted up to the day’s end, and the button stays', async () => {
  const game = await startGame();
  const shares = (finishCnt: number) => ({ shares: [{ finishCnt, maxCnt: 3, itemData: [] }] });
  await game.open(SimpleSharePanel, (panel) => panel.show());
  expect(game.text()).toContain('分享次数：0/3');
  expect(game.text()).not.toContain('已领取');
  playerOf('test').send.GC_DAILYSHARE_QUERY(shares(3));
  await game.step(100);
  expect(game.text('txtNote')).toBe('分享次数：3/3');
  expect([game.text('taken'), game.text('btnDo')]).toEqual(['已领取', '分享']);
});

test('a channel’s customer service opens by itself once; later its icon calls', async () => {
  const game = await startGame();
  Global.GLOBAL_ENTRY_DOMAIN = 'http://practice/';
  const panel = KpKFPanel.instance;
  panel.show(false);
  await game.step(500);
  expect([panel.inStage(), iconOf(Panel.SERVICE_CODE)?.red]).toEqual([true, 0]);
  await game.press('btnClose');
  panel.show(false);
  await game.step(500);
  expect([panel.inStage(), iconOf(Panel.SERVICE_CODE)?.red]).toEqual([false, 1]);
  await game.open(KpKFPanel, Panel.SERVICE_CODE);
  expect(iconOf(Panel.SERVICE_CODE)?.red).toBe(0);
  await game.press('btnClose');
  // The code is known, also while nobody can be asked.
  Global.GLOBAL_ENTRY_DOMAIN = 'http://practice/nowhere';
  await game.open(KpKFPanel, Panel.SERVICE_CODE);
  Global.GLOBAL_ENTRY_DOMAIN = 'http://practice/';
  turn('hosts.code', '-1');
  panel.show(false);
  await game.step(500);
  expect(iconOf(Panel.SERVICE_CODE)).toBeUndefined();
});

test('a good customer’s contact can be read from the needed amount on', async () => {
  const game = await startGame();
  PanelManager.open(Panel.VIP_SERVICE);
  await game.step(500);
  expect(game.sent.at(-1)?.[0]).not.toBe('CG_FENNICK_VIPQQ_QUERY');
  hostTold.service.come(1, 'QQ:10001 <b>');
  await game.open(VipServicePanel, Panel.VIP_SERVICE);
  const { ui } = VipServicePanel.instance;
  const seen = [];
  for (const [needCharge, nowCharge] of [
    [100, 99],
    [100, 100],
    [100, 500],
    [0, 0],
  ]) {
    playerOf('test').send.GC_FENNICK_VIPQQ_QUERY({ needCharge, nowCharge });
    await game.step(100);
    seen.push([ui.imgHer.value, game.text('txtQQ')]);
  }
  expect(seen).toEqual([[0.99, '******'], ...Array(3).fill([1, 'QQ:10001 <b>'])]);
});

test('the daily reward is for bound phones, which are bound here where the host can do that', async () => {
  const game = await startGame();
  const open = () => game.open(RVBindPhoneView, Panel.PHONE_BINDING_291);
  await open();
  expect(game.text()).not.toContain('手机号码');
  await game.press('btnGet');
  expect(game.text()).toContain('请先绑定手机');
  await game.press('btnClose');

  const host = { getPhoneCode: vi.fn((_: string, _failed: () => void) => {}), bindPhoneWithYzm: vi.fn() };
  logics[''] = host;
  const { ui } = await open();
  await game.press('btnYzm');
  ui.txtPhone.text = '13800138000';
  await game.press('btnYzm');
  // One code is on its way.
  expect([ui.btnYzm.disabled, game.text('btnYzm')]).toEqual([true, '60秒']);
  await game.step(60_000);
  expect([ui.btnYzm.disabled, game.text('btnYzm')]).toEqual([false, '获取验证码']);
  // Where none could be sent, nobody waits for one.
  host.getPhoneCode.mockImplementationOnce((_, failed) => failed());
  await game.press('btnYzm');
  expect(ui.btnYzm.disabled).toBe(false);
  await game.press('btnBind');
  expect(game.text()).toContain('请先输入验证码');
  ui.txtYzm.text = '1234';
  await game.press('btnBind');
  expect(host.getPhoneCode.mock.calls.map(([phone]) => phone)).toEqual(['13800138000', '13800138000']);
  expect(host.bindPhoneWithYzm.mock.calls).toEqual([['13800138000', '1234']]);
  expect(RVBindPhoneView.instance.inStage()).toBe(false);
});

test('only phone numbers get a code', () => {
  const faults = ['', '13800138000', '23800138000', '1380013800', '138001380001', '1380013800a'].map(phoneFault);
  const wrong = '请输入正确的手机号';
  expect(faults).toEqual(['请先输入要绑定的手机号', undefined, wrong, wrong, wrong, wrong]);
});
