/** Where a message of the chat belongs, by its `msg_type`. */
export const Channel = { WORLD: 1, NOTICE: 2, SYSTEM: 3, GUILD: 4, RECRUITING: 5, MARQUEE: 6 } as const;
