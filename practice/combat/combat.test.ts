import { describe, expect, onTestFinished, test } from 'vitest';
import { CityState } from '../../src/boot/cityEntry';
import { Combat } from '../../src/data/Combat';
import { BattlePlayer } from '../../src/features/battle/BattlePlayer';
import { ChatPanel } from '../../src/features/chat/ChatPanel';
import { BattleEndPanel } from '../../src/features/lineup/result/BattleEndPanel';
import { BattleUnitList } from '../../src/gamekit/fighters/BattleUnitList';
import { askFight } from '../../src/gamekit/fights/askFight';
import { Msg } from '../../src/net/Msg';
import { receive } from '../../src/net/receive';
import type { CombatFinishInfo, CombatPosInfo, CombatVideoInfo } from '../../src/net/records';
import { startGame } from '../../test/game';
import { step, until } from '../../test/time';
import { fight } from '../fight';
import { battles, beginBattle } from '../fight/kinds';
import { playMatch } from '../fight/play';
import { rivals } from '../fight/rivals';
import { keptWounds } from '../fight/wounds';
import { turn } from '../frame';
import { playerOf } from '../frame/server';

let result: CombatFinishInfo | undefined;
let lineup: CombatPosInfo | undefined;
let records: CombatVideoInfo[] = [];
receive({
  GC_COMBAT_FINISH(finish) {
    result = finish.result;
  },
  GC_COMBAT_POS_QUERY(info) {
    lineup = info.lineup;
  },
  GC_COMBAT_VIDEO_QUERY({ videos }) {
    records = videos;
  },
});

async function begun() {
  await step(50);
  await until('the battle', () => BattlePlayer.nowFrameIndex > 0);
}
const me = () => playerOf('test');
/** Battles go like this until the test has ended: other tests fight in the same places. */
const rule = (entries: Parameters<typeof battles>[0]) => onTestFinished(battles(entries));

describe('a fight from the table of switches', () => {
  test.each([
    ['short', 'result'],
    ['everything', 'result'],
    ['boss', 'result'],
    ['own', 'nothing'],
  ])('%s, then %s: back in the city', async (kind, ending) => {
    const game = await startGame({ url: `?fight.kind=${kind}&fight.ending=${ending}` });
    turn('fight.start', '');
    await begun();
    await until('the end', () => CityState.isInCity || BattleEndPanel.instance.inStage(), 400_000);
    if (ending === 'result') await game.press('btnOK');
    expect(CityState.isInCity).toBe(true);
    expect(game.text().includes('没有收到战斗结果')).toBe(ending === 'nothing');
  });

  test('may end with the connection', async () => {
    const game = await startGame({ url: '?fight.ending=disconnection' });
    turn('fight.start', '');
    await until('the loss', () => !me().line, 12_000);
    await game.step(100);
    expect(BattlePlayer.state).toBe(BattlePlayer.STATE_STOP);
  });
});

test('players choose who fights for them, against whom the feature names', async () => {
  rule({
    [Combat.ILLUSION_TOWER]: {
      opponent: (_, level) => (level === '3' ? rivals('山贼', 1, { lv: 1, count: 1 }) : undefined),
      fought: (_, { isWon }, level) => ({ param: `${level}|${isWon}`, panelIDs: [9] }),
    },
  });
  const game = await startGame({ player: { lv: 50 } });
  const ask = async () => {
    Msg.CG_COMBAT_POS_QUERY('3', Combat.ILLUSION_TOWER);
    await game.step(50);
    return lineup!.list[0].netList.map(({ pos, bagIndex }) => [pos, bagIndex]);
  };
  const before = await ask();
  expect(before).toHaveLength(6);
  // Nobody can stand in two places.
  Msg.CG_COMBAT_POS_UPDATE(Combat.ILLUSION_TOWER, '2|2|0|0|0|0', 0, '');
  expect(await ask()).toEqual(before);
  Msg.CG_COMBAT_POS_UPDATE(Combat.ILLUSION_TOWER, '2|0|0|1|0|0', 1, '');
  expect(await ask()).toEqual([
    [1, 2],
    [4, 1],
  ]);

  result = undefined;
  Msg.CG_COMBAT_BEGIN('4', Combat.ILLUSION_TOWER);
  await game.step(500);
  expect(result).toBeUndefined();
  // Quick battles have nothing but a result.
  Msg.CG_COMBAT_BEGIN('3', Combat.ILLUSION_TOWER);
  await game.step(50);
  expect(result).toMatchObject({ ret: 1, type: Combat.ILLUSION_TOWER, param: '3|true', panelIDs: [9] });
  expect(result!.result.map(({ pos }) => pos)).toEqual([1, 4, 7, 13]);
});

