/** For the game's page: the practice host around it, if there is one, puts its things in there. Says whether it has. */
export const hostScript = `() => {
    try {
      const host = parent !== globalThis && parent.practiceHost;
      if (host) host.enter(globalThis);
      return !!host;
    } catch {
      return false;
    }
  }`;
