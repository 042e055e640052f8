import { box } from '../../../engine/parts';
import { scene } from '../../../engine/scene';

export const GuildBattleIngScene = scene('guildBattle/GuildBattleIng', box({ centerX: 0, centerY: 0 }));
