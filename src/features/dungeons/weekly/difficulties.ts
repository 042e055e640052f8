/** From the first one on. */
export const difficulties = [
  { title: '先锋难度' },
  { title: '精锐难度' },
  { title: '无双难度' },
  { title: '修罗难度' },
];
