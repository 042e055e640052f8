// Pictures that are another file under a second name: who has loaded that has them.
import type { Atlas } from './atlas';
import { pictureOf } from './rules';

const borrowed: Record<string, string> = { 'server/bg.jpg': 'assets/image/login1.jpg' };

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
