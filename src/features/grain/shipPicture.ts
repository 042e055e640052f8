import { ShipData } from './ShipData';

/** A kind of ship at its berth. */
export const shipPicture = (quality: number) => `ship/kind_${ShipData.shipConf.get(quality)?.body ?? quality}.png`;
