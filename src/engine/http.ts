import { end } from './owner';
import { store } from './store';
import { surroundings } from './surroundings';
import { after } from './timers';

export interface HttpRequest {
  url: string;
  method: 'GET' | 'POST';
  body?: string;
  /** The media type of the body. */
  type?: string;
}

/** `status` is missing when no answer came at all. */
type HttpResult = { ok: true; text: string } | { ok: false; error: string; status?: number };

interface HttpOptions {
  /** Milliseconds for each attempt. */
  timeout?: number;
  /** Further attempts after one that got no answer, or one that says that the server is at fault. Only where nobody waits. */
  retries?: number;
  type?: string;
}

export type Transport = (request: HttpRequest, signal: AbortSignal) => Promise<{ status: number; text: string }>;

const RETRY_PAUSE = 1000;

export const http = store(
  class {
    /** How requests travel. Tests put a way of their own here. */
    transport: Transport = (request, signal) => surroundings.request!(request, signal);

    get(url: string, { timeout = 10_000, retries = 0 }: HttpOptions = {}) {
      return this.send({ url, method: 'GET' }, timeout, retries);
    }

    post(url: string, body: string, { timeout = 10_000, retries = 0, type = 'application/json' }: HttpOptions = {}) {
      return this.send({ url, method: 'POST', body, type }, timeout, retries);
    }

    private async send(request: HttpRequest, timeout: number, retries: number): Promise<HttpResult> {
      for (let left = retries; ; left--) {
        const result = await this.attempt(request, timeout);
        const final = result.ok || (result.status !== undefined && result.status < 500);
        if (final || left <= 0) return result;
        await new Promise<void>((resolve) => after(result, 'again', RETRY_PAUSE, resolve));
      }
    }

    private attempt(request: HttpRequest, timeout: number): Promise<HttpResult> {
      const abort = new AbortController();
      return new Promise((resolve) => {
        const finish = (result: HttpResult) => {
          end(abort);
          resolve(result);
        };
        after(abort, 'timeout', timeout, () => {
          finish({ ok: false, error: `No answer in ${timeout} ms` });
          abort.abort();
        });
        this.transport(request, abort.signal).then(
          ({ status, text }) =>
            finish(
              status >= 200 && status < 300 ? { ok: true, text } : { ok: false, error: `Status ${status}`, status },
            ),
          (error) => finish({ ok: false, error: String(error) }),
        );
      });
    }
  },
);
