export const YunyingConst = {
  ICON_DAILY_CHARGE: 12,

  // Tabs of the resource gift packs.
  /** Hero soul. */ SPECIFIC_TYPE1: 1,
  /** Advancement fruit. */ SPECIFIC_TYPE2: 2,
  /** Pet currency. */ SPECIFIC_TYPE3: 3,
  /** Crystal material. */ SPECIFIC_TYPE4: 4,
  /** Guild coin. */ SPECIFIC_TYPE5: 5,
  SPECIFIC_TYPE6: 6,
} as const;
