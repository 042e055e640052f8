import { Lang } from '../base/Lang';

const WIDER = 1.45;
/** The share of its width that lies beside the field. */
const RIM = 0.18;

/**
 * How wide a camp's shield is, if it usually is `width` wide, and where on it the camp's name stands: a single character, or a
 * word that needs a wider one and keeps within the rim.
 */
export function shieldFor(width: number) {
  if (!Lang.isWordLang()) return { width, name: { x: 0, width } };
  const wide = width * WIDER;
  return { width: wide, name: { x: wide * RIM, width: wide * (1 - 2 * RIM) } };
}
