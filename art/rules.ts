import { svg } from './svg';

export interface Picture {
  width: number;
  height: number;
  draw(): string;
}

export function pictureOf(path: string): Picture | undefined {
  if (!/\.(png|jpg)$/.test(path)) return undefined;
  return { width: 100, height: 100, draw: () => svg(100, 100, '<rect width="100" height="100" fill="#e9b949"/>') };
}
