import { type Fault, onError } from '../engine/errors';
import { loader } from '../engine/loader';
import { store } from '../engine/store';
import { surroundings } from '../engine/surroundings';
import { escapeText } from '../engine/text/markup';
import { Msg } from '../net/Msg';
import { textPieces } from '../net/texts';
import { Alert } from '../uikit/Alert';
import { errorReport, traceOf } from './errorReport';
import { LogSwitch } from './LogSwitch';

/** The server takes no longer pieces. */
const LONGEST_PIECE = 400;

/** Tells the server of errors, or shows them where the game is being made. */
export const ErrorReporter = store(
  class {
    /** The server says at every login whether this player's client is in debug mode. */
    isDebug = false;
    private busy = false;
    /** Since the login. */
    private readonly told = new Set<string>();

    setDebug(flag: number) {
      this.isDebug = flag === 1;
      this.told.clear();
      LogSwitch.openLog(this.isDebug);
      loader.onMissing = (url) => this.onLoadError(url);
      onError((error) => this.take({ error }));
      surroundings.followFaults?.((fault) => this.take(fault));
    }

    onLoadError(url: string) {
      console.log(' == onLoadError ', url);
      if (this.isDebug) Msg.CG_CLIENT_LOAD_ERROR(url);
    }

    /** In as many messages as it takes. */
    sendError(text: string) {
      for (const piece of textPieces(text, LONGEST_PIECE)) Msg.CG_CLIENT_ERROR(piece);
    }

    /** An error in here is not worth another report, nor is one that comes again with every frame. */
    private take(fault: Fault) {
      const trace = traceOf(fault.error);
      if (this.busy || this.told.has(trace)) return;
      this.busy = true;
      this.told.add(trace);
      console.error(fault.error);
      try {
        if (this.isDebug) Alert.show(escapeText(trace), undefined, Alert.ONE);
        else this.sendError(errorReport(fault));
      } catch (error) {
        console.error(error);
      }
      this.busy = false;
    }
  },
);
