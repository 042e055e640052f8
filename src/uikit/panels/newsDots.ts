import { System } from '../../data/System';
import type { Image } from '../../engine/Image';
import { set } from '../../engine/set';
import { SystemOpen } from './SystemOpen';

/** There is something new there, or for sale: it can wait. Everywhere else something lies ready to be taken. */
const calm: readonly number[] = [System.MAIL, System.FRIENDS, System.RANKINGS, System.SHOP, System.HEAD];
export const canWait = (system: number) => calm.includes(system);

export const CALM_DOT = 'common/dot_new.png';

/** Red for what can be taken, blue for what can wait. */
export const showDot = (dot: Image, isShown: boolean, isCalm = false) =>
  set(dot, { visible: isShown, skin: isCalm ? CALM_DOT : 'common/dot.png' });

/** One dot for several systems. What can be taken in one of them comes first. */
export function showNews(dot: Image, systems: readonly System[], isShown = true) {
  const news = systems.filter((system) => SystemOpen.isRed(system));
  showDot(dot, isShown && news.length > 0, news.every(canWait));
}
