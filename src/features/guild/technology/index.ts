import { receive, receiver } from '../../../uikit/panel';
import { enterHouse } from '../hall/houses';
import { TecResetPanel } from './TecResetPanel';
import { UnionDunJiaPanel } from './UnionDunJiaPanel';
import { UnionTecMainPanel } from './UnionTecMainPanel';
import { UnionTecPanel } from './UnionTecPanel';

enterHouse.fill({ btnTechnology: () => UnionTecMainPanel.instance.show() });

receive(UnionTecPanel);
receive({
  ...receiver(() => UnionDunJiaPanel.instance, 'GC_UNION_SKILL_QUERY', 'GC_UNION_SKILL_DO'),
  ...receiver(() => TecResetPanel.instance, 'GC_UNION_SKILL_RESET_QUERY'),
  GC_UNION_SKILL_RESET(answer) {
    UnionDunJiaPanel.instance.GC_UNION_SKILL_RESET(answer);
    TecResetPanel.instance.GC_UNION_SKILL_RESET();
  },
});
