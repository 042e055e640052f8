/*
 * Registers the draw panel and its choice dialog, and fills the shared draw source with a
 * function, so the draws are read when it is called.
 */
import { thousandDraws } from '../../../gamekit/draws/drawSources';
import { eventDialog, eventPanel, Panel } from '../../../gamekit/events/page';
import { qianchoupanel } from './qianchoupanel';
import { qianchouSuccessPanel } from './qianchouSuccessPanel';

eventPanel(qianchoupanel, {
  ids: [Panel.THOUSAND_DRAWS],
  results: ['GC_THOUSAND_DRAWCARD_GET', 'GC_THOUSAND_DRAWCARD_SELECTED', 'GC_THOUSAND_DRAWCARD_REWARD'],
});
eventDialog(qianchouSuccessPanel);
thousandDraws.fill(() => qianchoupanel.instance.draws);
