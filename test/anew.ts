// Test files that share the game's code begin without what the last one has left.
import { loadMore } from '../src/base/registers';
import { clock } from '../src/engine/clock';
import { resetStores } from '../src/engine/store';

resetStores();
clock.now = 0;
loadMore();
