// Test files that share the game's code begin without what the last one has left.
import { loadMore } from '../src/base/registers';
import { clock } from '../src/engine/clock';
import { device } from '../src/engine/device';
import { resetStores } from '../src/engine/store';

resetStores();
clock.now = 0;
device.system = 'windows';
loadMore();
