import { entry, type RoleBaseInfo } from '../../uikit/panel';

/** Somebody who fights across servers, with the three teams that defend him. */
export const showLord = entry<[role: RoleBaseInfo]>();
