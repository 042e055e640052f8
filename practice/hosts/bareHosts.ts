import { Channel, HostKind } from '../../src/boot/platform/codes';
import type { HostPlan } from './Host';

/** The objects that programs with mini-games put into their pages. */
const objects = ['wx', 'qq', 'tt', 'bl', 'ks', 'my', 'qg', 'swan', 'uc', 'mt'];
const own: readonly string[] = [HostKind.TORNVEIL, HostKind.IOS, HostKind.ANDROID];
const kinds = [...Object.values(HostKind).filter((kind) => !own.includes(kind)), 'unheard-of'];

/** Hosts of the other kinds, where nothing works: what they have is there, and empty. */
export const bareHosts = kinds.map(
  (kind): HostPlan => ({
    name: `${kind}, all empty`,
    kind,
    channels: Object.values(Channel),
    open: () => ({
      furnish: () => Object.fromEntries(objects.map((name) => [name, {}])),
      beforeGame() {},
      reports: {},
    }),
  }),
);
