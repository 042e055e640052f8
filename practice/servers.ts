// What the login service says over HTTP: the servers to choose from, notices and legal texts.
import { address } from './frame/server';
import { services } from './frame/services';
import { switches } from './frame/switches';

const login = switches('login', {
  servers: { about: 'How many servers the list has', value: 45 },
  consent: { about: 'How the player agrees to the privacy policy', value: 1, choices: [0, 1, 2, 3, 4] },
  direct: { about: 'Enters the last server without asking', value: false },
  notice: { about: 'The notices open by themselves', value: false },
  broken: { about: 'The lists of servers come damaged', value: false },
});

const names = ['桃园结义', '虎牢关', '官渡', '赤壁', '长坂坡', '定军山', '五丈原', '街亭', '华容道'];

/** In every state: new, busy, closed, and one that does not say. */
const serverAt = (id: number) => ({
  id,
  sid: id,
  name: `${id}区 ${names[id % names.length]}`,
  status: id === login.servers ? 1 : id % 7 === 0 ? 3 : id % 11 === 0 ? 0 : 2,
  server: address(),
  isNewAccount: 0,
  can_create_role: 1,
  privatePolicy: login.consent,
  directEnter: Number(login.direct),
  cadpa: 1,
  showNotice: Number(login.notice),
});

const paragraphs = (...texts: string[]) => texts.map((text) => `<p>${text}</p>`).join('');

services({
  '/game/getServerList.php'({ query }) {
    if (login.broken) return '<html>502 Bad Gateway</html>';
    const all = Array.from({ length: login.servers }, (_, i) => serverAt(i + 1));
    return query.get('lst') === 'last' ? all.slice(-3).reverse() : all;
  },
  '/game/login.php': () => ({ result: 0 }),
  '/api/get_notice.php': () => [
    {
      title: ['<p><font color="#c8402f">练习服务器 · Practice server</font></p>'],
      content: [
        paragraphs(
          '各位主公：这里的一切只在你的电脑上，可以放心尝试。',
          'My lords: everything here stays on your own machine. Try whatever you like.',
        ),
      ],
    },
  ],
  '/api/user_agreement.php': ({ query }) =>
    query.get('type') === 'user'
      ? paragraphs('这是练习服务器，没有账号，也没有付费。', 'This is a practice server, without accounts or payments.')
      : paragraphs('游戏进度只保存在这台电脑上。', 'Your progress is kept on this machine and nowhere else.'),
  '/api/cadpa.php': () => paragraphs('本游戏适合十二岁以上的玩家。', 'For players of twelve years and older.'),
});
