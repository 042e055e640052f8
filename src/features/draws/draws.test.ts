import { expect, test } from 'vitest';
import { iconOf } from '../../../art/items';
import { heroes } from '../../../art/people';
import { startGame } from '../../../test/game';
import { tap } from '../../../test/screen';
import { clock } from '../../engine/clock';
import { DataHero, DataItem, DataSuiPian } from '../../gamekit/cells/GridData';
import type { ThousandDraws } from '../../gamekit/draws/drawSources';
import { drawMore, Pool, thousandDraws } from '../../gamekit/draws/drawSources';
import { DrawResultInfo, HeroBriefInfo, ItemInfo, ItemSuipianInfo, Msg, Panel, set } from '../../uikit/panel';
import { BagPanel } from '../bag/page/BagPanel';
import { cardPlace, isPresented, lightOf, offerOf } from './drawRules';
import { NiceHeroPanel } from './NiceHeroPanel';
import { RewardSuccessPanel } from './RewardSuccessPanel';
import { secondsToFree } from './recruiting/pools';

/** A result with a hero; from weight 3 on the hero is presented. */
function hero(n: number, weightLv = 0) {
  const { body, camp, name } = heroes[n];
  const one = set(new HeroBriefInfo(), { id: body, icon: body, body: String(body), camp, name, star: 5 });
  return set(new DrawResultInfo(), { heroSimple: [one], body: String(body), weightLv });
}
const ten = (great = -1) => Array.from({ length: 10 }, (_, i) => hero(i, i === great ? 3 : 0));

test('up to five cards lie in the middle, more in rows', () => {
  const places = (count: number) => Array.from({ length: count }, (_, i) => Object.values(cardPlace(i, count)));
  expect(places(2)).toEqual([
    [238, 275],
    [368, 275],
  ]);
  expect([places(6)[0], places(6)[4], places(6)[5]]).toEqual([
    [43, 200],
    [563, 200],
    [43, 360],
  ]);
});

test.each([
  ['ten recruits', { panel: Panel.RECRUITING, icon: 118, price: 1, cnt: 10 }, { word: '招将', times: 10 }],
  [
    'a single limited hero for ingots',
    { panel: Panel.LIMITED_HERO, icon: 102, price: 250, cnt: 0 },
    { word: '招将', times: 1 },
  ],
  ['ten wishes', { panel: Panel.WISHING_POOL, icon: 0, price: 10, cnt: 0 }, { word: '许愿', times: 10 }],
  ['recruits without another chance', { panel: Panel.RECRUITING, icon: 0, price: 0, cnt: 0 }, 'take'],
  ['the reward of a dungeon', { panel: Panel.WEEKLY_DUNGEON, icon: 0, price: 0, cnt: 0 }, undefined],
])('what is offered after %s', (_, draw, offer) => {
  expect(offerOf(draw)).toEqual(offer);
});

test('great heroes shine with a burst, rare things at once, and some burn', () => {
  const item = (more: object) => set(new ItemInfo(), more);
  const shards = (star: number, opflag = 0) =>
    new DataSuiPian(item({ rare: 5, opflag, suipian: [set(new ItemSuipianInfo(), { star })] }));
  const shown = (light: object) => Object.entries(light).flatMap(([name, on]) => (on ? [name] : []));
  expect(shown(lightOf(new DataHero(set(new HeroBriefInfo(), { star: 5 }))))).toEqual(['glows', 'bursts']);
  expect(shown(lightOf(new DataHero(set(new HeroBriefInfo(), { star: 4 }))))).toEqual([]);
  expect(shown(lightOf(shards(5)))).toEqual(['glows', 'bursts']);
  expect(shown(lightOf(shards(5, 4)))).toEqual(['glows']);
  expect([4, 5, 6].map((rare) => shown(lightOf(new DataItem(item({ rare })))))).toEqual([
    [],
    ['glows'],
    ['glows', 'burns'],
  ]);
  expect([Panel.RECRUITING, Panel.LIMITED_HERO].map((panel) => isPresented(panel, hero(0, 3)))).toEqual([true, false]);
});

const panel = () => RewardSuccessPanel.instance;
/** Names on cards that lie open, and whether there are buttons. */
const seen = () => ({
  open: panel().ui.boxCards.children.filter((card) => card.children[1].visible).length,
  buttons: panel().ui.btnOK.visible && panel().ui.stageBox.visible,
});
/** What a touch on the dark ground does. */
const touchBeside = () => panel().close();

