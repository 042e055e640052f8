// Pictures that are another file under a second name: who has loaded that has them.
import type { Atlas } from './atlas';
import { pictureOf } from './rules';

/** The login of the game, and of channels that have pictures of their own until they bring them. */
const logins = [
  'bg',
  'my',
  'Selvane',
  'dombi',
  'pelv2',
  'pelv2_h5',
  'pelv6',
  'pelv6_h5',
  'pelv7',
  'pelv8',
  'pelv8_2',
  'pelv8_3',
  'pelv13',
];
const borrowed: Record<string, string> = Object.fromEntries(
  logins.map((name) => [`server/${name}.jpg`, 'assets/image/login1.jpg']),
);

/** Clients that have the sheet of their folder never ask for them. */
export const borrowedPaths = Object.keys(borrowed).map((path) => `res/image/com/${path}`);

/** What a folder's sheet says of them. */
export function borrowedIn(folder: string): Atlas['frames'] {
  const own = Object.entries(borrowed).filter(([path]) => path.startsWith(`${folder}/`));
  return Object.fromEntries(
    own.map(([path, file]) => {
      const { width, height } = pictureOf(file)!;
      return [path, [0, 0, width, height, '', file]];
    }),
  );
}
