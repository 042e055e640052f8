/** An object of one of the shell's own classes. Its methods are called by name, with texts. */
export interface ShellObject {
  call(method: string, ...argument: string[]): unknown;
}

/** The native runtime makes objects of the shell's classes by their names. Nothing outside the native shell. */
export const shellClasses = () =>
  (globalThis as { shellClasses?: { create(name: string): ShellObject | undefined } }).shellClasses;
