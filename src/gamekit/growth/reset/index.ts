/*
 * Brings the server's answers to the reset dialog: offers reach the panel's own handlers, while
 * confirmations go through done, which closes it only for the matching kind.
 */
import { receive } from '../../../uikit/panel';
import { RewardCommonPanel } from '../../dialogs/RewardCommonPanel';
import { HeroResetPanel } from './HeroResetPanel';

receive(HeroResetPanel);
receive({
  GC_HERO_RESET: () => HeroResetPanel.instance.done('hero'),
  GC_HERO_EQUIP_ZHUHUN_QUERY: () => HeroResetPanel.instance.done('soul'),
  GC_TIANFU_RESET_DO: () => HeroResetPanel.instance.done('talents'),
  GC_ZHANFA_RESET_DO: () => HeroResetPanel.instance.done('tactic'),
  GC_PEISHI_REMAKE_DO({ returned }) {
    HeroResetPanel.instance.done('pendant');
    // Shown even if done closed nothing.
    RewardCommonPanel.instance.show(returned);
  },
});
