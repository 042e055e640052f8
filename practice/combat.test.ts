import { describe, expect, test } from 'vitest';
import { startGame } from '../test/game';
import { until } from '../test/time';
import { CityState } from '../src/boot/cityEntry';
import { CombatType } from '../src/data/combatType';
import { receive } from '../src/net/receive';
import type { CombatFinishInfo, CombatPosInfo, CombatVideoInfo } from '../src/net/records';
import { Msg } from '../src/net/msg';
import { BattlePlayer } from '../src/module/battle/BattlePlayer';
import { turn } from './frame';
import { heroBag } from './heroes';
import { playerOf } from './frame/server';

const heard: { results: CombatFinishInfo[]; lineups: CombatPosInfo[]; videos: CombatVideoInfo[] } = {
  results: [],
  lineups: [],
  videos: [],
};
receive({
  GC_COMBAT_FINISH: (result) => heard.results.push(result),
  GC_COMBAT_POS_QUERY: (lineup) => heard.lineups.push(lineup),
  GC_COMBAT_VIDEO_QUERY: (videos) => {
    heard.videos = videos;
  },
});
const city = () => until('the city', () => CityState.isInCity && BattlePlayer.state === 0, 400_000);

describe('a fight from the table of switches', () => {
  test.each([
    ['short', 'result'],
    ['everything', 'result'],
    ['boss', 'result'],
    ['own', 'nothing'],
  ])('%s, then %s: back in the city', async (kind, ending) => {
    const game = await startGame({ url: `?fight.kind=${kind}&fight.ending=${ending}` });
    turn('fight.start', '');
    await until('the battle', () => BattlePlayer.nowFrameIndex > 0);
    await city();
    expect(game.text().includes('没有收到战斗结果')).toBe(ending === 'nothing');
  });

  test('may end with the connection', async () => {
    const game = await startGame({ url: '?fight.ending=disconnection' });
    turn('fight.start', '');
    await until('the loss', () => !playerOf('test').line, 12_000);
    await game.step(100);
    expect(BattlePlayer.state).toBe(BattlePlayer.STATE_STOP);
  });
});
