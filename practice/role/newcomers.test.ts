import { expect, test } from 'vitest';
import { type Server, startServer } from '../../test/server';
import { playerOf, start, switchesIn } from '../frame';
import { answerTo } from '../frame/answer';
import { withSwitches } from '../frame/switches';
import { role } from '.';
import { isNewcomer, newcomers } from './newcomers';

const RICH = 'newcomers.rich=true';

/** Somebody opens the game by an address with that behind it. */
function come({ player }: Pick<Server, 'player'>, search = '') {
  player.switches = switchesIn(new URLSearchParams(search));
  withSwitches(player.switches, () => answerTo('CG_ASK_LOGIN')!(player));
  return role(player);
}

test('whoever looks at the game with everything open finds his own player again, and the other one as well', () => {
  const server = startServer({ isNewcomer: true });
  const { player } = server;
  Object.assign(come(server), { lv: 12, gold: 77 });
  expect(come(server, RICH)).toMatchObject({ lv: 36 });
  role(player).gold = 5;
  // The line breaks, and he comes back by himself.
  expect(come(server, RICH)).toMatchObject({ lv: 36, gold: 5 });
  expect(come(server)).toMatchObject({ lv: 12, gold: 77 });
  expect(isNewcomer(player)).toBe(true);
  expect(come(server, RICH)).toMatchObject({ lv: 36, gold: 5 });
});

test('whoever had everything before there were two players keeps it, whichever way he comes', () => {
  start({
    address: '',
    saved: new Map([['me', { beginning: { isNew: false }, role: { lv: 50 } }]]),
    now: () => 1e12,
    after() {},
    failed() {},
  });
  newcomers.rich = false;
  const player = playerOf('me');
  expect([come({ player }), come({ player }, RICH), come({ player })].map(({ lv }) => lv)).toEqual([50, 50, 50]);
});
