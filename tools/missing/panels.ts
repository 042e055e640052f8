/*
 * Lists ids from the panel tables that have no entry in the registry, and adds the panels that
 * nothing opens.
 */
import { panelTable, wayTable } from '../../src/uikit/panels/panelTable';
import { places, ways } from '../../src/uikit/panels/registry';
import type { Missing } from '../missing';
import { unopenedPanels } from '../unopenedPanels';

const without = (table: typeof panelTable, known: { has(id: number): boolean }) =>
  Object.entries(table).flatMap(([name, ids]) => {
    // A name whose ids are all known drops out; otherwise only its unknown ids are shown.
    const missing = ids.filter((id) => !known.has(id));
    return missing.length ? [`${name}: ${missing.join(', ')}`] : [];
  });

export const missing: Missing = () => ({
  'Panels that ids stand for': without(panelTable, places),
  'Ways in which ids open': without(wayTable, ways),
  'Panels that nothing opens': unopenedPanels(),
});
