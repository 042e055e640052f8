import { Emitter } from './Emitter';

/** What the device says of its network: `back` when it has one again. */
export const networkTold = new Emitter<{ back: [] }>();
