import { entry } from '../entry';

/** Leads to the place where a task is done, and says whether it does: `if (goToTask(task.panelID)) this.close()` */
export const goToTask = entry<[place: number], boolean>();
