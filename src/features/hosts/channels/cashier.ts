import type { HostAdapter } from '../../../boot/platform/hooks';
import { sayClosed } from '../../../boot/platform/payment';
import { jsonOf, serviceAt } from '../../../boot/web';
import { http } from '../../../engine/http';
import type { BuyItemInfo } from '../../../net/records';
import { Toast } from '../../../uikit/Toast';
import { fieldsOf } from '../answers';
import { type Answer, factsFor, program, type Told } from '../sdk';

type Pay = NonNullable<HostAdapter['pay']>;

/** What takes money. Without it nobody can pay, and the player reads that. */
export const till = program(sayClosed);
export const cashier = (path: string, ...told: Told<[BuyItemInfo]>[]): Pay => till(path, ...told);

/** An order that the game's own service has to make before anybody can pay. */
interface Order {
  /** Below the address of the game's services. */
  path(item: BuyItemInfo): string;
  body?: Parameters<typeof factsFor>[0];
  isMade(answer: Answer): boolean;
}

/** The same with such an order. What it is told may be `made(...)` by the service; `heard` is for its answer. */
export function cashierByOrder(
  { path, body, isMade }: Order,
  [name, ...told]: readonly [path: string, ...told: Told<[BuyItemInfo, Answer]>[]],
  heard = (_answer: Answer) => {},
): Pay {
  const pay = till(name, ...told);
  return async (item) => {
    if (!pay.isThere()) {
      sayClosed();
      return;
    }
    const address = serviceAt(path(item));
    // Asked for twice, it would be two orders.
    const reply = await (body ? http.post(address, JSON.stringify(factsFor(body, item))) : http.get(address));
    const answer = fieldsOf(reply.ok && jsonOf(reply.text));
    if (isMade(answer)) heard(fieldsOf(await pay(item, answer)));
    else Toast.show('获取订单失败');
  };
}

/** What the service has answered under that name. */
export const made = (name: string) => (_item: BuyItemInfo, answer: Answer) => answer[name];
