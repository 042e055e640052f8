import { receive, receiver } from '../../../uikit/panel';
import { FuwenSkillPanel } from './FuwenSkillPanel';

receive(receiver(() => FuwenSkillPanel.instance, 'GC_FUWEN_RARE_SKILL_QUERY', 'GC_ZHANFA_SKILL_VIEW'));
