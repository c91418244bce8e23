import { type LookupAddress, lookup as resolveName } from 'node:dns';
import http, { type IncomingMessage } from 'node:http';
import https from 'node:https';
import { isIP, type LookupFunction } from 'node:net';
import { isPublicAddress } from './isPublicAddress';

const PATIENCE_MS = 12_000;
const MOST_REDIRECTS = 5;
const MOST_BYTES = 2 * 1024 * 1024;

export interface Network {
  resolve: typeof resolveName;
  mayReach(address: string): boolean;
}
const INTERNET: Network = { resolve: resolveName, mayReach: isPublicAddress };

const refused = (host: string) => new Error(`${host} does not lie in the public internet.`);

/**
 * The text of a web page that a stranger has named. It must lie in the public internet, else the address could lead into
 * the network of this server; so must every page it leads on to.
 */
export async function readPage(address: string, network = INTERNET): Promise<string> {
  const signal = AbortSignal.timeout(PATIENCE_MS);
  let url = new URL(address);
  for (let redirects = 0; redirects <= MOST_REDIRECTS; redirects++) {
    const answer = await request(url, network, signal);
    const { statusCode = 0, headers } = answer;
    if (statusCode >= 300 && statusCode < 400 && headers.location) {
      answer.destroy();
      url = new URL(headers.location, url);
      continue;
    }
    const isText = /^text\/(html|plain)|^application\/xhtml/.test(headers['content-type'] ?? '');
    if (statusCode === 200 && isText) return readText(answer);
    answer.destroy();
    throw new Error(`${url.host} answered with status ${statusCode}, ${headers['content-type']}.`);
  }
  throw new Error(`${address} leads on without end.`);
}

function request(url: URL, network: Network, signal: AbortSignal): Promise<IncomingMessage> {
  const client = { 'http:': http, 'https:': https }[url.protocol];
  const host = url.hostname.replace(/^\[|\]$/g, '');
  return new Promise((resolve, reject) => {
    // No name has to be resolved then, so nobody would ask below.
    if (!client || (isIP(host) && !network.mayReach(host))) return reject(refused(url.host));
    const headers = { accept: 'text/html', 'accept-encoding': 'identity', 'user-agent': 'Keldo' };
    client
      .get(url, { lookup: publicLookup(network), headers, signal, agent: false }, resolve)
      .on('error', reject);
  });
}

/** Checks the very addresses that the connection then takes: asked a second time, a name may say something else. */
const publicLookup =
  ({ resolve, mayReach }: Network): LookupFunction =>
  (host, options, done) =>
    resolve(host, { ...options, all: true }, (error, found: LookupAddress[] = []) => {
      const first = found[0];
      if (error || !first) return done(error ?? refused(host), []);
      if (!found.every(({ address }) => mayReach(address))) return done(refused(host), []);
      if (options.all) done(null, found);
      else done(null, first.address, first.family);
    });

async function readText(answer: IncomingMessage): Promise<string> {
  const parts: Buffer[] = [];
  let size = 0;
  for await (const part of answer as AsyncIterable<Buffer>) {
    parts.push(part);
    size += part.length;
    if (size >= MOST_BYTES) break; // ends the connection
  }
  const bytes = Buffer.concat(parts);
  const named =
    /charset=["']?([\w-]+)/i.exec(answer.headers['content-type'] ?? '') ??
    /<meta[^>]{0,200}charset=["']?([\w-]+)/i.exec(bytes.toString('latin1', 0, 4096));
  try {
    return new TextDecoder(named?.[1]).decode(bytes);
  } catch {
    return bytes.toString(); // an encoding that nobody knows
  }
}
