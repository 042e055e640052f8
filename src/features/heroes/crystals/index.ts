import { SoundManager } from '../../../base/SoundManager';
import { receive, receiver } from '../../../uikit/panel';
import { openCrystal } from '../window/crystalPlace';
import { ShuiJingChange } from './ShuiJingChange';
import { ShuiJingFinal } from './ShuiJingFinal';
import { ShuiJingTip } from './ShuiJingTip';
import { ShuiJingUpPanel } from './ShuiJingUpPanel';

openCrystal.fill((crystal, hero) => ShuiJingTip.instance.show(crystal, hero));

receive(ShuiJingChange);
receive(ShuiJingFinal);
receive({
  GC_SHUIJING_UPLV_DO(risen) {
    SoundManager.playUISound('heroUp');
    ShuiJingUpPanel.instance.GC_SHUIJING_UPLV_DO(risen);
  },
  ...receiver(() => ShuiJingUpPanel.instance, 'GC_SHUIJING_UPLV_QUERY'),
});
