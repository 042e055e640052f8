/** What the native shell gives to its page before anything runs there. */
export interface ShellConfig {
  /** "iOS" or "Android". */
  readonly system: string;
  deviceInfo?(): unknown;
}

/** Nothing outside the native shell. */
export const shellConfig = () => (globalThis as { shellConfig?: ShellConfig }).shellConfig;

/** What the shell hands over when it starts the game. The channel's login values are the player's keys: nobody logs them. */
export interface ShellLogin {
  /** The channel's code. */
  channel_num: string;
  version: number;
  lang?: string;
  region?: string;
  appid?: string;
  gid?: string;
  access_token?: string;
  token?: string;
}

/** What a channel's login service says of the player. */
export interface ShellLoginResult {
  data: { id?: string; openid?: string };
  resourceHost: string;
  userIp: string;
  log_login: string;
  all_server_list: string;
  last_server_list: string;
  notice_query: string;
  version: string;
  cadpa: string;
}

/** A player whom the login service has refused has to log in anew, in the shell. */
export type LoginFailure = 'silent' | 'refused';

/** The adapter of the native shell, as far as the start needs it. */
export interface ShellBridge {
  create(isIos: boolean): void;
  /** The shell's own object; nothing when it could not be made. */
  readonly bridge?: unknown;
  readonly isIos: boolean;
  readonly PLATFORM_CONFIG: Readonly<Record<string, { serverUrl: string }>>;
  initGame(): void;
  login(login: ShellLogin, done: (result: ShellLoginResult) => void, failed: (why: LoginFailure) => void): void;
  log(text: string): void;
}

/** The adapter puts itself here. */
export const nativeShell: { bridge?: ShellBridge } = {};
