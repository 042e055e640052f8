/*
 * Checks that a `HeroStand` keeps a loaded picture of a place while its camp changes.
 */
import { expect, test } from 'vitest';
import { startGame } from '../../../test/game';
import { Image } from '../../engine/Image';
import { pictureAt } from '../../engine/pictures';
import { set } from '../../engine/set';
import { stage } from '../../engine/stage';
import { HeroStand } from './HeroStand';

test('a hero never stands in the dark while the place of another camp is on its way', async () => {
  const game = await startGame();
  const stand = stage.add(set(new HeroStand(), { width: 720, height: 600 }));
  const placesSeen = () =>
    stand.children.filter(
      (part) => part instanceof Image && part.skin.includes('stand/') && pictureAt(part.skin).ready,
    );
  stand.show({ body: 201001, camp: 1, star: 5 });
  await game.step(500);
  expect(placesSeen()).not.toEqual([]);
  // No step in between, so a new picture has no time to load. If that of camp 2 is still missing
  // when camp 3 comes, `lastPlace` must keep camp 1.
  for (const camp of [2, 3]) {
    stand.show({ body: 201001, camp, star: 5 });
    expect(placesSeen()).not.toEqual([]);
  }
});
