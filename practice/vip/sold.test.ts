import { expect, test } from 'vitest';
import { DAY } from '../../src/base/durations';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { extraOf } from '../../src/features/recharge/vip/offers';
import type { ItemInfo } from '../../src/net/records';
import { type Server, startServer } from '../../test/server';
import { surroundings } from '../../test/surroundings';
import { nameOf } from '../events/frame';
import { serve, turn } from '../frame';
import { sendRoom } from '../heroes';
import { offersFor } from '../purchases';
import { role } from '../role';

const RECHARGE = 3;
const buy = ({ player, hear }: Server, id: number) => hear(() => offersFor(player).get(id)!.bought());

test('every offer of ingots brings what stands on it, and when all were doubled that begins anew', () => {
  const server = startServer();
  const { player, ask } = server;
  const offers = () => ask('CG_ABS_ACT_DETAIL_QUERY', RECHARGE).GC_TOPUP_QUERY!.offers;
  const buyAll = () =>
    offers().map(({ buyItem: { buyID } }) => {
      const offer = offers().find((one) => one.buyItem.buyID === buyID)!;
      const { diamonds } = role(player);
      buy(server, buyID);
      const { value, label } = extraOf(offer);
      expect([buyID, role(player).diamonds - diamonds]).toEqual([buyID, offer.cnt + Number(value)]);
      return label;
    });
  const once = offers()[0].buyItem.buyID;
  buy(server, once);
  expect(extraOf(offers()[0])).toEqual({ value: '', label: '' });
  expect(buyAll()).toEqual(['', ...Array(5).fill('首次双倍')]);
  expect(buyAll()).toEqual(Array(6).fill('双倍奖励'));
});

test('what costs less the first time counts as what was paid', async () => {
  const { player, ask } = startServer();
  const { buyID, firstCost } = [...offersFor(player).values()].find(({ item }) => item.isFirst)!.item;
  await serve({ url: `/practice/pay?account=me&payid=${buyID}`, body: 'result=paid', host: 'practice' });
  expect(ask('CG_TRANSFER_TOPUP_QUERY', 2).GC_TRANSFER_TOPUP_QUERY!.paid).toBe(firstCost);
});

test('what is paid for when its event is over brings ingots for the same money', async () => {
  const { player } = startServer();
  turn('events.none', 'true');
  await serve({ url: '/practice/pay?account=me&payid=2601&money=6', body: 'result=paid', host: 'practice' });
  const { mails } = player.saved.mail as { mails: { title: string; goods: object }[] };
  expect(mails.find(({ title }) => title === '充值补偿')?.goods).toEqual({ [ItemConst.ITEM_ZUANSHI]: 60 });
});

/** Vouchers pay for everything. */
function shopper() {
  const server = startServer();
  role(server.player).items[ItemConst.ITEM_DJQ] = 99_999;
  return { ...server, pay: (id: number) => server.ask('CG_BUY_VOUCHER', id) };
}
const SUPREME = 821;

test('each level of VIPs brings room for heroes, and more from the supreme card', () => {
  const { player, ask, pass, pay, hear } = shopper();
  const room = () => hear(() => sendRoom(player)).GC_HERO_CAP_QUERY!.capacity;
  const [before, lv] = [room(), role(player).vipLv];
  pay(SUPREME);
  pay(8);
  const { vipLv } = role(player);
  const [, , { desc }] = ask('CG_VIP_POWER_QUERY', vipLv).GC_VIP_POWER_QUERY!.powers;
  expect([vipLv > lv, room() - before, desc]).toEqual([true, 10 * (vipLv - lv), `武将背包增加{1}格||${10 * vipLv}`]);

  pass(DAY);
  const [, { items }] = ask('CG_VIP_POWER_QUERY', vipLv).GC_VIP_POWER_QUERY!.powers;
  const daily = ask('CG_ABS_ACT_DETAIL_QUERY', 10_000 + Panel.SUPREME_CARD).GC_TEQUAN_CARD_QUERY!.card.dailyGift;
  const letters = ask('CG_MAIL_QUERY', 1).GC_MAIL_QUERY!.mails.map(
    ({ uuid }) => ask('CG_MAIL_READ', uuid).GC_MAIL_READ!,
  );
  const brought = letters.find(({ title }) => title === '至尊终身卡')!.items;
  const sum = (all: readonly ItemInfo[]) => all.reduce((sum, { cnt }) => sum + cnt, 0);
  expect(sum(brought)).toBe(sum(daily) + sum(items));
});

test.each([Panel.SWEEP_FUND, Panel.SWEEP_FUND_228])(
  'all that sweep fund %i promises can be reached in a day, and comes by letter if nobody takes it',
  (page) => {
    const { ask, pay, pass } = shopper();
    const id = 10_000 + page;
    pay(900 + page);
    for (let sweeps = 0; sweeps < 9; sweeps++) ask('CG_BATTLE_MOPUP_FIGHT');
    const states = () => ask('CG_ABS_ACT_DETAIL_QUERY', id).GC_SAODANG_FUND_QUERY!.fund.list.map(({ state }) => state);
    expect(states()).toEqual([1, 1, 1, 1]);
    pass(DAY);
    expect(states()).toEqual([2, 2, 2, 2]);
    expect(ask('CG_MAIL_QUERY', 1).GC_MAIL_QUERY!.mails.map(({ senderName }) => senderName)).toContain(nameOf(page));
  },
);

test('a super fund pays for the days since it was bought', () => {
  const { ask, pay, pass } = shopper();
  const days = () =>
    ask('CG_ABS_ACT_DETAIL_QUERY', 10_000 + Panel.SUPER_FUND).GC_SUPER_FUND_QUERY!.fund.list.filter(
      ({ isGet }) => isGet,
    );
  for (let day = 0; day < 4; day++) pass(DAY);
  pay(SUPREME);
  pay(900 + Panel.SUPER_FUND);
  expect(days().length).toBe(1);
  pass(DAY);
  expect(days().length).toBe(2);
});

test('the first purchases have nothing more to show once all of their gifts are taken', () => {
  const { ask, pay, pass, told } = shopper();
  const isThere = () => [...surroundings(told).icons.values()].some(({ panelID }) => panelID === Panel.FIRST_RECHARGE);
  pay(8);
  for (let day = 1; day <= 3; day++) {
    expect(isThere()).toBe(true);
    for (const gift of [1, 2]) ask('CG_ABS_ACT_GET', gift, day, 0, 0);
    pass(DAY);
  }
  expect(isThere()).toBe(false);
});
