import { widget } from '../../engine/scene';
import type { Head } from './Head';

/** The round head of a player, 110 by 110: `head({ name: 'head', x: 20, y: 10 })`, `ui.head.setRoleBase(role)`. */
export const head = widget<Head>('module/grid/Head', 'grid/Head');
