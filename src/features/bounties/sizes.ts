/** How high the dialog of a task is: with the heroes to choose from, and without them. */
export const DETAIL = { whole: 1140, started: 540 };
