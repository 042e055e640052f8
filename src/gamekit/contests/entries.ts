import type { RoleBaseInfo } from '../../net/records';
import { entry } from '../../uikit/panel';

/** Somebody who fights across servers, with the three teams that defend him. */
export const showLord = entry<[role: RoleBaseInfo]>();
