// Purses pay what the player's own campaign brings in some hours, and say how much that is.
import { HOUR } from '../../src/base/durations';
import { ownIncome } from '../campaign/income';
import { type Contents, contentsOf } from '../items/boxes';
import { countOf, follow, type Player } from '../kit';
import { tellAgain, tellsOf } from '../role';

type Income = NonNullable<Contents['income']>;
export const worthOf = (player: Player, { item, hours }: Income) => ownIncome(player, hours * HOUR)[item] ?? 0;

const purses = [...contentsOf].flatMap(([id, { income }]) => (income ? [{ id, income }] : []));
for (const { id, income } of purses)
  tellsOf(id, (player) => ({ hangItem: [{ id: income.item, icon: income.item, cnt: worthOf(player, income) }] }));

const held = (player: Player) => purses.filter(({ id }) => countOf(player, id));
follow(
  (player) => held(player).map(({ income }) => worthOf(player, income)),
  (player, _, before) => {
    if (before) for (const { id } of held(player)) tellAgain(player, id);
  },
);
