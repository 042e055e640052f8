import { SessionHandler } from '../../boot/SessionHandler';
import type { CombatFinishInfo } from '../../net/records';
import { Toast } from '../../uikit/Toast';

type Follow = (result: CombatFinishInfo) => void;

/** Kinds of battle that go on in their own way. */
const own = new Map<number, Follow>();
let usual: Follow = ({ ret }) => {
  Toast.show(ret ? '战斗胜利' : '战斗失败', '', 1500);
  SessionHandler.GC_ENTER_CITY();
};

/**
 * What the player sees after a battle: `afterBattle(() => BattleEndPanel.instance.open())`. It leads on to the city.
 * Battles that lead elsewhere are named by their combat types.
 */
export function afterBattle(follow: Follow, types: readonly number[] = []) {
  if (!types.length) usual = follow;
  for (const type of types) own.set(type, follow);
}

export const showResult = (result: CombatFinishInfo) => (own.get(result.type) ?? usual)(result);
