/** Three who help for tokens. */
export const goddesses = [
  { title: '复活女神', does: '唤回阵亡的武将', body: 'GuoGuan_NvWa', x: 190, y: 0 },
  { title: '治愈女神', does: '治好受伤的武将', body: 'GuoGuan_XiWangMu', x: 530, y: 0 },
  { title: '祝福女神', does: '为下一场战斗赐福', body: 'GuoGuan_XuanNv', x: 360, y: 430 },
] as const;
