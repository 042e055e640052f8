import { SoundManager } from '../../../base/SoundManager';
import { receive } from '../../../uikit/panel';
import { openCrystal } from '../window/crystalPlace';
import { ShuiJingChange } from './ShuiJingChange';
import { ShuiJingFinal } from './ShuiJingFinal';
import { ShuiJingTip } from './ShuiJingTip';
import { ShuiJingUpPanel } from './ShuiJingUpPanel';

openCrystal.fill((crystal, hero) => ShuiJingTip.instance.show(crystal, hero));

receive(ShuiJingChange);
receive(ShuiJingFinal);
receive(ShuiJingUpPanel);
receive({ GC_SHUIJING_UPLV_DO: () => SoundManager.playUISound('heroUp') });
