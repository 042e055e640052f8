import { http } from '../../engine/http';
import { Alert } from '../../uikit/Alert';
import { entry } from '../../uikit/entry';
import { withQuery } from '../web';

/** Whether the player is still at the login. */
export const isLoginSeen = entry(() => false);

/** Fetches what the login service has to say. A text that comes when the player has gone on is not shown any more. */
export async function fetchText(
  address: string,
  query: Record<string, string | number>,
  show: (text: string) => unknown,
): Promise<void> {
  const reply = await http.get(withQuery(address, query), { timeout: 5000, retries: 1 });
  if (!isLoginSeen()) return;
  if (reply.ok && show(reply.text) !== false) return;
  const again = (answer: number) => {
    if (answer === Alert.CONFIRM) fetchText(address, query, show);
  };
  Alert.show('内容加载失败，请检查网络后重试', again, Alert.TWO, false, '', '取消', '重试');
}
