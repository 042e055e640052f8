// Test files that share the game's code begin without what the last one has left.
import { loadMore } from '../src/base/registers';
import { resetStores } from '../src/engine/store';

resetStores();
loadMore();
