import { itemPicture } from '../../src/uikit/pictures';
import { weapons } from './weapons';

export const files = weapons.flatMap(({ head, skills }) => [
  itemPicture(head),
  ...skills.map(({ icon }) => `skill/${icon}.png`),
]);
