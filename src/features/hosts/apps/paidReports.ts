import { Global } from '../../../base/Global';
import { disconnected } from '../../../base/moments';
import { jsonOf } from '../../../boot/web';
import { storage } from '../../../engine/storage';
import { after, stop } from '../../../engine/timers';
import { Msg } from '../../../net/Msg';
import { receive } from '../../../net/receive';

/** What the app has been paid, in its own coins, and for what. */
type Paid = [count: number, buyId: number];

/** While the cashier covered the game, the line may have died without a word. One that holds for so long was alive. */
const CERTAIN = 90_000;

const timers = {};
const place = () => `paid ${Global.getAccount()}`;
/** What is damaged must not keep the next payment from being told. */
function kept(): Paid[] {
  const reports = jsonOf(storage.get(place()) ?? '');
  return Array.isArray(reports) ? reports.filter((one): one is Paid => Array.isArray(one)) : [];
}

function tell(reports: readonly Paid[]) {
  for (const [count, buyId] of reports) {
    Msg.CG_TENCENT_BUY(1, Global.GLOBAL_ACCOUNT, Global.GLOBAL_SESSION_KEY, Global.GLOBAL_PF, count, buyId);
  }
  if (reports.length && Msg.isConnect) after(timers, place(), CERTAIN, () => storage.remove(place()));
}

/**
 * Makes the server look what the app's cashier has taken, and give the player what he has paid for. That is told again at
 * each login until it has certainly arrived: the server pays out only once.
 */
export function reportPaid(...paid: Paid) {
  storage.set(place(), JSON.stringify([...kept(), paid]));
  tell([paid]);
}

disconnected.add(() => stop(timers, place()));
receive({ GC_ZZ_HUMAN_INFO: () => tell(kept()) });
