import { isHome, type Point, setOut, walk } from './paths';

const STEP = 1000 / 60;

/** Whether all three come home on these lines. */
export function comeHome(roles: readonly Point[], lines: readonly (readonly Point[])[]) {
  const walkers = lines.map((line, i) => setOut(roles[i], line));
  while (!walkers.every(isHome)) if (walk(walkers, STEP)) return false;
  return true;
}

/** Lines that lead home, with at most one bend in each, and as few as can be. */
export function linesHome({ roles, homes }: { roles: readonly Point[]; homes: readonly Point[] }) {
  const straight = roles.map((role, i) => [role, homes[i]]);
  if (comeHome(roles, straight)) return straight;
  const bends = [120, 360, 600].flatMap((x) => [300, 440, 560, 680, 800, 920, 1050].map((y) => ({ x, y })));
  const bent = (lines: typeof straight, i: number) => bends.map((bend) => lines.with(i, [roles[i], bend, homes[i]]));
  const once = [0, 1, 2].flatMap((i) => bent(straight, i));
  return (
    once.find((lines) => comeHome(roles, lines)) ??
    once.flatMap((lines) => [0, 1, 2].flatMap((i) => bent(lines, i))).find((lines) => comeHome(roles, lines))
  );
}
