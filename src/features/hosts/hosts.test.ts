import { afterEach, expect, test, vi } from 'vitest';
import { android, iPhone } from '../../../practice/hosts/phoneApp';
import { publisherPage } from '../../../practice/hosts/publisherPage';
import { beginInHost } from '../../../test/inHost';
import { until } from '../../../test/time';
import { ServerMainPanel } from '../../boot/login/ServerMainPanel';

test('probe', async () => {
  const game = await beginInHost(iPhone);
  await until('the login screen', () => ServerMainPanel.instance.inStage()).catch((e) =>
    console.warn(game.text(), game.calls, e),
  );
  console.warn(game.text(), JSON.stringify(game.calls, null, 1));
  game.host.leave();
});
