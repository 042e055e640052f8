/** Where the engine's own work stands among that of a frame. */
export const EngineOrder = {
  SKELETONS: 50,
  /** Last, when all texts are as they will be seen. */
  TEXTS: Number.MAX_SAFE_INTEGER,
} as const;
