import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { Panel } from '../../data/Panel';
import { RoleData } from '../../data/RoleData';
import { clock } from '../../engine/clock';
import { set } from '../../engine/set';
import { RoleSystemInfo } from '../../net/records';
import type { BasePanel } from '../BasePanel';
import { Toast } from '../Toast';
import { PanelManager } from './PanelManager';
import { isPanelClosed, opens, panels } from './registry';
import { SystemOpen } from './SystemOpen';

/** Everything that a player would notice. */
const seen: unknown[] = [];
const panel = (name: string) => ({ open: () => seen.push(name) }) as unknown as BasePanel;
const [shop, arena, event] = ['ShopPanel', 'QunYingJJPanel', 'FestivalShopPanel'].map(panel);
const closed = new Set<number>();

panels({
  [Panel.SHOP]: () => shop,
  [Panel.TACTICS_SHOP]: () => shop,
  [Panel.RENAMING]: () => arena,
  [Panel.RUNE_SHOP]: () => shop,
  [Panel.KING_WAR_TARGETS]: () => event,
  [Panel.FESTIVAL_SHOP]: () => event,
});
const group = (host: number) => (_: unknown, page: number) => seen.push(['events', host, page]);
opens({
  [Panel.SHOP]: () => seen.push('ZahuopuPanel'),
  [Panel.TACTICS_SHOP]: () => seen.push('ZahuopuPanel 1'),
  [Panel.SYSTEM_OPENED]: (args) => seen.push(['opened', ...args]),
  [Panel.FESTIVAL]: group(3760),
  [Panel.FESTIVAL_3770]: group(3770),
});
isPanelClosed.when((id) => closed.has(id));

const system = (id: number, more: Partial<RoleSystemInfo> = {}) => set(new RoleSystemInfo(), { id, ...more });

beforeEach(() => {
  vi.spyOn(Toast, 'show').mockImplementation((text) => void seen.push(text));
  SystemOpen.id2data.clear();
});
afterEach(() => {
  seen.length = 0;
  closed.clear();
});

const NOT_YET = '功能尚未开放，敬请期待';

test.each<[what: string, args: Parameters<typeof PanelManager.open>, unknown[]]>([
  ['the panel that the id stands for', [29], ['QunYingJJPanel']],
  ['another one, where the id has its own way', [2], ['ZahuopuPanel']],
  ['what is told with it', [52, [4, 'X']], [['opened', 4, 'X']]],
  ['a page in its group', [3773], [['events', 3770, 3773]]],
  ['a page that has no name', [3766], [['events', 3760, 3766]]],
  ['the group itself', [3770], [['events', 3770, 3770]]],
  ['a page from within its group', [3773, [], 3770], [['events', 3770, 3773]]],
  ['no page from within another group', [3773, [], 107], []],
  ['one page under another number', [511], [['events', 3760, 3764]]],
  ['nothing, for a mere page of others', [245], []],
  ['nothing, for a number that says nothing', [8], []],
  ['a word, for a panel that is still to come', [20], [NOT_YET]],
])('an id opens %s', (_, args, result) => {
  SystemOpen.id2data.set(307, system(307, { isOpen: 1 }));
  PanelManager.open(...args);
  expect(seen).toEqual(result);
});

test('ids stand for one panel each, and for none twice', () => {
  expect([2, 5060, 101].map(PanelManager.getPanel)).toEqual([shop, shop, undefined]);
  expect(() => panels({ [Panel.SHOP]: () => arena })).toThrow('the panel of id 2');
  // @ts-expect-error There is no such id.
  const unknown: Parameters<typeof panels>[0] = { 9999: () => arena };
  expect(unknown).toBeDefined();
});

describe('a closed system', () => {
  test.each<[what: string, lv: number, record: Partial<RoleSystemInfo> | undefined, text: string]>([
    ['its level', 25, { lv: 30, openSvrDay: 3 }, '30级解锁'],
    ["the server's day", 30, { lv: 30, openSvrDay: 3 }, '开服3天后开放'],
    ['its level, without a day', 40, { lv: 30 }, '30级解锁'],
    ['nothing but that, when the server has not told of it', 40, undefined, NOT_YET],
  ])('tells %s', (_, lv, record, text) => {
    RoleData.roleBase.lv = lv;
    if (record) SystemOpen.id2data.set(307, system(307, record));
    PanelManager.open(2);
    expect(seen).toEqual([text]);
  });

  test('is silent where it only hides something, and in the hall of heroes once it is known', () => {
    PanelManager.open(5060);
    expect(SystemOpen.isOpen(312)).toBe(false);
    expect(seen).toEqual([NOT_YET]);
    SystemOpen.id2data.set(312, system(312));
    expect(PanelManager.isOpen(268)).toBe(false);
    expect(seen).toEqual([NOT_YET]);
  });

  test('of the channel stays closed, whatever the server has opened', () => {
    SystemOpen.id2data.set(307, system(307, { isOpen: 1 }));
    closed.add(2).add(5060);
    PanelManager.open(2);
    PanelManager.open(5060);
    expect(seen).toEqual([NOT_YET]);
  });
});

test("month cards come with the first moment of the server's third day", () => {
  const at = (day: number, hour: number, ms = 0) => new Date(2024, 1, day, hour, 0, 0, ms).getTime();
  RoleData.serverOpenTime = at(28, 15) / 1000;
  const mayOpen = (id: number, now: number) => {
    clock.now = now;
    return PanelManager.checkOpenServerTime(id);
  };
  expect([87, 88, 89].map((id) => mayOpen(id, at(28, 16)))).toEqual([false, false, true]);
  expect(mayOpen(87, at(30, 0) - 1)).toBe(false);
  expect(seen).toEqual(Array(3).fill('该功能开服第3天开启'));
  expect(mayOpen(87, at(30, 0))).toBe(true);
});

test('the contest across servers is the arena alone, as long as it runs', () => {
  const running = () => [301, 302].map((id) => SystemOpen.isKuaFuBattle(id));
  SystemOpen.GC_KFEXTACT_STATE_QUERY({ actType: 1 });
  expect(running()).toEqual([true, false]);
  SystemOpen.GC_KFEXTACT_STATE_QUERY({ actType: 0 });
  expect(running()).toEqual([false, false]);
});
