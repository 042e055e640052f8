import { opened, shots } from '../../uikit/shots';
import { FuwenSkillPanel } from './skills/FuwenSkillPanel';

shots({
  runeSkillTiers: () =>
    opened(FuwenSkillPanel.instance, (one) => one.show(FuwenSkillPanel.FUWEN, FuwenSkillPanel.HEIGHT)),
});
