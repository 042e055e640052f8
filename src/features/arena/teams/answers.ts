/** What is answered: an application to the player's team, or an invitation to another one. */
export const Asked = { APPLICATION: 1, INVITATION: 2 } as const;
