// What the login service says over HTTP: the servers to choose from, notices and legal texts.
import { address } from '../frame/server';
import { services } from '../frame/services';
import { switches } from '../frame/switches';
import { ageNotice, notices, privacyPolicy, userAgreement } from './loginTexts';

const login = switches('login', {
  servers: { about: 'How many servers the list has', value: 45 },
  fresh: { about: 'The player has not played anywhere yet', value: false },
  consent: { about: 'How the player agrees to the privacy policy', value: 1, choices: [0, 1, 2, 3, 4] },
  direct: { about: 'Enters the last server without asking', value: false },
  notice: { about: 'The notices open by themselves', value: false },
  broken: { about: 'Lists and notices come damaged', value: false },
});

const names = [
  '桃园结义',
  '黄巾之乱',
  '十常侍',
  '温酒斩将',
  '虎牢关',
  '三英战吕布',
  '连环计',
  '凤仪亭',
  '辕门射戟',
  '煮酒论英雄',
  '白门楼',
  '千里走单骑',
  '过五关',
  '古城会',
  '官渡',
  '乌巢',
  '的卢飞渡',
  '三顾茅庐',
  '隆中对',
  '博望坡',
  '新野',
  '长坂坡',
  '当阳桥',
  '舌战群儒',
  '草船借箭',
  '借东风',
  '赤壁',
  '华容道',
  '南郡',
  '甘露寺',
  '潼关',
  '葭萌关',
  '落凤坡',
  '成都',
  '单刀赴会',
  '逍遥津',
  '定军山',
  '汉中',
  '水淹七军',
  '麦城',
  '夷陵',
  '白帝城',
  '七擒孟获',
  '空城计',
  '五丈原',
];

const NEW = 1;
const BUSY = 2;
const CLOSED = 3;

function statusOf(id: number) {
  if (id > login.servers - 2) return NEW;
  if (id % 7 === 0) return CLOSED;
  return id % 11 === 0 ? 0 : BUSY;
}

/** In every state: new, busy, closed, one that does not say, and one that takes no new players. */
const serverAt = (id: number) => ({
  id,
  sid: id,
  name: `${id}服 ${names[(id - 1) % names.length]}`,
  status: statusOf(id),
  server: address(),
  isNewAccount: Number(login.fresh),
  can_create_role: id % 9 === 4 ? 0 : 1,
  privatePolicy: login.consent,
  directEnter: Number(login.direct),
  cadpa: 1,
  showNotice: Number(login.notice),
});

const sorry = '<html>502 Bad Gateway</html>';

services({
  '/game/getServerList.php'({ query }) {
    if (login.broken) return sorry;
    const all = Array.from({ length: login.servers }, (_, i) => serverAt(i + 1));
    if (query.get('lst') !== 'last') return all;
    return login.fresh ? [] : all.slice(-4).reverse();
  },
  /** Apps say who plays by a code or a key, and here that is the player's account. */
  '/game/appLogin.php'({ body }) {
    const said = new URLSearchParams(body);
    const account = ['code', 'authCode', 'session', 'token', 'playerId'].map((name) => said.get(name)).find(Boolean);
    return { GLOBAL_ACCOUNT: account, GLOBAL_OPENID: account, GLOBAL_TIMESTAMP: '1', GLOBAL_AUTHKEY: 'key' };
  },
  '/game/login.php': () => ({ result: 0 }),
  '/api/get_notice.php': () => (login.broken ? sorry : notices),
  '/api/user_agreement.php': ({ query }) => (query.get('type') === 'user' ? userAgreement : privacyPolicy),
  '/api/cadpa.php': () => ageNotice,
});
