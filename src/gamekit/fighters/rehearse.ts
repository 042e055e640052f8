import type { BattleRole } from './BattleRole';
import type { Script } from './Timeline';

/** For one movement of one figure. */
const TIME = 15;

/** Works out movements one by one, so that nothing halts when each is seen for the first time. */
export function* rehearse(roles: readonly (BattleRole | undefined)[], actions: readonly string[]): Script {
  for (const action of actions) {
    for (const role of [...roles]) {
      const { template } = role?.skeleton ?? {};
      if (template?.animation(action)) template.posesOf(action);
      yield TIME;
    }
  }
}
