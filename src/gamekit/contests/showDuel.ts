import type { Node } from '../../engine/Node';
import type { Label } from '../../engine/text/Label';
import type { RoleBaseInfo } from '../../net/records';
import { numberFix } from '../../uikit/numbers';
import type { Head } from '../cells/Head';
import { showMark } from './showMark';
import { showTeam } from './showTeam';

interface Side {
  role?: RoleBaseInfo;
  team?: Parameters<typeof showTeam>[1];
  /** Nothing while they still fight. */
  isWon?: boolean;
  /** Below the name, where it is told. */
  power?: number;
}

interface Row {
  sides: readonly {
    result: Node & Parameters<typeof showMark>[0];
    head: Head;
    txtName: Label;
    txtPower: Label;
    team: Parameters<typeof showTeam>[0];
  }[];
}

const NAME = { alone: 80, above: 56 };

/** Fills both sides of a row of `duelRows`. */
export const showDuel = ({ sides }: Row, fighters: readonly [Side, Side], hasLevels = true) =>
  fighters.forEach(({ role, team, isWon, power }, i) => {
    const { result, head, txtName, txtPower, team: cells } = sides[i];
    head.visible = !!role;
    if (role) head.setRole(role, hasLevels);
    txtName.rawText = role?.name ?? '';
    txtName.height = power === undefined ? NAME.alone : NAME.above;
    txtPower.rawText = power === undefined ? '' : numberFix(power);
    result.visible = isWon !== undefined;
    showMark(result, !!isWon);
    showTeam(cells, team);
  });
