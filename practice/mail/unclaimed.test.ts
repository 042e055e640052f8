import { expect, test } from 'vitest';
import { DAY, HOUR } from '../../src/base/durations';
import { startServer } from '../../test/server';
import { account } from '../battlefield/rewards';
import { campaign } from '../battlefield/war';
import { run } from '../fogwar/run';
import { earnOrder } from '../kingwar/order';
import { Deed, deed } from '../kit';
import { mined } from '../lair/guilds';

interface Letter {
  title: string;
  content: string;
  goods: Record<number, number>;
}

test('what was earned and not taken comes by letter, once, from every place where it would be gone', () => {
  const { player, ask, pass } = startServer();
  const letters = () =>
    Object.fromEntries(
      (player.saved.mail as { mails: Letter[] }).mails.flatMap(({ title, content, goods }) =>
        content.includes('还没有领取') ? [[title, goods]] : [],
      ),
    );
  mined(player).coins = 60;
  run(player).wins = 2;
  campaign(player).used = 10;
  account(player).isBought = true;
  earnOrder(player, 100);
  deed(player, Deed.PAYMENT, 100);
  ask('CG_WORLDWAR_QUERY');
  ask('CG_DAILYTASK_QUERY', 1);
  pass(HOUR);
  for (let day = 0; day < 8; day++) pass(DAY);
  const names = [
    '龙脉争夺',
    '沙场点将',
    '烽火战场',
    '战场宝库',
    '巅峰之战',
    '累计豪礼',
    '全民战役',
    '每日任务',
    '在线奖励',
  ];
  const first = letters();
  expect(Object.keys(first)).toEqual(expect.arrayContaining(names));
  for (let day = 0; day < 8; day++) pass(DAY);
  // Others take cities every week, and the first task of a day is to come.
  const again = letters();
  for (const name of names.slice(0, 6)) expect([name, again[name]]).toEqual([name, first[name]]);
});
