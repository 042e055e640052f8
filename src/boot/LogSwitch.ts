/** Switches the console's plain log off for players. Warnings and errors always go out. */
export class LogSwitch {
  private static readonly logFn = console.log;

  static openLog(on: boolean) {
    console.log = on ? LogSwitch.logFn : () => {};
  }
}
