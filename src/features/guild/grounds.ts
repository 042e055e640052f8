import { several } from '../../base/registers';
import { SceneSwitcher } from '../../gamekit/fights/SceneSwitcher';
import { PanelStack } from '../../uikit/PanelStack';
import { type BasePanel, receive } from '../../uikit/panel';

/** Where only members may be: `guildGrounds.add(() => [FamilyPanel.instance])` */
export const guildGrounds = several<[], readonly BasePanel[]>();

// Whoever has lost his guild is shown out. Who looks at something else by then does not come back there.
receive({
  GC_UNION_LEAVE() {
    const open = guildGrounds()
      .flat()
      .filter((page) => page.isOpened);
    if (open.some((page) => page.inStage())) SceneSwitcher.enterCity();
    else for (const page of open) PanelStack.closeBelow(page);
  },
});