test('cards are turned over one after another, and a touch turns over all of them', async () => {
  const game = await startGame();
  await game.open(RewardSuccessPanel, (one) => one.show(Panel.RECRUITING, ten(), 118, 10, 'animation', 10));
  expect(panel().ui.stageBox.visible).toBe(false);
  await game.step(1800);
  expect(seen().open).toBeGreaterThan(0);
  expect(seen().open).toBeLessThan(10);
  await game.step(1200 + 100);
  expect(seen()).toEqual({ open: 10, buttons: false });
  await game.step(500);
  expect(seen()).toEqual({ open: 10, buttons: true });
  expect(game.text('btnAgain')).toBe('招将十次');

  // The next ones come into the same panel, and are skipped while the first card spins.
  const drawn: number[] = [];
  drawMore.fill({ [Panel.RECRUITING]: (times) => drawn.push(times) > 0 });
  // Draws cost, and impatient fingers pay once.
  for (let i = 0; i < 3; i++) tap('btnAgain');
  await game.step(100);
  expect([drawn, panel().inStage()]).toEqual([[10], true]);
  panel().show(Panel.RECRUITING, ten(2), 118, 10, 'animation', 10);
  await game.step(300);
  expect(seen()).toEqual({ open: 0, buttons: false });
  touchBeside();
  expect([seen().open, panel().inStage()]).toEqual([10, true]);
  await game.step(600);
  expect([seen().buttons, NiceHeroPanel.instance.inStage()]).toEqual([true, false]);
  touchBeside();
  expect(panel().inStage()).toBe(false);
});

test('a great hero comes in person before the other cards, and new cards need not wait for that', async () => {
  const game = await startGame();
  await game.open(RewardSuccessPanel, (one) => one.show(Panel.RECRUITING, ten(2), 0, 0, '', 10));
  await game.step(1500);
  expect([NiceHeroPanel.instance.inStage(), panel().ui.alpha, seen().open]).toEqual([true, 0, 3]);
  await game.step(500);
  expect(game.text('boxCamp')).toBe('吴');
  await game.step(3000);
  expect(seen().open).toBe(3);
  await game.press('box');
  expect([NiceHeroPanel.instance.inStage(), panel().ui.alpha]).toEqual([false, 1]);
  await game.step(2000);
  expect(seen().open).toBe(10);

  panel().show(Panel.RECRUITING, ten(0), 0, 0, '', 10);
  await game.step(1200);
  expect(NiceHeroPanel.instance.inStage()).toBe(true);
  panel().show(Panel.RECRUITING, ten().slice(0, 3), 0, 0, '', 10);
  await game.step(2000);
  expect([NiceHeroPanel.instance.inStage(), panel().ui.alpha, seen().open]).toEqual([false, 1, 3]);
  await game.press('btnDrawOK');
  expect(panel().inStage()).toBe(false);
});

test('cards that were covered by another screen go on when it closes', async () => {
  const game = await startGame();
  await game.open(RewardSuccessPanel, (one) => one.show(Panel.RECRUITING, ten(), 0, 0, '', 10));
  await game.open(BagPanel);
  await game.step(2000);
  expect(panel().inStage()).toBe(false);
  BagPanel.instance.close();
  await game.step(2000);
  expect([seen().open, panel().ui.boxCards.children.length]).toEqual([10, 10]);
});

test('a chest of the bag brings ten heroes', async () => {
  const CALL = iconOf('box', 10);
  const game = await startGame({ player: { items: { [CALL]: 1 } } });
  await game.press('btnBag');
  await game.press('btnMainType.item1');
  await game.press('scroll[0].bg');
  await game.press(`buttons[${game.text('deeds').split('\n').length - 1}]`);
  expect(panel().inStage()).toBe(true);
  touchBeside();
  expect(seen().open).toBe(10);
});

test('the thousand draws ask, hint once, and put groups aside', async () => {
  const game = await startGame();
  let group = 1;
  let draws: ThousandDraws = {
    leftCnt: 400,
    saved: 0,
    status: 0,
    draw: () => Msg.CG_THOUSAND_DRAWCARD_GET(7, group),
    drop: () => {},
    keep: () => Msg.CG_THOUSAND_DRAWCARD_SELECTED(7, group),
  };
  thousandDraws.fill(() => draws);
  const open = async (more: Partial<ThousandDraws>) => {
    draws = { ...draws, ...more };
    await game.open(RewardSuccessPanel, (one) => one.show(Panel.THOUSAND_DRAWS, ten(), 0, 0, ''));
    await game.step(2000);
  };
  const sent = () => game.sent.filter(([name]) => name.startsWith('CG_THOUSAND'));
  await open({});
  expect(game.text('boxQianChou')).toContain('剩余抽取次数：400');
  await game.press('btnAgain1');
  expect([game.text(), sent()]).toEqual([expect.stringContaining('您如有中意的武将'), []]);
  await game.press('btnConfirmOne', 'btnAgain1');
  expect(sent()).toEqual([['CG_THOUSAND_DRAWCARD_GET', 7, 1]]);

  group = 3;
  await open({ saved: 2 });
  await game.press('btnSave');
  expect(game.text('txtContent')).toContain('选定三组武将后');
  await game.press('btnConfirm');
  expect([sent().at(-1), panel().inStage()]).toEqual([['CG_THOUSAND_DRAWCARD_SELECTED', 7, 3], false]);

  group = 1;
  await open({ saved: 0, leftCnt: 0 });
  await game.press('btnAgain1');
  expect([sent().at(-1), panel().inStage()]).toEqual([['CG_THOUSAND_DRAWCARD_SELECTED', 7, 1], false]);
});

test('a draw is free when its last second is over, and not before', () => {
  const left = [1001, 1, 0].map((ms) => secondsToFree(Pool.ADVANCED, clock.now + ms));
  expect(left).toEqual([2, 1, 0]);
});
