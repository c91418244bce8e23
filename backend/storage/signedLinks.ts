import { createHash, createPublicKey, generateKeyPairSync, type KeyObject, sign, verify } from 'node:crypto';
import { existsSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import type { IncomingMessage } from 'node:http';
import { join } from 'node:path';
import { HttpError } from '../http/httpError.js';

const ALGORITHM = 'GOOG4-RSA-SHA256';
const DATE = /^(\d{4})(\d\d)(\d\d)T(\d\d)(\d\d)(\d\d)Z$/;

/** Links to single files that end after a time. The server library signs them with the key of a service account. */
export class SignedLinks {
  /** What the server library expects in GOOGLE_APPLICATION_CREDENTIALS. */
  readonly keyFile: string;
  private readonly publicKey: KeyObject;

  constructor(dataFolder: string, projectId: string) {
    this.keyFile = join(dataFolder, 'service-account.json');
    this.publicKey = readKey(this.keyFile) ?? writeKey(this.keyFile, projectId);
  }

  /** Throws unless the address was signed here for just this request and still counts. */
  check({ method = '', headers }: IncomingMessage, { pathname, search, searchParams }: URL): void {
    const query = search.slice(1).split('&');
    const scope = searchParams.get('X-Goog-Credential')?.replace(/^[^/]*\//, '');
    const date = searchParams.get('X-Goog-Date') ?? '';
    const request = [
      method,
      pathname,
      query
        .filter((pair) => !pair.startsWith('X-Goog-Signature='))
        .sort()
        .join('&'),
      `host:${headers.host?.replace(/:\d+$/, '')}\n`,
      'host',
      'UNSIGNED-PAYLOAD',
    ].join('\n');
    const signed = [ALGORITHM, date, scope, createHash('sha256').update(request).digest('hex')].join('\n');
    const signature = Buffer.from(searchParams.get('X-Goog-Signature') ?? '', 'hex');
    if (!verify('RSA-SHA256', Buffer.from(signed), this.publicKey, signature))
      throw new HttpError(403, 'The signature of this link is wrong.');
    const madeAt = Date.parse(date.replace(DATE, '$1-$2-$3T$4:$5:$6Z'));
    if (Date.now() >= madeAt + Number(searchParams.get('X-Goog-Expires')) * 1000)
      throw new HttpError(400, 'This link has expired.');
  }
}

/** Null for a file that is missing or damaged: its links last for minutes only, so a new key costs nothing. */
function readKey(file: string): KeyObject | null {
  if (!existsSync(file)) return null;
  const text = readFileSync(file, 'utf8');
  try {
    const { private_key: key, client_email: signer } = JSON.parse(text);
    const publicKey = createPublicKey(key);
    // A key with a few damaged bytes can still be read, but no link that it signs would open.
    const sample = Buffer.from(signer);
    if (verify('RSA-SHA256', sample, publicKey, sign('RSA-SHA256', sample, key))) return publicKey;
  } catch {
    // damaged as well
  }
  console.error(`${file} was damaged and has been made anew.`);
  return null;
}

function writeKey(file: string, projectId: string): KeyObject {
  const { privateKey, publicKey } = generateKeyPairSync('rsa', { modulusLength: 2048 });
  const account = {
    type: 'service_account',
    project_id: projectId,
    client_email: `local@${projectId}.iam.gserviceaccount.com`,
    private_key: privateKey.export({ type: 'pkcs8', format: 'pem' }),
  };
  // Under another name first: half a key would keep the backend from ever starting again.
  writeFileSync(`${file}.new`, JSON.stringify(account), { mode: 0o600 });
  renameSync(`${file}.new`, file);
  return publicKey;
}
