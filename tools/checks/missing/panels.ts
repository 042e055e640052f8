import { readFileSync } from 'node:fs';
import { Panel } from '../../../src/data/Panel';
import { places, ways } from '../../../src/uikit/panels/registry';
import type { Missing } from '../../missing';
import { filesEnding } from '../../project';
import { unopenedPanels } from '../unopenedPanels';

/** Servers have numbers for these as well, which open nothing by themselves. */
const WITHOUT_PANEL: readonly number[] = [
  // Tabs of a panel that opens as a whole
  Panel.FIRST_RECHARGE_GIFT,
  Panel.SECOND_RECHARGE_GIFT,
  Panel.FIRST_SHARE,
  Panel.INVITATIONS,
  Panel.INVITATION_RANKING,
  Panel.MOMENTS_SHARE,
  // Events that no server holds any more
  Panel.LIFE_CARD_239,
  Panel.MONTHLY_SUMMONS,
  Panel.MONTHLY_TASKS_64,
  Panel.MONTHLY_TASKS_66,
  Panel.RV_FOLLOWING,
  Panel.VIP_SERVICE_275,
];

/** Some numbers only say which part of a panel a server has closed. */
function closedParts() {
  const code = filesEnding('.ts', 'src').map((file) => readFileSync(file, 'utf8'));
  return new Set(
    code.flatMap((text) => [...text.matchAll(/Close(?:d|List)\(Panel\.(\w+)\)/g)].map(([, name]) => name)),
  );
}

export const missing: Missing = () => {
  const parts = closedParts();
  return {
    'Panels that nothing has registered': Object.entries(Panel).flatMap(([name, id]) =>
      places.has(id) || ways.has(id) || WITHOUT_PANEL.includes(id) || parts.has(name) ? [] : name,
    ),
    'Panels that nothing opens': unopenedPanels(),
  };
};
