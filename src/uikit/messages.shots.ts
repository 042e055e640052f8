import { Global } from '../base/Global';
import { end } from '../engine/owner';
import { set } from '../engine/set';
import { after } from '../engine/timers';
import { ItemInfo } from '../net/generated/records';
import { Alert } from './Alert';
import { MarqueeManager } from './MarqueeManager';
import { shots } from './shots';
import { Toast } from './Toast';

const item = set(new ItemInfo(), { name: '青龙偃月刀', rare: 5, cnt: 3 });

shots({
  alert: () => Alert.show('花费<span color="#c8402f">300元宝</span>重置今日的试炼次数？', undefined, Alert.TWO, true),
  alertLong: () => Alert.show('是否花费三百元宝重置今日的试炼次数，并重新挑战已经通关的全部关卡？'.repeat(8)),
  toasts: () => {
    Toast.show('领取成功', '', 60_000);
    Toast.show('背包已满，请先整理背包，再来领取这些奖励；没有领取的奖励会在三天之后发到邮箱', '', 60_000);
    Toast.show(item, '', 60_000);
  },
  marquee: async () => {
    MarqueeManager.show('恭喜 <span color="#ffbb5a">赵子龙</span> 在点将台招募到五星武将吕布！');
    await new Promise<void>((resolve) => after({}, 'shown', 1500, resolve));
    // It would move on before the picture is taken.
    end(Global.broadcastLayer.children[0]);
  },
});
