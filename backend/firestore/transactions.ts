import { randomBytes } from 'node:crypto';
import type { Query } from './query.js';
import { RpcError } from './rpcError.js';
import type { DocStore } from './store.js';
import type { Doc } from './types.js';

const LIFETIME_MS = 270_000;

interface Transaction {
  /** Each gives the same text as when it was read, unless something in it has changed. */
  reads: { repeat: () => string; seen: string }[];
  expiry: NodeJS.Timeout;
}

/**
 * Transactions of the server library. It sends no preconditions, so the server remembers what was read and compares
 * at the commit; the library tries again after ABORTED. (The browser's transactions send preconditions instead.)
 */
export class Transactions {
  private readonly open = new Map<string, Transaction>();

  constructor(private readonly store: DocStore) {}

  begin(): string {
    const id = randomBytes(12).toString('base64');
    const expiry = setTimeout(() => this.open.delete(id), LIFETIME_MS).unref();
    this.open.set(id, { reads: [], expiry });
    return id;
  }

  sawDocument(id: string, name: string): void {
    this.remember(id, () => fingerprint([this.store.get(name)]));
  }
  /** Run again at the commit, which also finds documents that have newly come into the result. */
  sawQuery(id: string, query: Query): void {
    this.remember(id, () => fingerprint(query.run(this.store)));
  }

  /** Ends the transaction; throws when anything that it read has changed since. */
  finish(id: string): void {
    const { reads } = this.get(id);
    this.discard(id);
    if (reads.some(({ repeat, seen }) => repeat() !== seen))
      throw new RpcError('ABORTED', 'The documents of this transaction have changed since they were read.');
  }
  discard(id: string): void {
    clearTimeout(this.open.get(id)?.expiry);
    this.open.delete(id);
  }

  private remember(id: string, repeat: () => string): void {
    this.get(id).reads.push({ repeat, seen: repeat() });
  }
  private get(id: string): Transaction {
    const transaction = this.open.get(id);
    if (!transaction) throw new RpcError('INVALID_ARGUMENT', 'The transaction has expired or never existed.');
    return transaction;
  }
}

const fingerprint = (docs: (Doc | null)[]) =>
  docs.map((doc) => (doc ? `${doc.name}@${doc.updated}` : '-')).join('\n');
