import { receive, receiver } from '../../../uikit/panel';
import { RewardCommonPanel } from '../../dialogs/RewardCommonPanel';
import { HeroResetPanel } from './HeroResetPanel';

receive(
  receiver(
    () => HeroResetPanel.instance,
    'GC_HERO_RESET_QUERY',
    'GC_HERO_EQUIP_ZHUHUN_RESET_QUERY',
    'GC_SHUIJING_RESET_QUERY',
    'GC_PEISHI_REMAKE_QUERY',
  ),
);
receive({
  GC_HERO_RESET: () => HeroResetPanel.instance.done('hero'),
  GC_HERO_EQUIP_ZHUHUN_QUERY: () => HeroResetPanel.instance.done('soul'),
  GC_PEISHI_REMAKE_DO({ returned }) {
    HeroResetPanel.instance.done('pendant');
    RewardCommonPanel.instance.show(returned);
  },
});