describe('who fights for a player', () => {
  const opponent = () => rivals('山贼', 1, { lv: 45 });
  const fightAgain = async (type: number) => {
    Msg.CG_COMBAT_BEGIN('', type);
    await begun();
    const units = BattleUnitList.sortList.flatMap(({ unit }) => unit ?? []).filter(({ pos }) => pos < 7);
    return units.sort((a, b) => a.pos - b.pos);
  };

  test('keeps his wounds, where that is so, until he is healed', async () => {
    const wounds = keptWounds('drill');
    rule({ [Combat.DRILL]: { wounds, opponent } });
    const game = await startGame({ player: { lv: 50 } });
    const fresh = await fightAgain(Combat.DRILL);
    await game.press('btnExit');
    const hurt = result!.result.filter(({ pos, beHurt, hp }) => pos < 7 && beHurt > hp).map(({ pos }) => pos);
    expect(hurt.length).toBeGreaterThan(0);
    const after = await fightAgain(Combat.DRILL);
    await game.press('btnExit');
    expect(after.filter(({ hpNow, hpMax }) => hpNow < hpMax).map(({ pos }) => pos)).toEqual(hurt);
    for (const index of Object.keys(wounds.of(me()))) delete wounds.of(me())[Number(index)];
    expect((await fightAgain(Combat.DRILL)).map(({ hpNow }) => hpNow)).toEqual(fresh.map(({ hpNow }) => hpNow));
  });

  test('fights quickly where that is asked, whatever he has chosen for other fights', async () => {
    rule({ [Combat.FOG_WAR]: { opponent } });
    await startGame({ player: { lv: 50 } });
    askFight(() => true, { isQuick: true });
    beginBattle(me(), Combat.FOG_WAR, '', true);
    await until('the result', () => BattleEndPanel.instance.inStage());
    expect([CityState.isInCity, result!.type]).toEqual([true, Combat.FOG_WAR]);
  });

  test('may be somebody else', async () => {
    const drafted = rivals('我军', 7, { lv: 30, count: 3 });
    rule({ [Combat.FOG_WAR]: { attackers: () => [drafted], opponent } });
    await startGame({ player: { lv: 50 } });
    const own = await fightAgain(Combat.FOG_WAR);
    expect(own.map(({ heroID }) => heroID)).toEqual(drafted.heros.map(({ id }) => id));
  });
});

test('a fight can be kept, and seen again as it was', async () => {
  const game = await startGame({ player: { lv: 50 } });
  Msg.CG_COMBAT_BEGIN('', Combat.CAMPAIGN);
  await begun();
  const first = result!;
  await game.press('btnExit');
  Msg.CG_COMBAT_SAVE_VIDEO();
  Msg.CG_COMBAT_VIDEO_QUERY();
  await game.step(50);
  expect(records).toMatchObject([{ isWin: first.ret, atkRoleBase: { uuid: 'test' } }]);
  const [{ videoUuid }] = records;
  Msg.CG_COMBAT_LOOK_VIDEO(videoUuid, 2);
  await begun();
  expect(result).toMatchObject({ isVideo: 1, lookType: 2, result: first.result });
  await game.press('btnExit');
  Msg.CG_COMBAT_DEL_VIDEO(videoUuid);
  await game.step(50);
  expect(records).toEqual([]);
});

test('a fight that was shared can be watched from the chat', async () => {
  const game = await startGame({ player: { lv: 50 } });
  Msg.CG_COMBAT_BEGIN('', Combat.CAMPAIGN);
  await begun();
  const first = result!;
  await game.press('btnExit');
  Msg.CG_CHAT_COMBAT_SHARE(1, 0, 0);
  const { ui } = await game.open(ChatPanel);
  await game.press(`panel[${ui.panel.items.length - 1}].bg`);
  await begun();
  expect(result).toMatchObject({ isVideo: 1, lookType: 1, result: first.result });
});

test('the fights of a match come when the client asks for them', async () => {
  const game = await startGame({ player: { lv: 50 } });
  const orders = [1, 2].map((seed) => ({
    attackers: rivals('甲', seed, { lv: 40 }),
    defenders: rivals('乙', seed, { lv: 20 }),
    seed,
    type: Combat.LORD_TRIAL,
  }));
  playMatch(me(), orders);
  for (const [param, seen] of [
    ['1', 0],
    ['match|2|1', 1],
  ] as const) {
    Msg.CG_COMBAT_REPEAT(Combat.LORD_TRIAL, param);
    await begun();
    expect(result!.result.map(({ hurt }) => hurt)).toEqual(fight(orders[seen]).stats.map(({ hurt }) => hurt));
    await game.press('btnExit');
  }
  Msg.CG_COMBAT_REPEAT(Combat.LORD_TRIAL, '3');
  await game.step(50);
  expect(game.text()).toContain('没有更多的战斗');
});
