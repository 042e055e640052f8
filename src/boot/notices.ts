export const notice = { x: 40, y: 36, width: 440, height: 130, fontSize: 24, wrap: true } as const;
