import { expect, test } from 'vitest';
import { limitedHeroes } from '../../../../practice/events/draws/summon';
import { connection } from '../../../../practice/frame/server';
import { Panel, startGame } from '../../../../test/game';
import { HeroBriefInfo, PanelManager, set } from '../../../uikit/panel';
import { RewardSuccessPanel } from '../../draws/RewardSuccessPanel';
import { AbsHeroDetailPanel } from './AbsHeroDetailPanel';
import { LimitHeroPanel } from './LimitHeroPanel';
import { LimitHeroPreView } from './LimitHeroPreView';
import { LimitHeroSelectPanel } from './LimitHeroSelectPanel';

const TOKEN = 174;
const cards = () => RewardSuccessPanel.instance;
type Game = Awaited<ReturnType<typeof startGame>>;
const open = (game: Game, group: Panel = Panel.EVENTS) => game.open(LimitHeroPanel, () => PanelManager.open(group));
const draws = ({ sent }: Game) =>
  sent.flatMap(([name, , kind]) => (name === 'CG_ABS_ACT_SUMMON_ELITE_DRAW' ? [kind] : []));

test('the hero of an event is drawn for tokens, the first time for free, and again until they run out', async () => {
  const game = await startGame({ player: { items: { [TOKEN]: 9 } } });
  await open(game);
  expect(game.faults()).toEqual([]);
  await game.press('ten.press');
  expect([game.text(), draws(game)]).toEqual([expect.stringContaining('您的神将令不足'), []]);
  await game.press('one.press');
  expect([draws(game), game.player.items[TOKEN]]).toEqual([[1], 9]);
  await game.step(5000);
  expect(game.text('btnAgain')).toBe('招将一次');

  await game.give({ [TOKEN]: 3 });
  cards().close();
  await game.step(1000);
  await game.press('ten.press');
  await game.step(5000);
  expect(game.text('btnAgain')).toBe('招将十次');
  // With two left nobody draws ten: the cards stay.
  await game.press('btnAgain');
  expect([cards().inStage(), draws(game)]).toEqual([true, [1, 2]]);
  cards().close();
  expect(game.text('txtLeft')).toContain('>49<');
});

test('heroes who were paid for come although the player has left the event', async () => {
  const game = await startGame({ player: { items: { [TOKEN]: 10 } } });
  await open(game);
  connection.late = 800;
  await game.press('ten.press');
  await game.press('btnClose');
  await game.step(1000);
  expect([LimitHeroPanel.instance.inStage(), cards().inStage()]).toEqual([false, true]);
});

test('ten more are drawn in the event that has brought the cards, whatever was refused meanwhile', async () => {
  const game = await startGame({ player: { items: { [TOKEN]: 90 } } });
  await open(game);
  await game.press('ten.press');
  await game.step(5000);
  await game.open(LimitHeroPanel, Panel.EVENTS_3080);
  connection.refuse = '不行';
  await game.press('btnCancel', 'ten.press');
  connection.refuse = '';
  await game.step(1000);
  await game.press('btnClose', 'btnAgain');
  const events = game.sent.flatMap(([name, event]) => (name === 'CG_ABS_ACT_SUMMON_ELITE_DRAW' ? [event] : []));
  expect(events).toEqual([events[0], expect.not.toBeOneOf([events[0]]), events[0]]);
});

test('a fight to try the hero leads back to the event', async () => {
  const game = await startGame();
  await open(game);
  expect(await game.fight('btnTry')).toMatch(/^\(\d+%\)$/m);
  expect(LimitHeroPanel.instance.inStage()).toBe(true);
});

test('events are announced one after another, and lead to their heroes', async () => {
  const game = await startGame();
  limitedHeroes.announce();
  await game.step(500);
  const shown = () => LimitHeroPreView.instance.ui.hero.bodyID;
  expect([shown(), LimitHeroPreView.instance.inStage()]).toEqual(['401001', true]);
  await game.press('btnClose');
  await game.step(300);
  expect(shown()).toBe('502001');
  await game.press('btnGo');
  await game.step(500);
  expect(LimitHeroPanel.instance.tab?.panelID).toBe(Panel.LIMITED_HERO_3081);
  // Where there are several, the player is asked for a wish, and then sees who that is.
  await game.press('list[0].bg', 'btnSure');
  expect(LimitHeroPanel.instance.ui.hero.bodyID).toBe('101001');
  await game.press('btnRule');
  expect(AbsHeroDetailPanel.instance.inStage()).toBe(true);
  expect(game.text('txtRules')).toContain('2、每招募60次，必得一名活动神将。');
});

test('the player wishes for a hero of the camps that there are', async () => {
  const game = await startGame();
  await open(game, Panel.EVENTS_3080);
  const heros = [1, 4, 4].map((camp, i) => set(new HeroBriefInfo(), { id: 401001 + i, camp, name: `武将${i}` }));
  const panel = LimitHeroSelectPanel.instance;
  await game.open(LimitHeroSelectPanel, () =>
    panel.GC_ABS_ACT_SUMMON_ELITE_XINYI({ heros, newHeroIds: [401002], unused: 0, unused2: 0 }),
  );
  const { camps } = panel.ui;
  expect([0, 1, 2, 3, 4, 5].filter((i) => camps.item(i)!.visible)).toEqual([2, 3]);
  await game.press('btnSure');
  expect(game.text()).toContain('请先选择心仪武将');
  await game.press('camps.item3', 'list[1].bg', 'btnSure');
  expect(game.sent.at(-1)).toEqual(['CG_ABS_ACT_SUMMON_ELITE_CHOOSE', LimitHeroPanel.instance.tab!.id, 401003]);
  expect(panel.inStage()).toBe(false);
});
