import { beforeAll, describe, expect, test } from 'vitest';
import { startGame } from '../../../test/game';
import { Combat } from '../../data/Combat';
import { DataHero } from '../../gamekit/cells/GridData';
import { bonusOf, formationSign } from '../../gamekit/fights/campBonus';
import { kindOf } from '../../gamekit/fights/fights';
import { goalsOf, isConditionMet, readGoals } from '../../gamekit/fights/goals';
import { resultOf, shownOf } from '../../gamekit/fights/outcome';
import { emptyTeam, strongest, type Team } from '../../gamekit/fights/teams';
import { Lineup } from '../../gamekit/lineup/Lineup';
import {
  CombatFinishInfo,
  CombatPosSlotInfo,
  CombatPosTeamInfo,
  CombatStatInfo,
  HeroBriefInfo,
  ItemInfo,
} from '../../net/records';
import { set } from '../../uikit/panel';

const hero = (index: number, more: Partial<HeroBriefInfo> = {}, helphero = false) =>
  Object.assign(new DataHero(set(new HeroBriefInfo(), { id: index, fatherID: index, index, ...more })), { helphero });
const stored = (...netList: Partial<CombatPosSlotInfo>[]) =>
  set(new CombatPosTeamInfo(), { netList: netList.map((slot) => set(new CombatPosSlotInfo(), slot)) });

describe('what a line-up tells the server', () => {
  const heroes = [1, 2, 3, 4].map((index) => hero(index));

  test('one team, with those who help apart from it', () => {
    // Both are the first of their kind.
    const helper = hero(1, {}, true);
    const lineup = new Lineup([stored({ pos: 2, bagIndex: 1 }, { pos: 4, helpIndex: 1 })], [helper, ...heroes], 1);
    expect(lineup.written()).toEqual({ lineup: '0|1|0|0|0|0', helpers: '0|0|0|1|0|0' });
    lineup.team = emptyTeam;
    expect(lineup.written()).toBeUndefined();
  });

  test('several teams, and those as they were that nobody has looked at', () => {
    // Hero 9 can not be chosen any more.
    const teams = [stored({ pos: 1, bagIndex: 1 }), stored({ pos: 6, bagIndex: 9 }), stored({ pos: 3, bagIndex: 3 })];
    const three = new Lineup(teams, heroes, 3);
    three.show(2);
    expect(three.written()?.lineup).toBe('1|0|0|0|0|0,0|0|0|0|0|9,0|0|3|0|0|0');
    three.show(1);
    expect(three.written()).toBeUndefined();
    expect(new Lineup([teams[0], teams[2]], heroes, 2).written()?.lineup).toBe('1|0|0|0|0|0,0|0|3|0|0|0,');
    expect(new Lineup([teams[0]], heroes, 3).written()).toBeUndefined();
  });
});

test('the strongest stand together: nobody twice, nobody from another team, nobody who is dead', () => {
  const strong = hero(1, { camp: 1, zhandouli: 90 });
  const heroes = [
    strong,
    hero(2, { camp: 1, zhandouli: 80, fatherID: 1 }),
    hero(3, { camp: 2, zhandouli: 70 }),
    hero(4, { camp: 1, zhandouli: 60, hpMax: 10 }),
    hero(5, { camp: 0, zhandouli: 50 }),
    hero(6, { camp: 1, zhandouli: 99, hp: 1, hpMax: 10 }),
  ];
  const indexes = (team: Team) => team.flatMap((one) => one?.index ?? []);
  expect(indexes(strongest(heroes, []))).toEqual([6, 1, 3]);
  expect(indexes(strongest(heroes, [[strong]]))).toEqual([6, 3]);
  expect(indexes(strongest(heroes, [], 2))).toEqual([3]);
});

test('camps: the sign of a line-up, and what it is good for', () => {
  expect(
    [
      [1, 1, 1, 1, 1, -1],
      [2, 2, 2, 2, 2, 2],
      [1, 1, 1, 2, 2, 2],
      [7, 7, 7, 1, 2, 3],
    ].map(formationSign),
  ).toEqual([0, 2, 'quan', 7]);
  const basic = [1, 2, 3].map((num) => ({ num, attrs: [{ key: 1, value: num * 100 }] }));
  const expand = [1, 2].map((camp) => ({ camp, attrs: [{ key: camp, value: 5 }] }));
  expect(bonusOf([1, 1, 1, 2, 2, -1], basic, expand)).toEqual([
    { key: 1, value: 515 },
    { key: 2, value: 10 },
  ]);
});

