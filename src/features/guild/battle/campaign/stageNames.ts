/** Of the final, which the server counts from 1. */
export const stageNames = ['16进8', '8进4', '4进2', '决赛'] as const;
