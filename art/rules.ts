/*
 * Finds the kit picture for a .png or .jpg path, without its leading res/image/ or res/image/com/.
 */
import { kitPicture } from './kit';

export interface Picture {
  width: number;
  height: number;
  draw(): string;
}

export function pictureOf(path: string): Picture | undefined {
  if (!/\.(png|jpg)$/.test(path)) return undefined;
  const name = path.replace(/^res\/image\/(com\/)?/, '');
  return kitPicture(name);
}
