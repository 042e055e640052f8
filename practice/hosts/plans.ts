import { bareHosts } from './bareHosts';
import type { HostPlan } from './Host';
import { android, iPhone } from './phoneApp';
import { platforms } from './platforms';
import { publisherPage } from './publisherPage';
import { qq, weChat } from './weChat';

/** All hosts to play in. */
export const plans: readonly HostPlan[] = [publisherPage, iPhone, android, weChat, qq, ...platforms, ...bareHosts];
