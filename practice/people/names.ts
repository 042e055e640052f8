import { nameIn } from '../../src/engine/text/written';

/** Whether anybody or anything may be called so. Not all clients are as careful as ours. */
export const isName = (name: string) => !!name && nameIn(name) === name;
