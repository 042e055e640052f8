import { disconnected } from '../../../base/moments';
import { receive } from '../../../uikit/panel';
import { GuildBattleIng } from './GuildBattleIng';

receive({
  GC_FIGHT_START_FLAG: () => GuildBattleIng.instance.open(),
  GC_FIGHT_FINISH_FLAG: () => GuildBattleIng.instance.close(),
  /** The fight is over when it can be watched. */
  GC_UNION_WAR_REPLAY_DETAIL_QUERY() {
    if (GuildBattleIng.instance.inStage()) GuildBattleIng.instance.onClickClose();
  },
});
// Nobody would say that it is over.
disconnected.add(() => GuildBattleIng.instance.close());
