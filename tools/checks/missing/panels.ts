import { Panel } from '../../../src/data/Panel';
import { places, ways } from '../../../src/uikit/panels/registry';
import type { Missing } from '../../missing';
import { unopenedPanels } from '../unopenedPanels';

export const missing: Missing = () => ({
  'Panels that nothing has registered': Object.entries(Panel).flatMap(([name, id]) =>
    places.has(id) || ways.has(id) ? [] : name,
  ),
  'Panels that nothing opens': unopenedPanels(),
});
