import { ActionName } from '../../../../data/ActionName';
import type { SkeletonSprite } from '../../../../uikit/figures/SkeletonSprite';

export interface Player {
  body: string;
  x: number;
  y: number;
  size: number;
  looksLeft?: boolean;
}

/** They stand on the lamp's stage and breathe. Who stands nearer comes later. */
export function showTroupe(figures: readonly SkeletonSprite[], players: readonly Player[]) {
  players.forEach(({ body, x, y, size, looksLeft }, i) => {
    const figure = figures[i];
    figure.body = body;
    figure.x = x;
    figure.y = y;
    figure.setScale(size);
    figure.scaleX = looksLeft ? -1 : 1;
    figure.play(ActionName.STAND);
  });
}
