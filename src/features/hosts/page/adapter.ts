/*
 * Importing this puts WebHost in charge of the TORNVEIL host.
 */
import { HostKind } from '../../../boot/platform/codes';
import { logics } from '../../../boot/platform/hooks';
import '../channels/zuWords';
import { WebHost } from './WebHost';

logics[HostKind.TORNVEIL] = WebHost;
