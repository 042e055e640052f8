// Where the player's hero is on a map, and the light in which it lies.
import { goldDown, rect, star } from '../kit/shapes';
import { picture } from '../rules/rule';
import { down, glow, line } from '../svg';

/** Floats above him. */
export const heroSign = picture(44, 56, () =>
  [
    `<path d="M22 54 L4 26 Q-1 4 22 3 Q45 4 40 26z" fill="${down('#ff9a6a', '#d8432f')}" ${line(3.6)}/>`,
    `<path d="${star(22, 22, 13, 6)}" fill="${goldDown}" ${line(2.2)}/>`,
  ].join(''),
);

/** Around his feet. */
export const heroRing = picture(154, 80, () =>
  [
    `<ellipse cx="77" cy="40" rx="72" ry="36" fill="${glow('#fff3b000', '#ffe58a66', '#ffd04a00')}"/>`,
    `<ellipse cx="77" cy="40" rx="52" ry="26" fill="none" ${line(7, '#8a5a14')} opacity=".5"/>`,
    `<ellipse cx="77" cy="40" rx="52" ry="26" fill="none" ${line(4, '#ffe58a')}/>`,
    `<ellipse cx="77" cy="40" rx="42" ry="21" fill="none" ${line(1.6, '#fffbe0')} stroke-dasharray="9 7"/>`,
  ].join(''),
);

/** Light that falls from one side, and darker corners. */
export const mapLight = (light: string, dark: string) =>
  picture(180, 400, (width, height) =>
    [
      rect(0, 0, width, height, 0, down(`${dark}66`, `${dark}00`, `${dark}00`, `${dark}55`)),
      `<ellipse cx="${width * 0.1}" cy="${height * 0.12}" rx="${width * 0.95}" ry="${height * 0.5}" fill="${glow(`${light}66`, `${light}22`, `${light}00`)}"/>`,
    ].join(''),
  );
