/*
 * Offers the film button on entering the city, and again at each level gained, since a recorder
 * may need a level.
 */
import { cityEntered } from '../../../boot/cityEntry';
import { receive } from '../../../net/receive';
import { GameMaskPanel } from './GameMaskPanel';

cityEntered.add(() => GameMaskPanel.instance.showBtnVideo());
receive({ GC_LEVEL_UP: () => GameMaskPanel.instance.showBtnVideo() });
