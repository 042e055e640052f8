// Test files that share the game's code begin without what the last one has left.
import { resetStores } from '../src/engine/store';

resetStores();
