import type { Button } from '../../engine/controls/Button';
import { type Named, type Part, script, smallButton } from '../../gamekit/kit';
import type { WayOut } from './WayOut';

const wayOut = script<WayOut>('minigames/WayOut');

/** Leads from a small game into the city. It comes and works by itself: each page of a game has one. */
export const skipButton = ({ isAtOnce = false, ...props }: Named<Button, never> & { isAtOnce?: boolean } = {}) => {
  const button = smallButton({ name: 'btnSkip', label: '跳过', tone: 'blue', right: 20, top: 20, ...props });
  return { ...button, child: [...button.child, wayOut({ isAtOnce }) as Part] } as typeof button;
};
