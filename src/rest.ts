// All features. Those that are not in the game from the start come while the player looks at the city.
import './game';

import.meta.glob('./features/**/index.ts', { eager: true });
