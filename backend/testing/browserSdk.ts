import { join } from 'node:path';
import { build } from 'esbuild';

export type BrowserSdk = typeof import('firebase/firestore') &
  Pick<typeof import('firebase/app'), 'initializeApp'>;

/**
 * The client as browsers load it, which speaks over channels of many requests instead of gRPC. Node would choose
 * its own build, hence the bundle.
 */
export async function loadBrowserSdk(): Promise<BrowserSdk> {
  Object.assign(globalThis, { XMLHttpRequest: FetchedRequest });
  const outfile = join(import.meta.dirname, '../../node_modules/.cache/browser-sdk.mjs');
  await build({
    stdin: {
      contents: `export { initializeApp } from 'firebase/app'; export * from 'firebase/firestore';`,
      resolveDir: import.meta.dirname,
    },
    bundle: true,
    platform: 'browser',
    format: 'esm',
    outfile,
    logLevel: 'error',
  });
  const sdk = (await import(/* @vite-ignore */ outfile)) as BrowserSdk;
  sdk.setLogLevel('silent');
  return sdk;
}

/** As much of the browser's request object as the client uses for plain calls. */
class FetchedRequest {
  readyState = 0;
  status = 0;
  responseText = '';
  onreadystatechange: (() => void) | null = null;
  private url = '';
  private method = 'GET';
  private readonly headers: Record<string, string> = {};
  private readonly abortion = new AbortController();

  open(method: string, url: string): void {
    Object.assign(this, { method, url });
  }
  setRequestHeader(name: string, value: string): void {
    this.headers[name] = value;
  }
  getResponseHeader(): null {
    return null;
  }
  abort(): void {
    this.abortion.abort();
  }
  send(body?: string): void {
    const { method, headers } = this;
    fetch(this.url, { method, headers, ...(body && { body }), signal: this.abortion.signal })
      .then(async (response) => {
        this.status = response.status;
        this.responseText = await response.text();
      })
      .catch(() => {})
      .finally(() => {
        this.readyState = 4;
        this.onreadystatechange?.();
      });
  }
}
