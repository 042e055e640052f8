import { CityState } from '../../boot/cityEntry';
import { PanelManager } from '../../uikit/panel';
import { stageGame } from '../../uikit/stageGame';

/** The panels that ids stand for. Some stand for none. */
const panelsOf = (ids: unknown) =>
  (Array.isArray(ids) ? ids : [ids]).flatMap((id) => PanelManager.getPanel(Number(id)) ?? []);

/** What a step of the guide can wait for, by the names that the server uses. */
export const conditions: Readonly<Record<string, (argument: unknown) => boolean>> = {
  inStage: (ids) => panelsOf(ids).every((panel) => panel.inStage()),
  notInStage: (ids) => !panelsOf(ids).some((panel) => panel.inStage()),
  inCity: () => CityState.isInCity && CityState.isLoaded,
  // Without such a game nothing comes of the step, and it need not wait for one.
  shenMoFight: () => stageGame()?.endFight ?? true,
};
