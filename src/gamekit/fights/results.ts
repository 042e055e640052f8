import { SessionHandler } from '../../boot/SessionHandler';
import { type CombatFinishInfo, entries, entry, Toast } from '../../uikit/panel';
import { Fighting } from './askFight';
import { SceneSwitcher } from './SceneSwitcher';

/** What the player sees after a battle. It leads on to the city. */
export const showResult = entry(({ ret }: CombatFinishInfo) => {
  Toast.show(ret ? '战斗胜利' : '战斗失败', '', 1500);
  SessionHandler.GC_ENTER_CITY();
});

/** Kinds of battle that end in their own way, by their combat types. */
export const showResultOf = entries((_type: number, result: CombatFinishInfo) => showResult(result));

/** Nobody has watched the fight: its result comes over whatever can be seen now, and leads back to there. */
export function foughtTo(result: CombatFinishInfo) {
  Fighting.arrives();
  SceneSwitcher.leadBack(result);
  showResultOf(result.type, result);
}
