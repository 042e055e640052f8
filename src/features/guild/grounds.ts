import { condition } from '../../base/registers';
import { SceneSwitcher } from '../../gamekit/fights/SceneSwitcher';
import { receive } from '../../uikit/panel';

/** The player is where only members may be: `isOnGuildGround.when(() => FamilyPanel.instance.inStage())` */
export const isOnGuildGround = condition();

// Whoever has lost his guild is shown out.
receive({
  GC_UNION_LEAVE() {
    if (isOnGuildGround()) SceneSwitcher.enterCity();
  },
});
