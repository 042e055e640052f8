import { EventBus } from '../../data/eventBus';
import { ItemConst } from '../../data/itemConst';
import { SkillInfo } from '../../net/records';
import type { BasePanel } from '../../uikit/basePanel';
import { shots } from '../../uikit/shots';
import { DataSkill } from '../grid/GridData';
import { CommonGetPanel } from './CommonGetPanel';
import { CommonHelpPanel } from './CommonHelpPanel';
import { CommonTipPanel } from './CommonTipPanel';
import { TipRouter } from './tipRouter';

/** Until the server's answer has opened it. */
const opened = (panel: BasePanel) => new Promise<void>((resolve) => panel.pushShowedCallback(resolve));

const skill = Object.assign(new SkillInfo(), {
  ...{ id: 1031, icon: '1031', name: '七进七出', need: 5, lv: 3 },
  desc: '对前排敌人造成<span color="#c8402f">180%</span>攻击的伤害，并使自己闪避提升30%，持续2回合。',
});

shots({
  tip: () => CommonTipPanel.instance.show('招将令', '凭此令可以招募一名武将。'),
  help: () => {
    CommonHelpPanel.instance.show(ItemConst.HELP_MISC_8);
    return opened(CommonHelpPanel.instance);
  },
  contents: () => {
    CommonHelpPanel.instance.show(150, 60003);
    return opened(CommonHelpPanel.instance);
  },
  ways: () => {
    ItemConst.CG_ITEM_PATH(ItemConst.ITEM_GOLD, 1);
    return opened(CommonGetPanel.instance);
  },
  skill: () => EventBus.event('open_tip', new DataSkill(skill)),
  lockedSkill: () => TipRouter.show(new DataSkill(skill), undefined, true),
});