describe('the stars of a stage', () => {
  const shu = hero(1, { camp: 2, job: 3, fatherID: 77 });
  const wei = hero(2, { camp: 3, job: 3 });

  test.each([
    [[1, 2, 1], true],
    [[1, 2, 2], false],
    [[2, 2, 0], false],
    [[4, 3, 2], true],
    [[9, 2, 2], true],
    [[10, 2, 1], false],
    [[11, 3, 4], false],
    [[13, 77, 0], true],
    [[13, 78, 0], false],
    [[8, 1, 1], false],
  ])('%j is met: %s', (param2, isMet) => {
    const team = [shu, wei, undefined];
    expect(isConditionMet(readGoals(JSON.stringify({ param2 }))!, team, [team, [shu]])).toBe(isMet);
  });

  test('texts are filled, and one that makes no sense shows no stars', () => {
    const goals = readGoals(
      '{"desc1":"赢","desc2":"上阵{1}","heroName":"赵云","param2":[13],"desc3":"{1}个{2}-3-魏"}',
    )!;
    expect(goalsOf({ ...goals, starState: 2 })).toEqual([
      { text: '赢', isReached: true },
      { text: '上阵赵云', isReached: false },
      { text: '3个魏', isReached: true },
    ]);
    const isWon = (stars: string) => goalsOf(readGoals(stars)!)[0].isReached;
    expect(['{}', '{"starState":null}', '{"starState":0}'].map(isWon)).toEqual([false, false, true]);
    expect(['', '{"desc1":', '7', 'null'].map(readGoals)).toEqual([undefined, undefined, undefined, undefined]);
  });
});

describe('what a result shows', () => {
  beforeAll(() => startGame());
  const unit = (pos: number, hurt: number, body: string) => set(new CombatStatInfo(), { pos, hurt, body, name: body });
  const result = [unit(1, 30, 'a'), unit(2, 50, 'b'), unit(7, 120, 'c')];
  const prize = [new ItemInfo()];

  test.each<[string, number, Partial<CombatFinishInfo>, object]>([
    ['a stage, and the next one', Combat.CAMPAIGN, { ret: 1, param: '0' }, { shows: 'rewards', next: '下一关' }],
    ['the end of a chapter', Combat.CAMPAIGN, { ret: 1, param: '2' }, { confirm: '下一章', next: undefined }],
    ['a lost stage', Combat.CAMPAIGN, {}, { shows: 'advice', looksWon: false, canShare: true }],
    [
      'an arena',
      Combat.LEAGUE,
      { param: '9|8|-1' },
      {
        shows: 'sides',
        points: [
          [9, -1],
          [8, 0],
        ],
      },
    ],
    ['a lost arena that brings something', Combat.LEAGUE, { items: prize }, { shows: 'rewards' }],
    ['the record of an arena', Combat.LEAGUE, { isVideo: 1 }, { shows: 'sides', canSave: false }],
    ['any other record', Combat.CAMPAIGN, { isVideo: 1 }, { shows: 'nothing', canShare: false }],
    [
      'a boss that still lives',
      Combat.FRIEND_BOSS,
      { param: '5' },
      { looksWon: true, next: '下一场', shows: 'rewards' },
    ],
    ['a boss that is dead', Combat.GUILD_DUNGEON, { ret: 1 }, { isBossKilled: true, shows: 'rewards' }],
    ['a fief', Combat.FIEF_BOSS, {}, { shows: 'rewards', looksWon: false }],
    ['a dungeon with more to do', Combat.DAILY_DUNGEON, { ret: 1, param: '2' }, { confirm: null }],
    ['the best of all attempts', Combat.TRIAL_EVENT, { ret: 1, param: '7|7|3' }, { isRecord: true, shows: 'nothing' }],
    [
      'a fog war',
      Combat.FOG_WAR,
      { param: '2', result },
      { shows: 'nothing', series: { lost: 2 }, best: { body: 'b', share: 62 } },
    ],
    ['a hero on show', Combat.HERO_SHOWN_53, { ret: 1, result }, { best: { body: 'b', share: 25 } }],
    ['a tower without sense', Combat.TRIAL_TOWER, { ret: 1, param: '{' }, { goals: undefined, shows: 'rewards' }],
  ])('%s', (_, type, more, shown) => {
    const given = resultOf(set(new CombatFinishInfo(), { type, ...more }));
    expect(shownOf(given, kindOf(type).outcome?.(given))).toMatchObject(shown);
  });
});
