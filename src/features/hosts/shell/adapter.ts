/*
 * Installs one object, SdkBridge, both as the native shell's bridge and as the platform logic of
 * iOS and Android.
 */
import { nativeShell } from '../../../boot/nativeShell';
import { HostKind } from '../../../boot/platform/codes';
import { logics } from '../../../boot/platform/hooks';
import { SdkBridge } from './SdkBridge';

nativeShell.bridge = SdkBridge;
logics[HostKind.IOS] = logics[HostKind.ANDROID] = SdkBridge;
