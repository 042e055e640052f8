export const DEFAULT_NOTICE = '欢迎大家加入公会，希望大家多多交流，踊跃完成公会任务哦！';
/** Where the guilds stand, and how far down when they are looked for. */
export const LIST = { top: 148, belowSearch: 226, bottom: 884 };
