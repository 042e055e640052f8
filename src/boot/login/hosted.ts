// The login of players whom their host has logged in. Belongs to the first load.
import { Global } from '../../base/Global';
import { receive } from '../../net/receive';
import { hostedLogin } from '../loginRoads';
import { ServerList } from './ServerList';
import { ServerMainPanel } from './ServerMainPanel';

hostedLogin.fill(() => ({
  prepare: (ready) => ServerList.query(ready),
  fetch: (done) => ServerMainPanel.instance.fetch(done),
  open: () => ServerMainPanel.instance.open(),
}));

receive({ GC_ZZ_HUMAN_INFO: () => ServerList.sendLogin2php(Global.GLOBAL_SERVER_ID) });
