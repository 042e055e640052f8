import { thousandDraws } from '../../../gamekit/draws/drawSources';
import { eventDialog, eventPanel } from '../../../gamekit/events/eventPages';
import { Panel } from '../../../uikit/panel';
import { qianchoupanel } from './qianchoupanel';
import { qianchouSuccessPanel } from './qianchouSuccessPanel';

eventPanel(qianchoupanel, {
  ids: [Panel.THOUSAND_DRAWS],
  results: ['GC_THOUSAND_DRAWCARD_GET', 'GC_THOUSAND_DRAWCARD_SELECTED', 'GC_THOUSAND_DRAWCARD_REWARD'],
});
eventDialog(qianchouSuccessPanel);
thousandDraws.fill(() => qianchoupanel.instance.draws);
