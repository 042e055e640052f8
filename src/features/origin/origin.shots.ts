/*
 * Registers scenes to be pictured: each opens a panel of the feature, some drive it on by messages
 * or calls, and `passed` and `hold` settle the moment that is seen.
 */
import { HeroBag } from '../../gamekit/bags/HeroBag';
import { Msg } from '../../uikit/panel';
import { hold, opened, passed, shots } from '../../uikit/shots';
import { OriginCallPanel } from './OriginCallPanel';
import { OriginRewardPanel } from './OriginRewardPanel';
import { OriginZhihuanPanel } from './OriginZhihuanPanel';

const atGate = () => opened(OriginCallPanel.instance, (gate) => gate.open(), 600);
const swapping = () => opened(OriginZhihuanPanel.instance, (dialog) => dialog.open(), 600);

shots({
  prayers: atGate,
  async prayerHeard() {
    await atGate();
    // Sent directly, without choosing a camp or pressing the button; 700 ms later is an early
    // moment of the same course that `prayerAnswered` follows to 1500.
    Msg.CG_XIANZHI_ZHAOHUAN_DO(2, 1);
    await passed(700);
    hold();
  },
  async prayerAnswered() {
    await atGate();
    Msg.CG_XIANZHI_ZHAOHUAN_DO(2, 1);
    await passed(1500);
    hold();
  },
  prayerChances: () => opened(OriginRewardPanel.instance, (dialog) => dialog.show(5), 600),
  heroSwap: swapping,
  async heroSwapped() {
    await swapping();
    const hero = HeroBag.getActiveHeros().find(({ star, camp, isLock }) => star === 5 && camp < 5 && !isLock)!;
    OriginZhihuanPanel.instance.choose(hero);
    OriginZhihuanPanel.instance.draw();
    await passed(1500);
  },
});
