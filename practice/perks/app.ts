// The services of the phone app's channels: who somebody is, and what he is about to pay.
import { services } from '../frame/services';
import { switches } from '../frame/switches';

const app = switches('app', {
  refuseLogin: { about: 'The channel of the phone app knows nobody any more', value: false },
  refuseOrder: { about: 'The channel of the phone app takes no orders', value: false },
});

/** Whoever has a key is somebody. */
const login = (account: string | null, key: string | null, host: string) =>
  app.refuseLogin || !account || !key
    ? { result: 1, msg: 'Who are you?' }
    : {
        result: 0,
        data: { id: account, openid: account },
        resourceHost: '',
        userIp: '127.0.0.1',
        log_login: `http://${host}/game/login.php`,
        all_server_list: `http://${host}/game/getServerList.php`,
        last_server_list: `http://${host}/game/getServerList.php`,
        notice_query: `http://${host}/api/get_notice.php`,
        cadpa: `http://${host}/api/cadpa.php`,
        version: '1.0.',
      };

services({
  '/vo/auth.php': ({ query, host }) => login(query.get('cchid'), query.get('access_token'), host),
  '/vo/ios/auth.php': ({ query, host }) => login(query.get('uid'), query.get('token'), host),
  '/ult/auth.php': ({ query, host }) => login(query.get('token'), query.get('token'), host),
  '/ult/sync_order.php': ({ query }) => ({ status: !app.refuseOrder && query.get('orderNo') ? 'success' : 'failed' }),
});
