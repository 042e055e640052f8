import { onTestFinished } from 'vitest';
import { serve, turn } from '../practice/frame';
import { type Call, Host, type HostPlan, type Mood } from '../practice/hosts/Host';
import '../src/features/hosts/apps/install';
import '../src/features/hosts/page/adapter';
import '../src/features/hosts/shell/adapter';
import { Global } from '../src/base/Global';
import { enterGame, exitGame, first } from '../src/boot/entry';
import { ServerMainPanel } from '../src/boot/login/ServerMainPanel';
import { PlatformManager } from '../src/boot/PlatformManager';
import { readQuery } from '../src/boot/pageQuery';
import { PopupQueue } from '../src/data/PopupQueue';
import { onError } from '../src/engine/errors';
import { after } from '../src/engine/timers';
import { RewardCommonPanel } from '../src/gamekit/dialogs/RewardCommonPanel';
import { type GameOptions, prepareGame } from './game';
import { until } from './time';

interface HostOptions extends GameOptions {
  channel?: string;
  app?: string;
  lang?: string;
  /** How its functions answer that do not agree: some of them, or all. */
  moods?: Mood | Readonly<Record<string, Mood>>;
}

const SERVER = 'http://practice/';

/** The client as it begins in a practice host, up to where the player can do something. */
export async function beginInHost(plan: HostPlan, options: HostOptions = {}) {
  const { account = 'test', channel = plan.channels[0], app = '', lang = 'cn', moods } = options;
  // Players of hosts are known by their server, too.
  const game = prepareGame({ ...options, account: `45-${account}` });
  // He has been here before, and agreed to all.
  turn('login.consent', '0');
  // What fails on purpose is no fault of the game.
  if (moods) {
    onError(() => {});
    game.failOnPurpose();
  }
  const known: Record<string, number> = {};
  const calls: Call[] = [];
  const purchases: { query: URLSearchParams; done?(isPaid: boolean): void }[] = [];
  const page = Object.assign(globalThis, { Global, PlatformManager, enterGame, exitGame });
  const ground = {
    ...{ page, server: SERVER, account, channel, app, lang, known },
    after: (ms: number, run: () => void) => after({}, 'host', ms, run),
    tellServer: (path: string) => serve({ url: `/${path}`, body: '', host: 'practice' }),
    openCashier: (purchase: object, done?: (isPaid: boolean) => void) =>
      purchases.push({ query: new URLSearchParams(Object.entries(purchase)), done }),
  };
  const host = new Host(plan, ground, (call) => calls.push(call));
  const moodOf = (name: string) => (typeof moods === 'string' ? moods : moods?.[name]);
  for (const name of host.offers) host.moods.set(name, moodOf(name) ?? 'agrees');
  host.enter();
  onTestFinished(() => host.leave());
  if (plan.kind) {
    readQuery(`?host=${encodeURIComponent('http://practice')}&pf=${plan.kind}&platform=${channel}&account=${account}`);
  }
  globalThis.beforeGame?.();
  Global.SHOW_DEBUG_LOGIN = false;
  await first();
  return Object.assign(game, {
    host,
    /** What it knows of the player. */
    known,
    /** All that the game has called, in order. */
    calls,
    names: () => calls.map(({ name }) => name),
    report: async (what: string) => {
      host.reports[what]();
      await game.step(200);
    },
    /** At the cashier of the last purchase. */
    async pay(result = 'paid') {
      const { query, done } = purchases.pop()!;
      await serve({ url: `/practice/pay?${query}`, body: `result=${result}`, host: 'practice' });
      done?.(result === 'paid');
      await game.step(200);
    },
    purchases,
    arrive: () => until('the city', () => Global.isFirst),
  });
}

/** The same up to the city, as any player goes. */
export async function playInHost(plan: HostPlan, options?: HostOptions) {
  const game = await beginInHost(plan, options);
  await until('the login screen', () => ServerMainPanel.instance.inStage());
  await game.press('btnEnter');
  await game.arrive();
  await game.step(1000);
  return Object.assign(game, {
    /** Closes whatever opens there by itself, one after another. */
    async closePopups() {
      RewardCommonPanel.instance.close();
      await game.step(500);
      while (PopupQueue.isBusy) await game.press('btnClose');
    },
  });
}

declare global {
  var beforeGame: (() => void) | undefined;
}
