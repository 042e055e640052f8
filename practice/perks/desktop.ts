// What apps with mini-games do to be found again: the game on the player's desktop, and in the side bar.
import { HostKind } from '../../src/boot/platform/codes';
import { ItemConst } from '../../src/data/ItemConst';
import { Panel } from '../../src/data/Panel';
import { events, showAgain, withEventOn } from '../events/frame';
import { cityIcons } from '../events/icons';
import { answer, day, type Goods, type Player, reward, state, switches } from '../kit';
import { sendGift } from '../mail';
import { listOf } from '../role';

const { ITEM_ZUANSHI, ITEM_ZHAOJINLIN, ITEM_YINGHUN } = ItemConst;

const MISSING = 0;
const READY = 1;
const TAKEN = 2;
const shortcut = state('shortcut', () => ({ state: MISSING }));
const forShortcut: Goods = { [ITEM_ZUANSHI]: 200, [ITEM_ZHAOJINLIN]: 5, [ITEM_YINGHUN]: 500 };

const { DY_MINI_GAME, BILI_MINI_GAME, ALIPAY_GAME, TAOBAO_GAME, MINI_GAME } = HostKind;
const apps: readonly string[] = [DY_MINI_GAME, BILI_MINI_GAME, ALIPAY_GAME, TAOBAO_GAME, MINI_GAME];
const desktop = switches('desktop', {
  everywhere: { about: 'The reward for the game on the desktop is offered in every host', value: false },
});
const hasDesktop = ({ host }: Player) => desktop.everywhere || apps.includes(host);

cityIcons({ [Panel.DESKTOP_SHORTCUT]: { name: '桌面登录礼', order: 5, lv: 1 } });
events({
  [Panel.DESKTOP_SHORTCUT]: {
    name: '桌面登录礼',
    isOver: (player) => !hasDesktop(player) || shortcut(player).state === TAKEN,
    isRed: (player) => shortcut(player).state === READY,
    show(player, { activityId }) {
      const { state } = shortcut(player);
      player.send.GC_ADD_DESKTOP_QUERY({ activityId, reward: { id: 1, state, items: listOf(forShortcut) } });
    },
    claim(player) {
      const mine = shortcut(player);
      if (mine.state === MISSING) player.refuse('请先从桌面进入游戏');
      else if (mine.state === TAKEN) player.refuse('奖励已领取');
      else {
        mine.state = TAKEN;
        reward(player, forShortcut);
      }
    },
  },
});

const today = day.state('sideBar', () => ({ isGreeted: false }));

const withShortcut = withEventOn(Panel.DESKTOP_SHORTCUT);
answer({
  CG_ADD_DESKTOP_CANGET(player, activityId) {
    withShortcut(player, activityId, (event) => {
      const mine = shortcut(player);
      if (mine.state === MISSING) mine.state = READY;
      showAgain(player, event);
    });
  },
  /** He has come from the side bar. */
  CG_DOUYIN_SDK_OK(player) {
    if (today(player).isGreeted) return;
    today(player).isGreeted = true;
    sendGift(player, '入口有礼', '感谢您从侧边栏进入游戏，这是今天的奖励。', { [ITEM_ZUANSHI]: 100 });
  },
});
