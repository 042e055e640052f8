import { box, scene } from '../../../gamekit/kit';

export const GuildBattleIngScene = scene('guildBattle/GuildBattleIng', box({ centerX: 0, centerY: 0 }));
