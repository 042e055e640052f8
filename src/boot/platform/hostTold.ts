import { Moment } from '../../base/moments';

/** What some channels have, and the city leads to. */
export type HostService = 'customers' | 'contact' | 'phone' | 'club';

/**
 * What the host tells of the player, whenever it likes: at the login, and again when something has changed. It stays true
 * when the connection is lost. Adapters tell it, features hear it, and neither has to be there first.
 */
export const hostTold = {
  /** On a publisher's page: whether the player follows the publisher, and whether his phone is bound. 1 or 0. */
  follows: new Moment<[state: number]>(true),
  hasPhone: new Moment<[state: number]>(true),
  /** The player has just bound his phone, in a host where the game itself asks for the number. */
  phoneBound: new Moment(true),
  offersSharing: new Moment<[isOffered: boolean]>(true),
  hasShared: new Moment(true),
  /** 1 when there is somebody whom the best customers can ask. */
  service: new Moment<[state: number, contact: string]>(true),
  /** Whether the player has the client for computers: 1 or 0. */
  hasClient: new Moment<[state: number]>(true),
  /** Its channel has this for everybody. */
  offersService: new Moment<[service: HostService]>(true),
  /** He has started the game from his desktop, where he had put it. */
  fromDesktop: new Moment(true),
  offersSuperVip: new Moment<[isOffered: boolean]>(true),
};
