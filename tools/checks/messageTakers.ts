import { takersOf } from '../../src/net/receive';

const NAMES = /[A-Za-z_$][\w$]*/g;

/**
 * Who takes a server message in the client that is loaded, the first to hear it first: for each all that its code names,
 * beginning with itself.
 */
export const namesInTakers = (message: string): readonly string[][] =>
  takersOf(message).map(({ who }) => {
    const [self, methods] = typeof who === 'function' ? [who.name, who.prototype] : [who.constructor.name, who];
    return [self, ...new Set(String(methods[message as never]).match(NAMES))];
  });
