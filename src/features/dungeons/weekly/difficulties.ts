/** From the first one on. */
export const difficultyTitles = ['先锋难度', '精锐难度', '无双难度', '修罗难度'] as const;
