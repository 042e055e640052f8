import { Global } from '../../../base/Global';
import { disconnected } from '../../../base/moments';
import { jsonOf } from '../../../boot/web';
import { clock } from '../../../engine/clock';
import { storage } from '../../../engine/storage';
import { store } from '../../../engine/store';
import { after, stop } from '../../../engine/timers';
import { Msg } from '../../../net/Msg';
import { receive } from '../../../net/receive';

/** How much of its own coins the app is asked for, for what, and when. */
type Purchase = [count: number, buyId: number, moment: number];

/** While the cashier covered the game, the line may have died without a word. One that holds for so long was alive. */
const CERTAIN = 90_000;

const state = store(
  class {
    /** Purchases at the cashier, by their moments: nobody has said yet what became of them. */
    open = new Set<number>();
  },
);

const place = () => `paid ${Global.getAccount()}`;
/** What is damaged must not keep the next payment from being told. */
function kept(): Purchase[] {
  const purchases = jsonOf(storage.get(place()) ?? '');
  return Array.isArray(purchases) ? purchases.filter((one): one is Purchase => Array.isArray(one)) : [];
}
const keep = (purchases: readonly Purchase[]) =>
  purchases.length ? storage.set(place(), JSON.stringify(purchases)) : storage.remove(place());

function tell(purchases: readonly Purchase[]) {
  for (const [count, buyId] of purchases) {
    Msg.CG_TENCENT_BUY(1, Global.GLOBAL_ACCOUNT, Global.GLOBAL_SESSION_KEY, Global.GLOBAL_PF, count, buyId);
  }
  if (purchases.length && Msg.isConnect)
    after(state, place(), CERTAIN, () => keep(kept().filter(([, , moment]) => state.open.has(moment))));
}

/**
 * Goes before asking for the player's money: phones like to end a game that lies behind a cashier, and then nobody says that
 * he has `paid` or `failed`. Each login tells the server of what is noted, until that has certainly arrived. The server looks
 * what the app has taken, and pays it out once.
 */
export function notePurchase(count: number, buyId: number) {
  const purchase: Purchase = [count, buyId, clock.now];
  const [, , moment] = purchase;
  state.open.add(moment);
  keep([...kept(), purchase]);
  return {
    paid() {
      state.open.delete(moment);
      tell([purchase]);
    },
    failed() {
      state.open.delete(moment);
      keep(kept().filter(([, , other]) => other !== moment));
    },
  };
}

disconnected.add(() => stop(state, place()));
receive({ GC_ZZ_HUMAN_INFO: () => tell(kept()) });
