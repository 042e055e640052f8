/**
 * For the game's page: its lines to the practice server say by which address the player has come, since switches stand there.
 */
export const wayScript = `
  globalThis.WebSocket = class extends WebSocket {
    constructor(address, ...how) {
      const way = new URL(address);
      if (way.port === location.port) way.search ||= location.search;
      super(way, ...how);
    }
  };`;
